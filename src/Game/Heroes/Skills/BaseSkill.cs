namespace WildFive.HeroStates;

/// <summary>
/// A special skill: the world slows down and goes dark, nobody can hurt the hero, and at one moment he strikes. All times are real ones.
/// What outlives it are components on the hero.
/// </summary>
public abstract class BaseSkill(float bulletTime, float skillTime, float gameSpeed) : PlayerAgent
{
    private const float HExtra = 10, VExtra = 10; // how far out of the picture things hear of it

    private readonly List<IPlayerSkillListener> _listeners = [];
    private float _mainGameSpeed = 1;
    private bool _isFired;

    public override PlayerState State => PlayerState.Skill;
    public override bool Damageable => false;
    public override bool Visible => false;
    public override bool SpecialSkillEnabled => false;

    protected virtual bool HasShake => true;
    protected virtual Template? AttackEffectTemplate => null;

    /// <summary>Seconds since it began.</summary>
    protected float Time { get; private set; }

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        Player.AnimationTrigger = TriggerHelper.Skill;
        _mainGameSpeed = MainGame.Instance!.Speed;
        MainGame.Instance.Speed = gameSpeed;
        Player.AnimationSpeed = 1 / gameSpeed;
        Player.CreateChild(AttackEffectTemplate);
        _listeners.Clear();
        TraverseListeners(_listeners.Add);
        foreach (var listener in _listeners) listener.OnPlayerSkillStart();
        MainGame.ShowPlayerSpecialSkillOverlay();
        (_isFired, Time) = (false, 0);
        MainGame.Scheduler.AddLateUpdate(OnUpdate2);
    }

    /// <summary>However it ends: everybody who heard of its beginning hears of its end, and so does the stage.</summary>
    public override void OnExit()
    {
        MainGame.Scheduler.RemoveLateUpdate(OnUpdate2);
        if (MainGame.Instance is { } stage) stage.Speed = _mainGameSpeed;
        Player.AnimationSpeed = 1;
        MainGame.HidePlayerSpecialSkillOverlay();
        TraverseListeners(listener =>
        {
            if (!_listeners.Contains(listener)) _listeners.Add(listener);
        });
        foreach (var listener in _listeners)
            if (listener.Exists()) listener.OnPlayerSkillFinished();
        _listeners.Clear();
        base.OnExit();
        MainGame.Instance?.OnPlayerSkillFinished();
    }

    /// <summary>After each frame.</summary>
    protected virtual void OnUpdate2()
    {
        Time += Clock.RealDelta;
        if (!_isFired && Time >= bulletTime) Fire();
        if (!IsExited && Time >= skillTime) Player.OnStand();
    }

    protected virtual void OnFireBullet() { }

    private void Fire()
    {
        _isFired = true;
        MissionManager.OnPlayerAttack(SkillTarget.SpecialSkill);
        if (HasShake) Player.PlayDownShake();
        MainGame.GetInScreen<BaseEnemyBullet>(LayerMasks.EnemyBullet).ForEach(static bullet => bullet.Cancel());
        OnFireBullet();
    }

    private static void TraverseListeners(Callback<IPlayerSkillListener> callback) => MainGame.TraverseCollidersInScreen(box =>
    {
        if (box.Node.Get<IPlayerSkillListener>() is { } listener) callback(listener);
    }, HExtra, VExtra);
}

/// <summary>Moves what a skill has let loose, in each step of the stage, until it is over.</summary>
public abstract class BaseSkillController : Component
{
    protected abstract void OnUpdate();

    protected void OnFinished() => RemoveNow();

    protected override void Step()
    {
        if (MainGame.Instance is { Paused: false }) OnUpdate();
    }

    /// <summary>Everybody in a column of the picture, once in a use. Shots that can be destroyed are.</summary>
    internal static void Sweep(Bounds area, Func<Node, bool> isIn, Callback<Enemy> hit)
    {
        var found = Cache.KeepColliders(Contacts.In(area, Cache.Colliders));
        foreach (var box in found)
        {
            if (!box.Exists() || !isIn(box.Node)) continue;
            if (box.Node.Get<BaseEnemyBullet>() is { } bullet)
            {
                if (bullet.Destroyable) bullet.OnDestroyed();
            }
            else if (box.Node.Get<Enemy>() is { Damageable: true } enemy) hit(enemy);
        }
        Cache.ReturnColliderList(found);
    }
}
