/*
 * Tells DestroyEffect of a boss which effect is meant.
 */
namespace WildFive;

public enum BossEffectType { Stun, Slide, HitPlatform, PreCrawl }
