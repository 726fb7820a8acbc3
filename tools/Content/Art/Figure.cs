/*
 * Cuts a figure into one Cut for each element of its art group. A part is set alone into a small
 * SVG with the whole figure's viewBox, so that the pivots of all parts are measured from the same
 * corner. A costume starts from a dyed copy of its body, where its own groups replace those with
 * the same id. Cuts is lazy: names are checked and SVG text is made as it is enumerated, while
 * pixels wait until a cut is drawn. Wrong names end in a DrawingException.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace WildFive.Content.Art;

/// <summary>A drawing whose groups are parts, each on a bone of its own.</summary>
internal sealed partial class Figure
{
    private const double PartPixels = 200; // per world unit at least
    private const int Rim = 2, Gap = 8;    // clear pixels: turned edges stay soft, and neighbours out of sight

    private readonly string _name, _marks;
    /// <summary>
    /// For a costume this is the body: viewBox, scale, detail and the art group's attributes come
    /// from there, not from the costume's file.
    /// </summary>
    private readonly Drawing _drawing; // of the whole figure
    private readonly List<Part> _parts;

    // A costume's part has the marks of the one it replaces, and finds its gradients in the file it was drawn in.
    private sealed record Part(XElement Group, XElement? Replaced, XElement[] Files)
    {
        public string Id => Group.Attribute("id")?.Value ?? "";
        public string? Pick => Group.Mark("pick") ?? Replaced?.Mark("pick");

        /// <summary>
        /// The first of each name stays, so the new group's own attributes win and the replaced one
        /// fills the gaps.
        /// </summary>
        public IEnumerable<XAttribute> Attributes => Group.Attributes().Concat(Replaced?.Attributes() ?? []).DistinctBy(a => a.Name);
    }

    private Figure(string name, string marks, Drawing drawing, List<Part> parts) => (_name, _marks, _drawing, _parts) = (name, marks, drawing, parts);

    /// <summary>How it begins in the index.</summary>
    public string Title => $"rig {_name} {_marks}";

    public static Figure Of(Drawing drawing) =>
        new(drawing.Name, RigMarks(drawing), drawing, Groups(drawing.Root).Select(group => new Part(group, null, [drawing.Root])).ToList());

    /// <summary>Another figure in other colours, with some parts drawn anew.</summary>
    public static Figure Of(Drawing costume, Drawing body)
    {
        var dyed = Dyed(body.Root, costume);
        // The order of the files matters: a name is looked up first where the part was drawn. If
        // body and costume both have a gradient 'fur', each part finds its own.
        var parts = Groups(dyed).Select(group => new Part(group, null, [dyed, costume.Root])).ToList();
        foreach (var group in Groups(costume.Root))
        {
            // The new part takes the old one's place in the list, so the order of the body is
            // kept. A group without an id matches none and is a fault.
            var at = parts.FindIndex(part => part.Id == group.Attribute("id")?.Value);
            if (at < 0) throw new DrawingException(group, $"{body.Name} has no part '{group.Attribute("id")?.Value}' that could be replaced");
            parts[at] = new(group, parts[at].Group, [costume.Root, dyed]);
        }
        return new(costume.Name, $"of={body.Name} {RigMarks(body)}", body, parts);
    }

    public IEnumerable<Cut> Cuts()
    {
        // A scale of 100 gives 2 pixels per unit of the drawing; one of 400 would give 0.5 and is
        // raised to 1. Detail multiplies the result afterwards.
        var canvas = new Canvas(_drawing.ViewBox,
            _drawing.Detail * Math.Max(1, PartPixels / Marks.Numbers(_drawing.Root, "data-scale", _drawing.Root.Mark("scale"), 1)[0]));
        return _parts.Select(part => CutOut(part, canvas));
    }

    private Cut CutOut(Part part, Canvas canvas)
    {
        // The part's own marks come first, and the first face adds only those that are missing.
        var attributes = part.Attributes.Concat(FirstFace(part).Where(Marks.IsMark)).DistinctBy(a => a.Name).ToList();
        CheckBones(attributes);
        // The mere presence of 'display' hides a part, whatever its value. Parts with a pick are
        // not marked so.
        var isHidden = part.Pick == null && attributes.Exists(a => a.Name == "display");
        var (name, marks) = ($"{_name}/{part.Id}", Marks.ForIndex(attributes) + (isHidden ? " hidden=1" : ""));
        if (!part.Group.HasElements) return new(name) { Marks = marks };

        // The text is made now because the cut's key is a hash of it; drawing uses the same text,
        // so key and picture belong together.
        var svg = canvas.Fit(Alone(part));
        return new(name, part.Group.Line(), svg, () => canvas.Draw(svg).Trimmed(Rim))
        {
            Area = canvas.Width * canvas.Height,
            PixelsPerUnit = canvas.Scale,
            Pivot = canvas.Pixel(attributes.Find(a => a.Name == "data-pivot") is { } pivot ? Marks.Numbers(pivot, "data-pivot", pivot.Value, 2) : [0, 0]),
            Marks = marks,
            Rim = (Repeat: 0, Gap),
        };
    }

    private void CheckBones(List<XAttribute> attributes)
    {
        // A bone may be named by the id of a part or by a pick that several parts share.
        foreach (var mark in attributes)
            if (mark.Name.LocalName is "data-parent" or "data-reach"
                && _parts.TrueForAll(part => part.Id != mark.Value && part.Pick != mark.Value))
                throw new DrawingException(mark, $"{_name} has no part '{mark.Value}'");
    }

    // Of several drawings for one bone, the first has the marks of all.
    private IEnumerable<XAttribute> FirstFace(Part part) =>
        part.Pick is { } bone ? _parts.Find(other => other.Pick == bone)!.Attributes : [];

    // A drawing of nothing but this part.
    private XElement Alone(Part part)
    {
        var space = _drawing.Root.Name.Namespace;
        // Without 'display' a hidden part is drawn too, and without 'id' a new name alone changes
        // no picture. The nodes still belong to the source, so LINQ to XML copies them and the
        // source stays whole.
        var group = new XElement(part.Group.Name, part.Attributes.Where(a => a.Name.LocalName is not ("id" or "display")), part.Group.Nodes());
        // The art group is kept around the part, since its attributes, such as a fill or a
        // transform, act on what is inside.
        var art = new XElement(space + "g", Art(_drawing.Root).Attributes().Where(a => a.Name.LocalName != "id"), group);
        return new(space + "svg", _drawing.Root.Attribute("viewBox"), new XElement(space + "defs", Definitions(group, part)), art);
    }

    // What is drawn with, and what that is made of.
    private static IEnumerable<XElement> Definitions(XElement group, Part part)
    {
        // Each definition found is searched in turn, as a gradient may refer to another. Known
        // names are passed over, which also ends circles.
        var known = new HashSet<string>();
        var open = new Queue<XElement>([group]);
        while (open.TryDequeue(out var element))
            foreach (var attribute in element.DescendantsAndSelf().Attributes())
            {
                var name = Reference().Match(attribute.Value).Groups[1].Value;
                // '#fff' looks like a reference but is a colour, so it is skipped; 'url(#fff)' is
                // still taken as a name.
                if (name == "" || Colour().IsMatch(attribute.Value) || !known.Add(name)) continue;
                var definition = part.Files.SelectMany(file => file.Descendants()).FirstOrDefault(e => e.Attribute("id")?.Value == name)
                    ?? throw new DrawingException(part.Group, $"nothing here is called '{name}'");
                open.Enqueue(definition);
                yield return definition;
            }
    }

    private static XElement Dyed(XElement body, Drawing costume)
    {
        // A copy, because costumes of one body are made in parallel and share its drawing.
        var dyed = new XElement(body);
        // Pairs of old and new, parted by blanks: '#aa0000:#00aa00' turns the first into the
        // second. An old colour may stand there only once.
        var colours = (costume.Root.Mark("colours") ?? "").Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)
            .Select(pair => pair.Split(':')).ToDictionary(pair => pair[0], pair => pair[^1], StringComparer.OrdinalIgnoreCase);
        if (colours.Count == 0) return dyed;
        // Only an attribute that is nothing but the colour is changed, not one inside a style.
        // Each is looked up once, so two colours can be swapped.
        foreach (var attribute in dyed.Descendants().Attributes())
            if (colours.TryGetValue(attribute.Value, out var other)) attribute.Value = other;
        return dyed;
    }

    private static string RigMarks(Drawing drawing) =>
        $"skeleton={Names.Member(drawing.Root.Mark("skeleton") ?? "")} {Marks.ForIndex(drawing.Root.Attributes(), "skeleton", "costume-of",
            "colours", "detail")}".Trim();

    /// <summary>
    /// Only direct children are parts; groups inside them belong to their picture.
    /// </summary>
    private static IEnumerable<XElement> Groups(XElement svg) => Art(svg).Elements();

    private static XElement Art(XElement svg) => svg.Elements().FirstOrDefault(e => e.Attribute("id")?.Value == "art")
        ?? throw new DrawingException(svg, "the parts of a figure stand in <g id=\"art\">");

    [GeneratedRegex(@"#([\w-]+)\)?$")]
    private static partial Regex Reference();

    [GeneratedRegex("^#([0-9A-Fa-f]{3}|[0-9A-Fa-f]{6})$")]
    private static partial Regex Colour();
}
