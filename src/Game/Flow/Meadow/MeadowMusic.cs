namespace WildFive;

/// <summary>Plays the meadow's tune, over and over.</summary>
public sealed class MeadowMusic : Component
{
    protected override void Started()
    {
        var source = new SoundSource(Songs.Meadow) { Looping = true };
        Node.Add(source);
        source.Play();
    }
}
