/*
 * Renders the .song and .sound files of a folder to .qoa and .wav and lists their names, kinds and
 * seconds in index.txt. Run reads the index of the last run, lets Make render or reuse each sound
 * in parallel, deletes what no longer belongs there and writes the new index. Faults in the
 * sources are collected and returned, so one bad file does not hold up the others.
 */
using System.Collections.Concurrent;
using System.Globalization;

namespace WildFive.Content;

/// <summary>Renders cues and songs, all cores at once, and writes an index of how long they are. What is younger than its source stays.</summary>
public static class SoundBuild
{
    /// <summary>Grows when the same cue or song would sound different, so that all are rendered again.</summary>
    private const int Version = 1;

    /// <summary>
    /// Heads the index. ReadIndex compares it, so another version makes the whole index count as
    /// unknown.
    /// </summary>
    private static string FirstLine => $"version {Version}";

    /// <summary>A sound as the index has it.</summary>
    private sealed record Entry(string Name, string Kind, double Seconds)
    {
        public override string ToString() => FormattableString.Invariant($"{Name} {Kind} {Seconds:0.####}");
    }

    public static IReadOnlyCollection<Fault> Run(string contentFolder, string outputFolder)
    {
        // ".song" sorts before ".sound", so songs are handed out first and cues fill the cores
        // that become free.
        var sources = new DirectoryInfo(Path.Combine(contentFolder, "Sounds")).GetFiles()
            .Where(file => file.Extension is ".song" or ".sound").OrderBy(file => file.Extension).ToList();
        var output = Directory.CreateDirectory(Path.Combine(outputFolder, "Sounds")).FullName;
        var index = Path.Combine(output, "index.txt");
        var known = ReadIndex(index);
        var faults = new ConcurrentBag<Fault>(TwiceNamed(sources));
        var made = new ConcurrentBag<Entry>();

        // Without buffering each worker takes one source at a time, instead of a batch that might
        // hold several long songs.
        Parallel.ForEach(Partitioner.Create(sources, EnumerablePartitionerOptions.NoBuffering), source =>
        {
            try
            {
                made.Add(Make(source, output, known));
            }
            catch (SoundFault found)
            {
                // Caught within the loop body, as an exception that leaves it would end the whole
                // loop. The source gets no entry, so DropOthers deletes its earlier output.
                faults.Add(found.Fault);
            }
        });
        // Must come before the index is written: index.txt belongs to no sound as a rule and is
        // deleted here, too.
        DropOthers(output, made);
        File.WriteAllLines(index, made.OrderBy(entry => entry.Name, StringComparer.Ordinal).Select(entry => entry.ToString()).Prepend(FirstLine));
        return faults;
    }

    private static Dictionary<string, Entry> ReadIndex(string index)
    {
        var lines = File.Exists(index) ? File.ReadAllLines(index) : [];
        // An empty result makes Make render everything again, as it reuses only what is known.
        if (lines.FirstOrDefault() != FirstLine) return [];
        return lines.Select(line => line.Split(' ')).Where(words => words.Length == 3)
            .ToDictionary(words => words[0], words => new Entry(words[0], words[1], double.Parse(words[2], CultureInfo.InvariantCulture)));
    }

    /// <summary>
    /// Grouping keeps the order of the sources, so of a song and a cue with the same name the song
    /// is reported.
    /// </summary>
    private static IEnumerable<Fault> TwiceNamed(IEnumerable<FileInfo> sources) =>
        from same in sources.GroupBy(source => Path.GetFileNameWithoutExtension(source.Name))
        where same.Count() > 1
        select new Fault(same.First().FullName, 1, $"a cue is called '{same.Key}' as well; a name exists once");

    private static Entry Make(FileInfo source, string output, Dictionary<string, Entry> known)
    {
        var name = Path.GetFileNameWithoutExtension(source.Name);
        var isSong = source.Extension == ".song";
        var file = new FileInfo(Path.Combine(output, name + (isSong ? ".qoa" : ".wav")));
        // The seconds come from the old index, so a file without an entry is rendered again. So is
        // one exactly as old as its source.
        if (known.TryGetValue(name, out var before) && file.Exists && file.LastWriteTimeUtc > source.LastWriteTimeUtc) return before;

        var channels = isSong ? Song.Read(source.FullName).PlayLevelled() : [Cue.Read(source.FullName).Play()];
        File.WriteAllBytes(file.FullName, isSong ? Qoa.Write(channels) : Wav.Write(channels[0]));
        return new(name, isSong ? "song" : "cue", (double)channels[0].Length / Synthesiser.Rate);
    }

    // What has lost its source, or has a fault by now, is not shipped.
    private static void DropOthers(string output, IEnumerable<Entry> made)
    {
        var names = made.Select(entry => entry.Name).ToHashSet();
        foreach (var file in Directory.GetFiles(output))
            if (!names.Contains(Path.GetFileNameWithoutExtension(file))) File.Delete(file);
    }
}
