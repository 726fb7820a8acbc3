/*
 * Answers questions about what the camera sees, finds platforms, shows damage numbers and the dark
 * overlay, and removes scene objects. Screen queries pass through Widened to Contacts.In, which
 * fills the shared Cache.Colliders; its entries count only up to the returned number. The damage
 * texts come from pools that belong to the stage instance and are made in InitServices. The
 * overlay and its tween are static, and ClearSpecialSkillOverlay drops them together.
 */
using System.Numerics;

namespace WildFive;

// What everybody in a stage may ask of it.
public sealed partial class MainGame
{
    private const float MaxDistanceFromPlatform = 10, ScreenHorizontalExtra = 0.2f, ScreenBottomExtra = 0.1f;
    private const int DamageTextOrder = 15, DamageTexts = 3;

    private const float SpecialSkillOverlayDuration = 0.1f, SpecialSkillOverlayEndAlpha = 230 / 255f; // s

    private static Tween? _overlayTween;

    private BasePool _normalDamageText = null!, _criticalDamageText = null!; // set when created

    /// <param name="hExtra">Widens the picture on both sides; it never gets smaller.</param>
    public static void TraverseCollidersInScreen(Callback<ContactBox> callback, float hExtra, float vExtra) =>
        Traverse(callback, Math.Max(hExtra, 0), Math.Max(vExtra, 0), Math.Max(vExtra, 0), Layers.All);

    public static void TraverseCollidersInScreen(Callback<ContactBox> callback, int layerMask) => Traverse(callback, 0, 0, 0, layerMask);

    /// <summary>All of one kind, gathered first: what is done to one of them may change the contacts.</summary>
    public static List<T> GetInScreen<T>(int layerMask = Layers.All) where T : class
    {
        var found = new List<T>();
        TraverseCollidersInScreen(box =>
        {
            if (box.Node.Get<T>() is { } part) found.Add(part);
        }, layerMask);
        return found;
    }

    /// <summary>The caller gives the list back to <see cref="Cache"/>.</summary>
    public static List<Enemy> GetEnemiesInScreen(Func<Enemy, bool>? accept = null)
    {
        var enemies = Cache.GetEnemyList();
        // Wider by 0.2 on both sides and 0.1 below, but not above: a sight of x 0 to 10 and y 0 to
        // 6 becomes -0.2 to 10.2 and -0.1 to 6.
        var count = Contacts.In(Widened(ScreenHorizontalExtra, ScreenBottomExtra, 0), Cache.Colliders, LayerMasks.Enemy);
        // A missing filter yields null, which differs from false, so every enemy found is taken;
        // with a filter, a false answer leaves one out.
        for (var i = 0; i < count; i++)
            if (Cache.Colliders[i].IsEnemy() && Cache.Colliders[i].Node.Get<Enemy>() is { } enemy && accept?.Invoke(enemy) != false) enemies.Add(enemy);
        return enemies;
    }

    public static bool IsOutOfEnemyActiveWindow(ContactBox collider) => CameraManager.IsOutOfCamera(collider);
    public static bool IsInEnemyNormalWindow(ContactBox collider) =>
        CameraManager.IsInCamera(collider, Configs.EnemyNormalWindowHPadding, Configs.EnemyNormalWindowVPadding);

    /// <param name="maxDistance">Less than 0 for the usual reach.</param>
    public static ContactBox? GetBelowPlatform(Vector3 position, float maxDistance = -1) => GetBelowPlatform(position.X, position.Y, maxDistance);

    /// <summary>
    /// Searches from the point straight down. From y = 4 with the default it reaches to -6; a
    /// distance of 0 is kept as 0, since only negative values mean the usual 10.
    /// </summary>
    public static ContactBox? GetBelowPlatform(float x, float y, float maxDistance = -1) =>
        Entity.GetPlatform(new(x, y), new(x, y - (maxDistance < 0 ? MaxDistanceFromPlatform : maxDistance)));

    public static void CreateNormalDamageText(int damage, Vector3 position) => CreateDamageText(Instance?._normalDamageText, damage, position, 0.09f, 0.8f);
    public static void CreateCriticalDamageText(int damage, Vector3 position) => CreateDamageText(Instance?._criticalDamageText, damage, position, 0.13f, 1);

    /// <summary>The dark behind a hero in his special skill; none before the first one.</summary>
    public static Node? PlayerSpecialSkillOverlay { get; private set; }

    /// <summary>
    /// Node and tween are made once and used again while the node exists. The tween is kept after
    /// its end so that it can be played back, and its rewound handler switches the node off.
    /// </summary>
    public static void ShowPlayerSpecialSkillOverlay()
    {
        if (!PlayerSpecialSkillOverlay.Exists())
        {
            PlayerSpecialSkillOverlay = EffectManager.CoverCamera();
            var view = PlayerSpecialSkillOverlay.Get<SpriteView>()!;
            view.Tint = Colour.Black with { A = 0 };
            _overlayTween = view.FadeTo(SpecialSkillOverlayEndAlpha, SpecialSkillOverlayDuration).Kept()
                .OnRewound(static () => PlayerSpecialSkillOverlay.SetShow(false));
        }
        // The rewound handler or a hide may have switched it off, so it must be active again
        // before the fade plays.
        PlayerSpecialSkillOverlay.Active = true;
        _overlayTween.SafePlay();
    }

    public static void HidePlayerSpecialSkillOverlay()
    {
        if (!PlayerSpecialSkillOverlay.Exists()) return;
        // While some dark is left it fades out backwards, and the rewound handler hides it at the
        // start. At alpha 0 there is nothing to fade: it goes off at once, and the tween is
        // rewound for the next show.
        if (PlayerSpecialSkillOverlay.Get<SpriteView>()!.Tint.A > 0)
        {
            _overlayTween?.PlayBack();
            return;
        }
        PlayerSpecialSkillOverlay.Active = false;
        _overlayTween?.Rewind();
    }

    public static void OnHitSecretItem(Vector3 position)
    {
        TextManager.ShowNotification(NotificationText.SecretItem, position);
        EffectFactory.CollectSecretItem.Create(position);
        MissionManager.OnDiscover(DiscoveryTarget.SecretItem);
    }

    /// <summary>Its contacts end first; so whoever stands on it gets off.</summary>
    public static void HideSceneObjectWithCollider(ContactBox collider)
    {
        // A disabled box has no contacts to end, so the node goes at once and the box stays
        // disabled.
        if (!collider.Enabled)
        {
            collider.Node.Active = false;
            return;
        }
        // The node stays active until the late update, which leaves time for the contacts to end.
        // The box is enabled again only after the node is off, ready for when the node is shown
        // again.
        collider.Enabled = false;
        Scheduler.AddLateUpdate(() =>
        {
            // The object may have been destroyed between the call and the late update.
            if (!collider.Exists()) return;
            collider.Node.Active = false;
            collider.Enabled = true;
        }, autoRemove: true);
    }

    /// <summary>
    /// With an enabled box the node is destroyed only in the late update, after its contacts could
    /// end; without one it goes at once.
    /// </summary>
    public static void DestroySceneObject(Node node)
    {
        if (node.Get<ContactBox>() is { Enabled: true } collider)
        {
            collider.Enabled = false;
            Scheduler.AddLateUpdate(node.Destroy, autoRemove: true);
        }
        else node.Destroy();
    }

    private static void Traverse(Callback<ContactBox> callback, float hExtra, float bottomExtra, float topExtra, int layers)
    {
        var count = Contacts.In(Widened(hExtra, bottomExtra, topExtra), Cache.Colliders, layers);
        // The callback must not start another screen query: that would overwrite the shared buffer
        // while this loop still reads it.
        for (var i = 0; i < count; i++) callback(Cache.Colliders[i]);
    }

    private static Bounds Widened(float hExtra, float bottomExtra, float topExtra)
    {
        var (left, bottom, right, top) = Camera.Main!.Sight;
        return new(left - hExtra, bottom - bottomExtra, right + hExtra, top + topExtra);
    }

    /// <summary>
    /// Without a stage the pool is null and no text appears. The template's local position is added
    /// as an offset, and the effect receives ReturnObject to give its object back to the pool.
    /// </summary>
    private static void CreateDamageText(BasePool? pool, int damage, Vector3 position, float scale, float upHeightScale)
    {
        if (pool == null) return;
        var place = position + pool.Template.Prototype.LocalPosition;
        pool.GetObject().Get<FloatTextEffect>()!.PlayDamageText(place, damage, DamageTextOrder, pool.ReturnObject, scale, upHeightScale);
    }

    private static void ClearSpecialSkillOverlay()
    {
        _overlayTween.SafeKill();
        (_overlayTween, PlayerSpecialSkillOverlay) = (null, null);
    }

    /// <summary>
    /// Has to run before enemies spawn, since one announced earlier would be missing from the
    /// navigation list.
    /// </summary>
    private void InitServices()
    {
        (_normalDamageText, _criticalDamageText) = (new(EffectFactory.TextNormalDamage, DamageTexts), new(EffectFactory.TextCriticalDamage, DamageTexts));
        _enemyNavigation = Templates.EnemyNavigation.Copy().Get<EnemyNavigation>()!;
        Messenger.AddListener<Enemy>(EventID.EnemySpawned, OnEnemySpawned);
        Messenger.AddListener<Enemy>(EventID.EnemyDied, OnEnemyDied);
    }
}
