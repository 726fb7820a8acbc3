using System.Numerics;

namespace WildFive;

/// <summary>The one tooltip. It stands on what it explains, goes along with it, and leaves with the next press anywhere, or with Escape.</summary>
public sealed class TooltipPanel(Label txtTitle, Label txtContent, Node statsRoot) : Component, IWheel, IDrag
{
    public const float ScaleSize = 1, ScaleDuration = 0.2f; // s
    public static readonly Vector3 Offset = new(0, 0.1f, -1); // world units

    private static TooltipPanel? _instance;

    private Node? _target;
    private ScrollView? _list; // behind it; a wheel or a finger on it still moves that
    private Tween? _transitionTween;
    private bool _isHidden;

    /// <param name="stats">Rows of numbers, or none. They belong to the tooltip from now on.</param>
    public static TooltipPanel ShowTooltip(string title, string content, Node target, Node? stats = null)
    {
        if (!_instance.Exists()) _instance = Templates.TooltipPanel.Copy(GameManager.MainCanvas?.Node).Get<TooltipPanel>()!;
        _instance.Construct(title, content, target, stats);
        return _instance;
    }

    public static void HideTooltip() => _instance.OrNone()?.Hide();

    public void Hide()
    {
        _isHidden = true;
        _transitionTween?.PlayBack();
    }

    void IWheel.Turned(Pointer pointer) => ((IWheel?)_list)?.Turned(pointer);
    bool IDrag.Caught(Pointer pointer) => _list?.Caught(pointer) == true;
    void IDrag.DragBegun(Pointer pointer) => _list?.DragBegun(pointer);
    void IDrag.Dragged(Pointer pointer) => _list?.Dragged(pointer);
    void IDrag.DragEnded(Pointer pointer) => _list?.DragEnded(pointer);

    protected override void AfterFrame()
    {
        if (_target == null) return;
        if (_target.Exists()) Node.Position = _target.Position + Offset;
        if (!_isHidden && (Input.PrimaryPressed || KeyManager.BackPressed || !_target.Exists())) Hide();
    }

    protected override void Destroyed() => _transitionTween.SafeKill();

    private void Construct(string title, string content, Node target, Node? stats)
    {
        if (_target == target)
        {
            stats?.Destroy();
            return;
        }
        if (_transitionTween == null)
        {
            Node.Scale = Vector2.Zero;
            _transitionTween = Node.ScaleTo(ScaleSize, ScaleDuration).InRealTime().Eased(Eases.OutBack).Kept().OnRewound(() => _target = null);
        }
        _isHidden = false;
        _transitionTween.Restart();
        Node.Position = target.Position;
        (txtTitle.Text, txtContent.Text, _target, _list) = (title, content, target, target.Above<ScrollView>());
        txtContent.Align = stats == null ? Anchor.Centre : Anchor.Top; // above the numbers
        statsRoot.Active = stats != null;
        if (stats == null) return;
        statsRoot.DestroyChildren();
        stats.Attach(statsRoot, keepPlace: false);
        stats.Scale = Vector2.One;
    }
}
