/*
 * Moves a wolf to and fro in an endless coroutine, walking a step a frame and resting 1.8 s at
 * each end.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Prowls between two places and stops to look around.</summary>
public sealed class MeadowWolf(float left, float right) : Component
{
    private const float Speed = 1.6f, Rest = 1.8f; // units per second, s

    protected override void Started() => Run(Prowl());

    private IEnumerable<Wait> Prowl()
    {
        while (true)
        {
            Show("walk");
            // The sign of Scale.X is both look and direction: at -1 he goes left until x is no
            // longer above left. Already past that end, he rests and turns first.
            while (Node.Scale.X < 0 ? Node.Position.X > left : Node.Position.X < right)
            {
                Node.Position += new Vector3(Node.Scale.X * Speed * Clock.Delta, 0, 0);
                yield return Wait.Frame;
            }
            Show("search");
            yield return Wait.Seconds(Rest);
            Node.SetScaleX(-Node.Scale.X);
        }
    }

    private void Show(string clip) => Node.Below<ClipPlayer>()?.Fire(Names.Hash(clip));
}
