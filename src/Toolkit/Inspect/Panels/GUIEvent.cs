/*
 * Wraps Panel.Event in named questions, so that panel code need not compare kinds, buttons and
 * command names itself. Plain properties look at the event and leave it; those that begin with
 * "use" go through CheckAndUse, which marks a matching event as used. A command comes as two kinds
 * of event: ValidateCommand asks whether somebody would take it, DoCommand wants it done, and
 * UseCommand answers both. The current event is read at each question, so ask only within a
 * panel's pass.
 */
using System.Numerics;

namespace WildFive.DebugPanels;

/// <summary>Questions to the event that a panel's present pass is about. Whoever asks with "use" answers it: nobody after him hears of it.</summary>
public static partial class GUIEvent
{
    /// <summary>
    /// In the order of the key codes, with F1 as 0: useFKey casts the distance from KeyCode.F1, so
    /// the F3 key gives 2, which is FKey.F3.
    /// </summary>
    public enum FKey { F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12, None }
    /// <summary>
    /// Must keep the order of _arrows, whose index is cast to this: Down is at 2 in both.
    /// </summary>
    public enum ArrowKey { Up, Right, Down, Left, None }
    /// <summary>
    /// The names are compared as text with the event's Command, so renaming one stops it from
    /// matching.
    /// </summary>
    public enum Command { SelectAll, Cut, Copy, Paste, Duplicate, None }

    private const int Left = 0, Right = 1, Middle = 2; // buttons of the mouse

    private static readonly KeyCode[] _arrows = [KeyCode.Up, KeyCode.Right, KeyCode.Down, KeyCode.Left];

    private static PanelEvent Now => Panel.Event;

    public static bool isMouse => Now.IsPointer;
    public static int mouseButton => Now.Button;
    public static int clickCount => Now.Clicks;
    public static Vector2 mousePosition => Now.Pointer;
    public static bool isMouseUp => Now.Kind == PanelEventKind.PointerUp;

    /// <summary>
    /// Compares the button alone, whatever kind of event it is.
    /// </summary>
    public static bool isLeftMouseButton => Now.Button == Left;
    public static bool isLeftMouseClick => Is(PanelEventKind.PointerDown, Left);
    public static bool useLeftMouseClick => CheckAndUse(isLeftMouseClick);
    public static bool isLeftMouseUp => Is(PanelEventKind.PointerUp, Left);
    public static bool isLeftMouseDrag => Is(PanelEventKind.PointerDrag, Left);
    public static bool isLeftMouseClickOrDrag => isLeftMouseClick || isLeftMouseDrag;

    public static bool isRightMouseButton => Now.Button == Right;
    public static bool isRightMouseClick => Is(PanelEventKind.PointerDown, Right);
    public static bool isRightMouseUp => Is(PanelEventKind.PointerUp, Right);
    public static bool isRightMouseDrag => Is(PanelEventKind.PointerDrag, Right);
    public static bool isRightMouseClickOrDrag => isRightMouseClick || isRightMouseDrag;

    public static bool isMiddleMouseClick => Is(PanelEventKind.PointerDown, Middle);

    public static bool alt => Now.Alt;
    public static bool shift => Now.Shift;
    public static bool control => Now.Control;

    public static bool isRepaint => Now.Kind == PanelEventKind.Picture;
    public static bool isLayout => Now.Kind == PanelEventKind.Layout;

    public static bool isDragUpdated => Now.Kind == PanelEventKind.OutsideDrag;
    public static bool isDragPerform => Now.Kind == PanelEventKind.OutsideDrop;
    public static bool isDragExited => Now.Kind == PanelEventKind.OutsideLeave;
    public static bool isDragAndDrop => isDragUpdated || isDragPerform || isDragExited;

    public static bool isExecuteSelectAll => IsWanted(Command.SelectAll);
    public static bool isExecuteCut => IsWanted(Command.Cut);
    public static bool isExecuteCopy => IsWanted(Command.Copy);
    public static bool isExecutePaste => IsWanted(Command.Paste);
    public static bool isExecuteDuplicate => IsWanted(Command.Duplicate);

    public static bool isValidateSelectAll => IsAskedFor(Command.SelectAll);
    public static bool isValidateCut => IsAskedFor(Command.Cut);
    public static bool isValidateCopy => IsAskedFor(Command.Copy);
    public static bool isValidatePaste => IsAskedFor(Command.Paste);
    public static bool isValidateDuplicate => IsAskedFor(Command.Duplicate);

    /// <summary>None when there is no such key press.</summary>
    public static FKey useFKey =>
        CheckAndUse(Now is { Kind: PanelEventKind.KeyDown, Key: >= KeyCode.F1 and <= KeyCode.F12 }) ? (FKey)(Now.Key - KeyCode.F1) : FKey.None;

    /// <summary>
    /// Key is read again after the event was used, so Use must leave Key in place.
    /// </summary>
    public static ArrowKey usesArrowKey =>
        CheckAndUse(Now.Kind == PanelEventKind.KeyDown && _arrows.Contains(Now.Key)) ? (ArrowKey)Array.IndexOf(_arrows, Now.Key) : ArrowKey.None;

    /// <summary>Offers all commands and answers the one that is wanted, if any.</summary>
    public static Command useCommand => UseCommand(Command.SelectAll, Command.Cut, Command.Copy, Command.Paste, Command.Duplicate);

    public static void Use() => Now.Use();

    /// <summary>
    /// The argument is worked out before the call, so the test still sees the unused event. It is
    /// returned unchanged, which lets a caller test and answer in one expression.
    /// </summary>
    public static bool CheckAndUse(bool isValid)
    {
        if (isValid) Use();
        return isValid;
    }

    public static bool IsCommand(Command command) => command != Command.None;

    /// <summary>Says yes to whoever asks which commands there are.</summary>
    public static void ValidateAllCommands() => CheckAndUse(isValidateSelectAll || isValidateCut || isValidateCopy || isValidatePaste || isValidateDuplicate);

    /// <summary>The same for some commands only.</summary>
    public static Command UseCommand(params ReadOnlySpan<Command> commands)
    {
        foreach (var command in commands)
        {
            // Saying yes to the question does not carry out the command, so the loop goes on and
            // the caller gets None.
            CheckAndUse(IsAskedFor(command));
            // The caller must now carry out the command itself, as the event is used up and nobody
            // later will do it.
            if (CheckAndUse(IsWanted(command))) return command;
        }
        return Command.None;
    }

    /// <summary>Keeps all commands from whoever comes later.</summary>
    public static void UseAllCommands() => _ = useCommand;

    private static bool Is(PanelEventKind kind, int button) => Now.Kind == kind && Now.Button == button;
    /// <summary>
    /// Command.Copy is wanted when the event's text is exactly "Copy", capital included.
    /// </summary>
    private static bool IsWanted(Command command) => Now.Kind == PanelEventKind.DoCommand && Now.Command == command.ToString();
    private static bool IsAskedFor(Command command) => Now.Kind == PanelEventKind.ValidateCommand && Now.Command == command.ToString();
}
