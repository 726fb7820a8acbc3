using System.Numerics;

namespace WildFive.Look;

/// <summary>Every suit with its own hat, then every hat with the first suit, then every gun.</summary>
public sealed class CostumesSketch : Sketch
{
    private const float Scale = 1.5f, Space = 1.35f; // world units

    public override void Build()
    {
        var costumes = PlayerSkinConfig.SkinDatas.Count;
        for (var i = 0; i < costumes; i++)
        {
            Show(PlayerSkinConfig.Figure(hat: i, shirt: i), "stand", i, 2.2f);
            Show(PlayerSkinConfig.Figure(hat: i, shirt: 0), "run", i, -1);
        }
        for (var gun = 1; gun <= 5; gun++) Show(Armed(new($"Alex.Gun{gun}")), "shoot_walk", 2 * gun, -4.4f);
    }

    private static RigView Armed(Sprite gun)
    {
        var figure = new RigView(Art.Alex);
        foreach (var part in new[] { "gun1", "gun2", "gun3", "gun4" })
        {
            figure.Wear(part, gun);
            figure.Show(part, true);
        }
        return figure;
    }

    private void Show(RigView figure, string clip, int column, float y) =>
        Add(new Node(figure.Drawing.Name, at: new Vector3((column - 6.5f) * Space, y, 0), scale: new(Scale, Scale))
        {
            figure,
            new ClipPlayer { First = clip },
        });
}
