/*
 * Hands out returned objects before it creates new ones; the capacity only presizes the queue and
 * sets no limit.
 */
namespace WildFive.Core;

/// <summary>Free objects, the oldest first.</summary>
public sealed class Pool<T>(int capacity) where T : new()
{
    private readonly Queue<T> _items = new(capacity);

    public T Get() => _items.TryDequeue(out var item) ? item : new T();
    public void Return(T item) => _items.Enqueue(item);
    public void Clear() => _items.Clear();
}
