/*
 * Drives the entities through two lists: newcomers wait in AddedEntities until CallAll merges them
 * and runs a call on everybody not removed. FixedUpdate goes through CallAll, but LateFixedUpdate
 * merges nobody, so it normally reaches just those who were there for the first half. Removing
 * only sets a flag; the sweep at the end of LateFixedUpdate takes the entity out of the list.
 */
namespace WildFive;

/// <summary>Steps everybody who lives in a stage. Who starts during a step joins with the next one.</summary>
public static class EntityManager
{
    private static readonly List<Entity> Entities = [], AddedEntities = [];

    static EntityManager() => World.Cleared += Clear;

    public static void AddEntity(Entity entity) => AddedEntities.Add(entity);
    public static void RemoveEntity(Entity entity) => entity.Removed = true;

    public static void FixedUpdate() => CallAll(static (entity, _) => entity.OnFixedUpdate(), false);

    /// <summary>After the contacts of the step.</summary>
    public static void LateFixedUpdate()
    {
        var removed = false;
        for (int i = 0, count = Entities.Count; i < count; i++)
            if (Entities[i].Removed) removed = true;
            else Entities[i].OnLateFixedUpdate();
        if (removed) Entities.RemoveAll(static entity => entity.Removed);
    }

    public static void SetPaused(bool paused) => CallAll(static (entity, paused) => entity.SetPaused(paused), paused);
    public static void OnGameFinished(bool win) => CallAll(static (entity, win) => entity.OnGameFinished(win), win);
    public static void OnPlayerRevived() => CallAll(static (entity, _) => entity.OnPlayerRevived(), false);

    public static void Clear()
    {
        Entities.Clear();
        AddedEntities.Clear();
    }

    private static void CallAll(Action<Entity, bool> call, bool value)
    {
        // An index and a count taken beforehand let a call cause another CallAll, such as a pause,
        // which may append here without upsetting this loop.
        Entities.AddRange(AddedEntities);
        AddedEntities.Clear();
        for (int i = 0, count = Entities.Count; i < count; i++)
            if (!Entities[i].Removed) call(Entities[i], value);
    }
}
