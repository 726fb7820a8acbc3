using System.Xml.Linq;

namespace WildFive.Content.Art;

/// <summary>A file of content/Art: one picture, or a figure in parts.</summary>
internal sealed class Drawing(string file, XElement root)
{
    private const double PicturePixels = 2;     // a pixel of the 1920 x 1080 picture: sharp in windows twice as large
    private const double PixelsPerWorldUnit = 100;
    private const double ScreenWidth = 1920;    // what is as wide is background, and soft anyway
    private const int AloneFrom = 1200;         // pixels wide or high

    public string File => file;
    public string Folder { get; } = Path.GetFileName(Path.GetDirectoryName(file)) ?? "";
    public string Name { get; } = Path.GetFileNameWithoutExtension(file);
    public XElement Root => root;

    /// <summary>Changes the colours and some parts of another drawing.</summary>
    public string? CostumeOf => root.Mark("costume-of") is { } other ? Names.Member(other) : null;

    public bool IsFigure => root.Mark("skeleton") != null;

    /// <summary>Left, top, width and height of what is drawn.</summary>
    public double[] ViewBox { get; } = Marks.Numbers(root, "viewBox", root.Attribute("viewBox")?.Value, 4);

    /// <summary>How finely it is drawn, against others of its kind.</summary>
    public double Detail { get; } = root.Mark("detail") is { } detail ? Marks.Numbers(root, "data-detail", detail, 1)[0] : 1;

    public static Drawing Read(string file)
    {
        var root = XElement.Load(file, LoadOptions.SetLineInfo | LoadOptions.PreserveWhitespace);
        var name = Path.GetFileNameWithoutExtension(file);
        if (!Names.IsMember(name))
            throw new DrawingException(root,
                $"the game cannot call a picture '{name}'; a name like '{string.Join('.', name.Split('.').Select(Names.Member))}' is right");
        return new(file, root);
    }

    /// <summary>The whole drawing as one picture.</summary>
    public Cut WholePicture()
    {
        var isFine = ViewBox[2] < ScreenWidth;
        var canvas = new Canvas(ViewBox, Detail * (isFine ? PicturePixels : 1));
        var svg = canvas.Fit(root);
        var isAlone = Math.Max(canvas.Width, canvas.Height) > AloneFrom;
        return new(Name, root.Line(), svg, () => canvas.Draw(svg))
        {
            Area = canvas.Width * canvas.Height,
            PixelsPerUnit = PixelsPerWorldUnit * canvas.Scale,
            Pivot = canvas.Pixel(root.Mark("pivot") is { } pivot ? Marks.Numbers(root, "data-pivot", pivot, 2)
                : [ViewBox[0] + ViewBox[2] / 2, ViewBox[1] + ViewBox[3] / 2]),
            Marks = $"{Slice(canvas.Scale)} {Marks.ForIndex(root.Attributes(), "pivot", "slice", "detail")}".Trim(),
            Rim = (Repeat: isAlone ? 0 : 8, Gap: 0),
            IsAlone = isAlone,
            Repeats = root.Mark("tile") != null,
            IsFine = isFine,
        };
    }

    // In pixels, as the game stretches pixels.
    private string Slice(double scale) =>
        root.Mark("slice") is { } slice
            ? $"slice={string.Join(',', Marks.Numbers(root, "data-slice", slice, 4).Select(side => Names.Number(side * scale)))}" : "";
}
