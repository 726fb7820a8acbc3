using System.Numerics;

namespace WildFive.Look;

/// <summary>Every suit with its own hat, then every hat with the first suit, then every hero with his guns.</summary>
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
        for (var gun = 1; gun <= 5; gun++) ShowArmed(Art.Alex, new($"Alex.Gun{gun}"), gun);
        foreach (var (i, hero) in new[] { Art.Clex, Art.Dlex, Art.Elex, Art.Flex }.Index()) ShowArmed(hero, null, 6 + i);
    }

    /// <param name="gun">None for the hero's own.</param>
    private void ShowArmed(Sprite hero, Sprite? gun, int place)
    {
        var figure = new RigView(hero);
        foreach (var part in new[] { "gun1", "gun2", "gun3", "gun4" })
            if (gun != null) figure.Wear(part, gun);
        figure.ShowGun(true);
        Show(figure, "shoot_walk", 1.5f * (place - 1), -4.4f);
    }

    private void Show(RigView figure, string clip, float column, float y) =>
        Add(new Node(figure.Drawing.Name, at: new Vector3((column - 6.5f) * Space, y, 0), scale: new(Scale, Scale))
        {
            figure,
            new ClipPlayer { First = clip },
        });
}
