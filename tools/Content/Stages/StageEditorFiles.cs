/*
 * Writes three files for the map editor, all derived from PieceKinds: the object types with their
 * default options, a table of pieces for drawing them, and the project with its enums. Write puts
 * each into the given folder, which must exist already, and replaces what was there. The enum
 * names in the object types have to match the types listed in the project, so the files belong
 * together and are written in one go.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Xml.Linq;

namespace WildFive.Content;

/// <summary>Tells the map editor which pieces there are, with their options and pictures.</summary>
public static class StageEditorFiles
{
    // The editor's tile is 100 pixels wide; the game's is 90 in pictures and 225 in drawings of characters.
    private const double PictureScale = 1.1111, CharacterScale = 0.4444;

    private static readonly JsonSerializerOptions Pretty = new() { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static void Write(string folder)
    {
        File.WriteAllText(Path.Combine(folder, "objecttypes.xml"), ObjectTypes());
        File.WriteAllText(Path.Combine(folder, "pieces.json"), JsonSerializer.Serialize(Pieces(), Pretty) + "\n");
        File.WriteAllText(Path.Combine(folder, "stages.tiled-project"), JsonSerializer.Serialize(Project(), Pretty) + "\n");
    }

    /// <summary>
    /// XElement leaves the XML declaration out of its text, so it is put in front by hand. It also
    /// skips null content, so only enum options get a propertytype.
    /// </summary>
    private static string ObjectTypes() => "<?xml version=\"1.0\" encoding=\"UTF-8\"?>\n" + new XElement("objecttypes", PieceKinds.All.Values.Select(kind =>
        new XElement("objecttype", new XAttribute("name", kind.Name), new XAttribute("color", kind.Colour), kind.Select(option =>
            new XElement("property",
                new XAttribute("name", option.Key), new XAttribute("type", TypeOf(option.Value)), new XAttribute("default", Text(option.Value)),
                option.Value is Enum ? new XAttribute("propertytype", option.Value.GetType().Name) : null))))) + "\n";

    private static Dictionary<string, object> Pieces() => PieceKinds.All.Values.ToDictionary(kind => kind.Name, object (kind) => new
    {
        sized = kind.Sized,
        centred = kind.Name == "pole",
        picture = kind.Picture,
        scale = kind.Picture.StartsWith("Characters/") ? CharacterScale : PictureScale,
        options = string.Join(' ', kind.Keys),
    });

    private static object Project() => new
    {
        automappingRulesFile = "",
        commands = Array.Empty<string>(),
        extensionsPath = "extensions",
        folders = new[] { "../../content/Stages" },
        objectTypesFile = "objecttypes.xml",
        propertyTypes = PieceKinds.All.Values.SelectMany(kind => kind.Values).OfType<Enum>().Select(value => value.GetType()).Distinct()
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select((type, i) => new
            {
                id = i + 1, name = type.Name, storageType = "string", type = "enum", values = Enum.GetNames(type), valuesAsFlags = false,
            }),
    };

    private static string TypeOf(object value) => value switch { bool => "bool", int => "int", float => "float", _ => "string" };

    /// <summary>
    /// A bool would come out as "True", and a float with the decimal sign of the machine's culture;
    /// this gives "true" and "0.5" everywhere.
    /// </summary>
    private static string Text(object value) => value is bool yes ? (yes ? "true" : "false") : FormattableString.Invariant($"{value}");
}
