namespace WildFive;

/// <summary>A shot that some blows can knock out of the air.</summary>
public interface IEnemyBullet
{
    bool IsDestroyable { get; }
    void OnDestroyed();
}
