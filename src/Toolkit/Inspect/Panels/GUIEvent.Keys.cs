/*
 * Asks whether the panel event of the moment is the press of one given key. Members come in pairs:
 * the one with "is" only looks, and the one with "use" passes that answer to CheckAndUse, which
 * marks the event as used when it is yes. The tests end in Is, which reads the event anew through
 * Now, so nothing is kept between calls and an answer holds only for the present pass. Plain keys
 * ignore modifiers, so ask for a shifted key before the plain one.
 */
namespace WildFive.DebugPanels;

// Key presses, one by one.
public static partial class GUIEvent
{
    /// <summary>
    /// Reading a "use" property changes the event, even from a debugger's watch window. Read it
    /// once and keep the result: a second read in the same pass asks an event that is already used.
    /// </summary>
    public static bool isSpacebar => Is(KeyCode.Space); public static bool useSpacebar => CheckAndUse(isSpacebar);
    /// <summary>
    /// Shift is not looked at, so Shift+Tab passes as Tab too.
    /// </summary>
    public static bool isTab => Is(KeyCode.Tab); public static bool useTab => CheckAndUse(isTab);
    public static bool isDeleteKey => Is(KeyCode.Delete); public static bool useDeleteKey => CheckAndUse(isDeleteKey);
    /// <summary>
    /// The first caller to read useEscapeKey takes the press, so where several wait for Escape, the
    /// order in which they are asked decides who gets it.
    /// </summary>
    public static bool isEscapeKey => Is(KeyCode.Escape); public static bool useEscapeKey => CheckAndUse(isEscapeKey);
    /// <summary>
    /// Two keys count as one here: Return and the Enter of the keypad both give yes, and the caller
    /// cannot tell from the answer which it was.
    /// </summary>
    public static bool isReturn => Is(KeyCode.Return) || Is(KeyCode.KeypadEnter); public static bool useReturn => CheckAndUse(isReturn);

    /// <summary>
    /// useFKey takes any key from F1 to F12 at once. Where both are read in one pass, ask for the
    /// single key first: with F5 down, useF5 takes it and useFKey then gives None, while the other
    /// way round useF5 hears nothing.
    /// </summary>
    public static bool isF1 => Is(KeyCode.F1); public static bool useF1 => CheckAndUse(isF1);
    public static bool isF2 => Is(KeyCode.F2); public static bool useF2 => CheckAndUse(isF2);
    public static bool isF3 => Is(KeyCode.F3); public static bool useF3 => CheckAndUse(isF3);
    public static bool isF4 => Is(KeyCode.F4); public static bool useF4 => CheckAndUse(isF4);
    public static bool isF5 => Is(KeyCode.F5); public static bool useF5 => CheckAndUse(isF5);
    public static bool isF6 => Is(KeyCode.F6); public static bool useF6 => CheckAndUse(isF6);
    public static bool isF7 => Is(KeyCode.F7); public static bool useF7 => CheckAndUse(isF7);
    public static bool isF8 => Is(KeyCode.F8); public static bool useF8 => CheckAndUse(isF8);
    public static bool isF9 => Is(KeyCode.F9); public static bool useF9 => CheckAndUse(isF9);
    public static bool isF10 => Is(KeyCode.F10); public static bool useF10 => CheckAndUse(isF10);
    public static bool isF11 => Is(KeyCode.F11); public static bool useF11 => CheckAndUse(isF11);
    public static bool isF12 => Is(KeyCode.F12); public static bool useF12 => CheckAndUse(isF12);

    /// <summary>
    /// Compares with the Digit key codes. NumberInput uses up the same keys when it is given the
    /// panel's event, so whichever of the two is asked first gets the press.
    /// </summary>
    public static bool isKey0 => Is(KeyCode.Digit0); public static bool useKey0 => CheckAndUse(isKey0);
    public static bool isKey1 => Is(KeyCode.Digit1); public static bool useKey1 => CheckAndUse(isKey1);
    public static bool isKey2 => Is(KeyCode.Digit2); public static bool useKey2 => CheckAndUse(isKey2);
    public static bool isKey3 => Is(KeyCode.Digit3); public static bool useKey3 => CheckAndUse(isKey3);
    public static bool isKey4 => Is(KeyCode.Digit4); public static bool useKey4 => CheckAndUse(isKey4);
    public static bool isKey5 => Is(KeyCode.Digit5); public static bool useKey5 => CheckAndUse(isKey5);
    public static bool isKey6 => Is(KeyCode.Digit6); public static bool useKey6 => CheckAndUse(isKey6);
    public static bool isKey7 => Is(KeyCode.Digit7); public static bool useKey7 => CheckAndUse(isKey7);
    public static bool isKey8 => Is(KeyCode.Digit8); public static bool useKey8 => CheckAndUse(isKey8);
    public static bool isKey9 => Is(KeyCode.Digit9); public static bool useKey9 => CheckAndUse(isKey9);

    /// <summary>
    /// Letters stand for keys, not for typed characters: Is looks at no modifier. Control+C
    /// therefore passes isKeyC, and a caller who wants the bare key must also check control, alt
    /// and shift.
    /// </summary>
    public static bool isKeyA => Is(KeyCode.A); public static bool useKeyA => CheckAndUse(isKeyA);
    public static bool isKeyB => Is(KeyCode.B); public static bool useKeyB => CheckAndUse(isKeyB);
    public static bool isKeyC => Is(KeyCode.C); public static bool useKeyC => CheckAndUse(isKeyC);
    public static bool isKeyD => Is(KeyCode.D); public static bool useKeyD => CheckAndUse(isKeyD);
    public static bool isKeyE => Is(KeyCode.E); public static bool useKeyE => CheckAndUse(isKeyE);
    public static bool isKeyF => Is(KeyCode.F); public static bool useKeyF => CheckAndUse(isKeyF);
    public static bool isKeyG => Is(KeyCode.G); public static bool useKeyG => CheckAndUse(isKeyG);
    public static bool isKeyH => Is(KeyCode.H); public static bool useKeyH => CheckAndUse(isKeyH);
    public static bool isKeyI => Is(KeyCode.I); public static bool useKeyI => CheckAndUse(isKeyI);
    public static bool isKeyJ => Is(KeyCode.J); public static bool useKeyJ => CheckAndUse(isKeyJ);
    public static bool isKeyK => Is(KeyCode.K); public static bool useKeyK => CheckAndUse(isKeyK);
    public static bool isKeyL => Is(KeyCode.L); public static bool useKeyL => CheckAndUse(isKeyL);
    public static bool isKeyM => Is(KeyCode.M); public static bool useKeyM => CheckAndUse(isKeyM);
    public static bool isKeyN => Is(KeyCode.N); public static bool useKeyN => CheckAndUse(isKeyN);
    public static bool isKeyO => Is(KeyCode.O); public static bool useKeyO => CheckAndUse(isKeyO);
    public static bool isKeyP => Is(KeyCode.P); public static bool useKeyP => CheckAndUse(isKeyP);
    public static bool isKeyQ => Is(KeyCode.Q); public static bool useKeyQ => CheckAndUse(isKeyQ);
    public static bool isKeyR => Is(KeyCode.R); public static bool useKeyR => CheckAndUse(isKeyR);
    public static bool isKeyS => Is(KeyCode.S); public static bool useKeyS => CheckAndUse(isKeyS);
    public static bool isKeyT => Is(KeyCode.T); public static bool useKeyT => CheckAndUse(isKeyT);
    public static bool isKeyU => Is(KeyCode.U); public static bool useKeyU => CheckAndUse(isKeyU);
    public static bool isKeyV => Is(KeyCode.V); public static bool useKeyV => CheckAndUse(isKeyV);
    public static bool isKeyW => Is(KeyCode.W); public static bool useKeyW => CheckAndUse(isKeyW);
    public static bool isKeyX => Is(KeyCode.X); public static bool useKeyX => CheckAndUse(isKeyX);
    public static bool isKeyY => Is(KeyCode.Y); public static bool useKeyY => CheckAndUse(isKeyY);
    /// <summary>
    /// A new key needs both members, with "use" built on its own "is", so that the two cannot
    /// disagree about which press they mean.
    /// </summary>
    public static bool isKeyZ => Is(KeyCode.Z); public static bool useKeyZ => CheckAndUse(isKeyZ);

    /// <summary>
    /// Needs the same press as isKeyA and Shift on top, so for Shift+A both are true. If useKeyA is
    /// read first, it takes the press and useKeyShiftA gets nothing. Control and Alt are not looked
    /// at: Control+Shift+A passes as well.
    /// </summary>
    public static bool isKeyShiftA => shift && isKeyA; public static bool useKeyShiftA => CheckAndUse(isKeyShiftA);
    public static bool isKeyShiftB => shift && isKeyB; public static bool useKeyShiftB => CheckAndUse(isKeyShiftB);
    public static bool isKeyShiftC => shift && isKeyC; public static bool useKeyShiftC => CheckAndUse(isKeyShiftC);
    public static bool isKeyShiftD => shift && isKeyD; public static bool useKeyShiftD => CheckAndUse(isKeyShiftD);
    public static bool isKeyShiftE => shift && isKeyE; public static bool useKeyShiftE => CheckAndUse(isKeyShiftE);
    public static bool isKeyShiftF => shift && isKeyF; public static bool useKeyShiftF => CheckAndUse(isKeyShiftF);
    public static bool isKeyShiftG => shift && isKeyG; public static bool useKeyShiftG => CheckAndUse(isKeyShiftG);
    public static bool isKeyShiftH => shift && isKeyH; public static bool useKeyShiftH => CheckAndUse(isKeyShiftH);
    public static bool isKeyShiftI => shift && isKeyI; public static bool useKeyShiftI => CheckAndUse(isKeyShiftI);
    public static bool isKeyShiftJ => shift && isKeyJ; public static bool useKeyShiftJ => CheckAndUse(isKeyShiftJ);
    public static bool isKeyShiftK => shift && isKeyK; public static bool useKeyShiftK => CheckAndUse(isKeyShiftK);
    public static bool isKeyShiftL => shift && isKeyL; public static bool useKeyShiftL => CheckAndUse(isKeyShiftL);
    public static bool isKeyShiftM => shift && isKeyM; public static bool useKeyShiftM => CheckAndUse(isKeyShiftM);
    public static bool isKeyShiftN => shift && isKeyN; public static bool useKeyShiftN => CheckAndUse(isKeyShiftN);
    public static bool isKeyShiftO => shift && isKeyO; public static bool useKeyShiftO => CheckAndUse(isKeyShiftO);
    public static bool isKeyShiftP => shift && isKeyP; public static bool useKeyShiftP => CheckAndUse(isKeyShiftP);
    public static bool isKeyShiftQ => shift && isKeyQ; public static bool useKeyShiftQ => CheckAndUse(isKeyShiftQ);
    public static bool isKeyShiftR => shift && isKeyR; public static bool useKeyShiftR => CheckAndUse(isKeyShiftR);
    public static bool isKeyShiftS => shift && isKeyS; public static bool useKeyShiftS => CheckAndUse(isKeyShiftS);
    public static bool isKeyShiftT => shift && isKeyT; public static bool useKeyShiftT => CheckAndUse(isKeyShiftT);
    public static bool isKeyShiftU => shift && isKeyU; public static bool useKeyShiftU => CheckAndUse(isKeyShiftU);
    public static bool isKeyShiftV => shift && isKeyV; public static bool useKeyShiftV => CheckAndUse(isKeyShiftV);
    public static bool isKeyShiftW => shift && isKeyW; public static bool useKeyShiftW => CheckAndUse(isKeyShiftW);
    public static bool isKeyShiftX => shift && isKeyX; public static bool useKeyShiftX => CheckAndUse(isKeyShiftX);
    public static bool isKeyShiftY => shift && isKeyY; public static bool useKeyShiftY => CheckAndUse(isKeyShiftY);
    public static bool isKeyShiftZ => shift && isKeyZ; public static bool useKeyShiftZ => CheckAndUse(isKeyShiftZ);

    /// <summary>
    /// The kind is checked along with the key, so the release of a key gives no. With Shift+A going
    /// down, Kind is KeyDown and Key is A: Is(KeyCode.A) is true, Is(KeyCode.B) is false, and Shift
    /// plays no part.
    /// </summary>
    private static bool Is(KeyCode key) => Now.Kind == PanelEventKind.KeyDown && Now.Key == key;
}
