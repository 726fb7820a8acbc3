using System.Numerics;

namespace WildFive.Engine;

/// <summary>A text set in the game's own letters. Parts of it can have a colour of their own: <c>&lt;color=#F7C844&gt;12&lt;/color&gt;</c>.
/// It is set anew when something changes, not when it is drawn.</summary>
public sealed class Lettering
{
    private const float TypeSize = 28, Capitals = 16, LineStep = 38, UsualStroke = 4.4f; // units of the letters' drawing
    private const float FieldWidth = 7, WidestStroke = 6.5f; // from the middle of a line

    private readonly List<Letter> _letters = [];
    private readonly List<float> _widths = [];
    private Atlas? _atlas;
    private string _text = "";
    private float _size = 34, _stroke = UsualStroke, _room;
    private Vector2 _align = new(0.5f);

    private record struct Letter(Glyph Glyph, float X, int Line, Colour? Colour);

    public string Text
    {
        get => _text;
        set => Change(ref _text, value);
    }

    /// <summary>Type size, in units of the space it is drawn in. Capitals are 16/28 of it high.</summary>
    public float Size
    {
        get => _size;
        set => Change(ref _size, value);
    }

    /// <summary>4.4 for text, 5.2 and more for titles; 28 is the type size.</summary>
    public float Stroke
    {
        get => _stroke;
        set => Change(ref _stroke, value);
    }

    public Colour? Outline { get; set; }

    /// <summary>In units of the space it is drawn in: small text on a screen needs 3 pixels.</summary>
    public float LeastOutline { get; init; } = 3;

    /// <summary>Titles stand on a thick lower edge in the colour of their outline.</summary>
    public bool Raised { get; set; }

    /// <summary>Where it lies in its rectangle: 0 left and bottom, 1 right and top.</summary>
    public Vector2 Align
    {
        get => _align;
        set => Change(ref _align, value);
    }

    /// <summary>A longer line is broken between words; 0: never.</summary>
    public float Room
    {
        get => _room;
        set => Change(ref _room, value);
    }

    public Lettering Copy() => new() { Text = Text, Size = Size, Stroke = Stroke, Outline = Outline, LeastOutline = LeastOutline, Raised = Raised,
        Align = Align, Room = Room };

    /// <summary>From the left edge to the right one, and from the first line's top to the last one's foot.</summary>
    public Vector2 Extent
    {
        get
        {
            if (_atlas != Atlas.Current) Set();
            var width = 0f;
            foreach (var line in _widths) width = Math.Max(width, line);
            return new Vector2(width, Capitals + (_widths.Count - 1) * LineStep) * Size / TypeSize;
        }
    }

    public void Draw(DrawList list, in Matrix3x2 place, Bounds box, Colour tint)
    {
        var height = Extent.Y;
        var unit = Size / TypeSize;
        var corner = new Vector2(box.Left + box.Width * _align.X, box.Bottom + box.Height * _align.Y + height * (1 - _align.Y));
        if (Outline is { } outline)
        {
            outline = outline with { A = outline.A * tint.A };
            var width = Math.Min(Math.Max(0.09f * TypeSize, LeastOutline / unit), WidestStroke - _stroke / 2);
            if (Raised) Draw(list, place, corner - new Vector2(0, 0.07f * Size), unit, outline, width, isOutline: true);
            Draw(list, place, corner, unit, outline, width, isOutline: true);
        }
        Draw(list, place, corner, unit, tint, 0, isOutline: false);
    }

    private void Draw(DrawList list, in Matrix3x2 place, Vector2 corner, float unit, Colour tint, float outline, bool isOutline)
    {
        var edge = new Colour(1 - (_stroke / 2 + outline) / FieldWidth, 0, 0, 0).Packed;
        foreach (var letter in _letters)
        {
            var part = letter.Glyph.Part;
            if (part.Page < 0) continue;
            var colour = isOutline || letter.Colour is not { } own ? tint : own with { A = own.A * tint.A };
            var texel = unit / part.PixelsPerUnit;
            var left = corner.X + letter.X * unit - part.Pivot.X * texel;
            var top = corner.Y - letter.Line * LineStep * unit + part.Pivot.Y * texel;
            list.Quad(part, place, new(left, top - part.Height * texel, left + part.Width * texel, top), new(0, part.Height, part.Width, 0),
                colour.Packed, edge);
        }
    }

    private void Change<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        _atlas = null;
    }

    private void Set()
    {
        _atlas = Atlas.Current;
        _letters.Clear();
        _widths.Clear();
        float pen = 0, wordStart = 0, lineEnd = 0;
        var word = 0;
        Colour? colour = null;
        for (var i = 0; i < _text.Length; i++)
        {
            if (TagAt(i, ref colour) is var tag and > 0)
            {
                i += tag - 1;
                continue;
            }
            if (_text[i] == '\n')
            {
                _widths.Add(pen);
                (pen, wordStart, word) = (0, 0, _letters.Count);
                continue;
            }
            if (_text[i] == ' ') lineEnd = pen;
            var glyph = Glyph.Of(_text[i]);
            _letters.Add(new(glyph, pen, _widths.Count, colour));
            pen += glyph.AdvanceBefore(i + 1 < _text.Length ? _text[i + 1] : ' ') + _stroke - UsualStroke;
            if (_text[i] == ' ') (wordStart, word) = (pen, _letters.Count);
            else if (_room > 0 && pen * _size > _room * TypeSize && wordStart > 0)
            {
                _widths.Add(lineEnd);
                for (var moved = word; moved < _letters.Count; moved++)
                    _letters[moved] = _letters[moved] with { X = _letters[moved].X - wordStart, Line = _widths.Count };
                (pen, wordStart) = (pen - wordStart, 0);
            }
        }
        _widths.Add(pen);
        for (var i = 0; i < _letters.Count; i++)
            _letters[i] = _letters[i] with { X = _letters[i].X - _widths[_letters[i].Line] * _align.X };
    }

    // Its length, or 0 where there is none.
    private int TagAt(int start, ref Colour? colour)
    {
        const string opening = "<color=", closing = "</color>";
        if (string.CompareOrdinal(_text, start, closing, 0, closing.Length) == 0)
        {
            colour = null;
            return closing.Length;
        }
        if (string.CompareOrdinal(_text, start, opening, 0, opening.Length) != 0) return 0;
        var end = _text.IndexOf('>', start);
        if (end < 0) return 0;
        colour = Colour.Of(_text[(start + opening.Length)..end]);
        return end - start + 1;
    }
}
