/*
 * Passes each call on to a fixed set of member values, so that they can be handled as one. With a
 * SyncFunc that function alone decides the merge; without it each member merges by itself.
 */
namespace WildFive;

/// <summary>Values that belong together: of two devices one wins with all of them.</summary>
public sealed class CompositeController(params PropertyController[] propertyControllers) : PropertyController
{
    public Func<bool>? SyncFunc { get; set; }

    public bool Holds(PropertyController value) => propertyControllers.Contains(value);

    public override void SetDefault() => Array.ForEach(propertyControllers, static member => member.SetDefault());
    public override void ReadCloud() => Array.ForEach(propertyControllers, static member => member.ReadCloud());
    public override void WriteCloud() => Array.ForEach(propertyControllers, static member => member.WriteCloud());
    /// <summary>
    /// Count visits every member. Any would stop at the first that differs and leave the rest
    /// unwritten.
    /// </summary>
    public override bool WriteCloud2() => propertyControllers.Count(static member => member.WriteCloud2()) > 0;
    public override bool SyncCloud() => SyncFunc?.Invoke() ?? propertyControllers.Count(static member => member.SyncCloud()) > 0;
    /// <summary>
    /// No brackets around the members: their pairs lie flat in the record, which is why each member
    /// can read from the whole list.
    /// </summary>
    public override string Serialize() => string.Join(',', propertyControllers.Select(static member => member.Serialize()));
    public override void Deserialize(KeyValueList list) => Array.ForEach(propertyControllers, member => member.Deserialize(list));
}
