using System.Xml.Linq;

namespace WildFive.Content.Art;

/// <summary>What a drawing's viewBox covers, at so many pixels for each of its units.</summary>
internal sealed record Canvas(double[] ViewBox, double Scale)
{
    public int Width => (int)Math.Ceiling(ViewBox[2] * Scale);
    public int Height => (int)Math.Ceiling(ViewBox[3] * Scale);

    /// <summary>From a point of the drawing to pixels from the upper left.</summary>
    public (double X, double Y) Pixel(double[] point) => ((point[0] - ViewBox[0]) * Scale, (point[1] - ViewBox[1]) * Scale);

    /// <summary>The drawing at this size. Without marks and comments: a change in them changes no picture.</summary>
    public string Fit(XElement svg)
    {
        var fitted = new XElement(svg);
        fitted.DescendantsAndSelf().Attributes().Where(Marks.IsMark).Remove();
        fitted.DescendantNodes().OfType<XComment>().Remove();
        fitted.SetAttributeValue("width", Width);
        fitted.SetAttributeValue("height", Height);
        return fitted.ToString(SaveOptions.DisableFormatting);
    }

    public Picture Draw(string fitted) => Painter.Draw(fitted, Width, Height);
}
