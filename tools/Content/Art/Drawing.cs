using System.Xml.Linq;

namespace WildFive.Content.Art;

/// <summary>A file of content/Art: one picture, or a figure in parts.</summary>
internal sealed class Drawing(string file, XElement root)
{
    private const double PicturePixels = 2;     // a pixel of the 1920 x 1080 picture: sharp in windows twice as large
    private const double PixelsPerWorldUnit = 100;
    private const double ScreenWidth = 1920;    // what is as wide is background, and soft anyway
    private const int AloneFrom = 1500;         // pixels wide or high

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
        if (!Names.IsMember(name)) throw new DrawingException(root, $"the game cannot call a picture '{name}'; a name like '{string.Join('.', name.Split('.').Select(Names.Member))}' is right");
        return new(file, root);
    }

    /// <summary>The whole drawing as one picture.</summary>
    public Cut WholePicture()
    {
        var scale = Detail * (ViewBox[2] < ScreenWidth ? PicturePixels : 1);
        int width = (int)Math.Ceiling(ViewBox[2] * scale), height = (int)Math.Ceiling(ViewBox[3] * scale);
        var pivot = root.Mark("pivot") is { } text ? Marks.Numbers(root, "data-pivot", text, 2) : [ViewBox[0] + ViewBox[2] / 2, ViewBox[1] + ViewBox[3] / 2];
        var marks = new XElement(root);
        if (root.Mark("slice") is { } slice)
            marks.SetAttributeValue("data-slice", string.Join(' ', Marks.Numbers(root, "data-slice", slice, 4).Select(side => Names.Number(side * scale))));
        var isAlone = Math.Max(width, height) > AloneFrom || root.Mark("scrolls") != null;
        var svg = Sized(root, width, height).ToString(SaveOptions.DisableFormatting);
        return new(Name, root.Line(), svg, () => Painter.Draw(svg, width, height))
        {
            Area = width * height,
            PixelsPerUnit = PixelsPerWorldUnit * scale,
            Pivot = ((pivot[0] - ViewBox[0]) * scale, (pivot[1] - ViewBox[1]) * scale),
            Marks = Marks.ForIndex(marks.Attributes(), "pivot", "detail", "scrolls"),
            Rim = (Repeat: isAlone ? 0 : 8, Gap: 0),
            IsAlone = isAlone,
            Repeats = root.Mark("tile") != null,
        };
    }

    /// <summary>The same drawing without marks, to be drawn at a size in pixels.</summary>
    public static XElement Sized(XElement svg, int width, int height)
    {
        var sized = new XElement(svg);
        sized.DescendantsAndSelf().Attributes().Where(Marks.IsMark).Remove();
        sized.DescendantNodes().OfType<XComment>().Remove();
        sized.SetAttributeValue("width", width);
        sized.SetAttributeValue("height", height);
        return sized;
    }
}
