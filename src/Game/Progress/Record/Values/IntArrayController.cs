/*
 * Keeps an array of whole numbers, merged one by one by GameData.SyncIntMax unless another rule is
 * given.
 */
namespace WildFive;

public sealed class IntArrayController(string key, int length, int defaultValue, Func<int, int, int>? syncFunc = null)
    : GenericArrayController<int>(key, length, defaultValue, syncFunc ?? GameData.SyncIntMax)
{
    protected override bool Equals(int a, int b) => a == b;
    protected override int GetElementValue(string text) => text.ToInt(_defaultValue);
}
