/*
 * Grows a cell from BeginScaleSize to EndScaleSize after a wait that depends on its place in the
 * grid. SetShowDelay must come before PlayAppear, which reads the delay while it builds the
 * timeline.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Cells of a grid spring up one after another.</summary>
public sealed class ButtonAppear : Component
{
    public const float DelayBetweenColumn = 0.08f, DelayBetweenRow = 0.05f; // s

    private Timeline? _sequence;
    private float _showDelay; // s

    public float ScaleDuration { get; init; } = 0.6f; // s
    public float BeginScaleSize { get; init; } = 0.7f;
    public float EndScaleSize { get; init; } = 1;
    /// <summary>
    /// Counts single passes: 1 ends at EndScaleSize, 2 would end back at BeginScaleSize.
    /// </summary>
    public int LoopTime { get; init; } = 1;
    public Ease Ease { get; init; } = Eases.OutBack;

    /// <summary>
    /// The index counts from 0, row by row, and columnPerRow must not be 0. Index 5 in 4 columns is
    /// column 1 of row 1 and waits 0.08 + 0.05 = 0.13 s.
    /// </summary>
    public void SetShowDelay(int index, int columnPerRow) =>
        _showDelay = DelayBetweenColumn * (index % columnPerRow) + DelayBetweenRow * (index / columnPerRow);

    public void PlayAppear()
    {
        if (!Node.ActiveInTree) return;
        Node.Scale = new Vector2(BeginScaleSize);
        // An earlier run would go on pulling at the same scale.
        _sequence.SafeKill();
        _sequence = new Timeline().Rest(_showDelay).Then(Node.ScaleTo(EndScaleSize, ScaleDuration).Looped(LoopTime, Loop.BackAndForth).Eased(Ease))
            .OwnedBy(Node);
    }
}
