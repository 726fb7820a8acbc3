/*
 * Shows the stars found so far and lets the newest one appear with its own clip. Started turns on
 * the earlier stars, waits for the opening clip, plays the new star, and later the closing clip
 * before the node is destroyed.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A star was found: shows it beside those found before, and goes by itself. In real time.</summary>
public sealed class StarCollectPopup(ClipPlayer animator, ClipPlayer[] starAnimators) : Component
{
    public const float lifeTime = 1.5f; // s

    public static void CreateStarCollectPopup(StarFlag currentCollected, StarFlag newCollected)
    {
        // Without a main canvas nothing is shown.
        if (GameManager.MainCanvas is { } canvas) Templates.StarCollectPopup.Copy(canvas.Node);
    }

    /// <summary>Those from before.</summary>
    public void SetStar()
    {
        // The count includes the new star: with 3 found, 0 and 1 are switched on here and index 2
        // is left to ShowNew.
        for (var i = 0; i < Star.CollectedStarFlag.Count() - 1; i++) starAnimators[i].Node.Active = true;
    }

    protected override void Started()
    {
        SetStar();
        var disappears = animator.LengthOf("Disappear3Stars");
        Node.After(animator.LengthOf("Appear3Stars"), () =>
        {
            if (Star.CollectedStarFlag.Count() is > 0 and var count) ShowNew(starAnimators[count - 1]);
            Node.After(lifeTime, () => animator.Play(HashDictionary.Disappear3Stars), realTime: true);
            // Both delays start together, so the node goes just as the closing clip ends.
            Node.After(lifeTime + disappears, Node.Destroy, realTime: true);
        }, realTime: true);
    }

    private static void ShowNew(ClipPlayer star)
    {
        star.Node.Active = star.Enabled = true;
        star.Play(HashDictionary.Appear);
    }
}
