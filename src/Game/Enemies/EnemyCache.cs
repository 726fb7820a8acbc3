namespace WildFive;

/// <summary>Shared room for the answers of queries that look for enemies.</summary>
public static class EnemyCache
{
    private static readonly Stack<List<Enemy>> Lists = new(10);
    private static readonly Enemy[] Found = new Enemy[Cache.MaxCapacity];
    private static readonly IDamageable[] Hit = new IDamageable[Cache.MaxCapacity];

    static EnemyCache() => Cache.Cleared += Lists.Clear;

    extension(Cache)
    {
        public static Enemy[] Enemies => Found;
        public static IDamageable[] Damageables => Hit;

        /// <summary>Belongs to the caller until he returns it.</summary>
        public static List<Enemy> GetEnemyList() => Lists.TryPop(out var list) ? list : [];

        public static void ReturnEnemyList(List<Enemy> list)
        {
            list.Clear();
            Lists.Push(list);
        }
    }
}
