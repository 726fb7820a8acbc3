/*
 * Adds to Helper a static call that opens the configured store address.
 */
namespace WildFive;

public static class StorePage
{
    extension(Helper)
    {
        public static void OpenAppStore() => Device.Open(Configs.StoreURL);
    }
}
