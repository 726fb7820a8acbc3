/*
 * Makes effects from templates by two routes. Landings, enemy appearances, skills, shadows and
 * PlayPlatformAppearEffect go through InStage, which hangs them under ParentTransform while that
 * node exists and otherwise creates them without a parent. PlayAppearEffect and the PlayEffect
 * methods leave ParentTransform aside and use just the place or parent they are given. These
 * methods keep no reference to what they make, so a caller that may have to end an effect early
 * holds the returned node and hands it to DestroyEffect.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Puts effects into the stage. They go by themselves; only an attack takes its own away when it ends early.</summary>
public static partial class EffectManager
{
    public static readonly Vector3 AirAttackOffset = new(-0.7f, -0.5f, 0), BossPreCrawlOffset = new(0.9f, 0, 0), BossDieOffset = new(0.5f, 0, 0);

    /// <summary>Under which node the effects of a stage hang.</summary>
    public static Node? ParentTransform { get; set; }

    public static EntityShadow AddShadow(Entity entity)
    {
        var shadow = InStage(Templates.EntityShadow, entity.Node.Position).Get<EntityShadow>()!;
        shadow.Construct(entity);
        return shadow;
    }

    public static void PlayLandingEffect(Node owner) => InStage(EffectFactory.Landing, owner.Position);
    public static Node PlayEnemyAppearEffect(Node owner) => InStage(EffectFactory.EnemyAppear, owner.Position);
    public static Node PlaySpecicalSkill(Template template, Node node) => PlaySpecicalSkill(template, node.Position);
    public static Node PlaySpecicalSkill(Template template, Vector3 place) => InStage(template, place);

    /// <summary>In the middle of the platform, as wide as it is.</summary>
    public static void PlayAppearEffect(TiledBehaviour platform) =>
        AppearEffect(platform.Column).Create(MiddleOf(platform.Node, platform.Column, platform.Row));

    /// <summary>
    /// The row is fixed at 1, so the effect is centred on the owner's top row of tiles.
    /// </summary>
    public static void PlayPlatformAppearEffect(Node owner, int column) => InStage(AppearEffect(column), MiddleOf(owner, column, 1));

    public static int GetTriggerAppear(int column) => column switch
    {
        1 => TriggerHelper.Appear1,
        2 => TriggerHelper.Appear2,
        3 => TriggerHelper.Appear3,
        _ => TriggerHelper.Null,
    };

    /// <summary>
    /// With includeLocalPosition the prototype's own offset is added: a prototype at (0, 1, 0)
    /// asked for at (3, 2, 0) appears at (3, 3, 0).
    /// </summary>
    public static Node PlayEffect(Template template, Vector3 position, bool includeLocalPosition = false) =>
        template.Create(includeLocalPosition ? position + template.Prototype.LocalPosition : position);

    public static void PlayEffect2(Template? template, Vector3 position)
    {
        if (template != null) PlayEffect(template, position, includeLocalPosition: true);
    }

    public static Node PlayEffect(Template template, Node parent) => template.Create(parent);
    public static Node PlayEffect(Template template, Vector3 position, HDirection direction) => template.Create(position, direction);
    public static void PlayEffectWithLocal(Template template, Vector3 position, HDirection direction) => template.CreateWithLocal(position, direction);

    /// <summary>An old effect has nearly ended by itself and stays.</summary>
    public static void DestroyEffect(ref Node? effect)
    {
        // An effect without a Timer fails this pattern too and stays. The caller's reference is
        // cleared in either case, so a second call does nothing.
        if (effect.Exists() && effect.Get<Timer>() is { Time: < Configs.EffectMinTime }) effect.Destroy();
        effect = null;
    }

    /// <summary>Visible only inside masks.</summary>
    public static void ProsessMaskEffectParticleSystem(Node effect) => effect.TraverseComponentsInChildren<Emitter>(static view => view.OnlyInMasks = true);
    /// <summary>
    /// Reaches sprites and no emitters; an effect that has both needs both calls.
    /// </summary>
    public static void ProsessMaskEffectSpriteRenderer(Node effect) => effect.TraverseComponentsInChildren<SpriteView>(static view => view.OnlyInMasks = true);

    public static Node PlayButton(Node node) => EffectFactory.Button.Create(node, node.Position);

    /// <summary>
    /// Columns count from 1 and the list from 0, so column 3 takes entry 2.
    /// </summary>
    private static Template AppearEffect(int column) => EffectFactory.PlatformAppears.Get(column - 1)!;

    /// <summary>
    /// The node's place is the top left corner, and only the offset is halved: 3 columns and 1 row
    /// give 1.5 tiles to the right and half a tile down.
    /// </summary>
    private static Vector3 MiddleOf(Node node, int column, int row) =>
        node.Position + new Vector3(column * Configs.TileWidth, -row * Configs.TileHeight, 0) / 2;

    private static Node InStage(Template template, Vector3 position) =>
        ParentTransform.Exists() ? template.Create(ParentTransform, position) : template.Create(position);
}
