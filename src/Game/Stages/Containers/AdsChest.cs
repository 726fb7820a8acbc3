namespace WildFive;

/// <summary>Breaks after some blows, whatever they are worth, and shows the television behind it.</summary>
public sealed class AdsChest(AdsTV adsTV, int hit = 2) : BreakableBox
{
    private int _hitCount;

    public override bool OnDamaged(DamageData3 data)
    {
        if (data.IsSpecialSkill || _hitCount >= hit) return false;
        ShowHit(data);
        if (++_hitCount == hit) Break();
        else Shake(data.HDirection);
        return true;
    }

    protected override void OnShake(float angle)
    {
        base.OnShake(angle);
        adsTV.Node.LocalAngle = -angle / 2;
    }

    private void Break()
    {
        EffectManager.PlayEffect2(EffectFactory.AdsChestBreak, Node.Position);
        StopShake(); // or the television would stay aslant
        adsTV.OnCollected();
        Node.Destroy();
    }
}
