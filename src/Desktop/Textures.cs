using System.Runtime.InteropServices;
using Raylib_cs;
using WildFive.Engine;

namespace WildFive.Desktop;

/// <summary>What lies on the graphics card. The whole art would fill a gigabyte of it, so a scene keeps only what it shows.</summary>
internal sealed partial class Textures : IDisposable
{
    private const int FirstPictures = 120; // of a scene; what is not seen in them is not waited for any longer
    private const int SmallestOwnBlock = -3, MostKeptFree = -1; // as the C library numbers what can be set
    private const int LinesOfHalfPages = 1080; // no more are seen of them, so a higher window needs whole ones

    private readonly Dictionary<Texture, Entry> _loaded = [];
    private readonly Dictionary<AtlasPage, Task<Raylib_cs.Image>> _coming = [];
    private readonly List<AtlasPage> _missing = []; // of one picture
    private readonly Action<AtlasPage> _want;
    private readonly string _folder;
    private int _pictures, _sceneBegin;
    private bool _takesHalves = FitHalves;

    private sealed class Entry
    {
        public Texture2D Texture;
        public int LastDrawn, Version;
        public bool IsHalf; // also in a large window, when it was read before that opened

        // Smaller sizes take a third more.
        public long Bytes => (Texture.Mipmaps > 1 ? 4L : 3) * Texture.Width * Texture.Height * (Texture.Format == PixelFormat.UncompressedGrayscale ? 1 : 4) / 3;
    }

    public Textures(string folder)
    {
        (_folder, _want) = (folder, Want);
        if (OperatingSystem.IsLinux())
        {
            SetAllocation(SmallestOwnBlock, 1 << 20); // else it keeps what dropped pages leave: hundreds of megabytes
            SetAllocation(MostKeptFree, 64 << 20); // else, once the other is set, it gives back and asks anew in every picture
        }
        Scenes.Unloaded += BeginScene;
    }

    /// <summary>Pages that were read from the disk so far.</summary>
    public int Reads { get; private set; }

    /// <summary>All that lies on the graphics card now.</summary>
    public long Bytes => _loaded.Values.Sum(static entry => entry.Bytes);

    private static bool FitHalves => Math.Min(Raylib.GetScreenHeight(), Raylib.GetScreenWidth() * 9 / 16) <= LinesOfHalfPages;

    /// <summary>Begins to read what is expected. Needs no window yet: opening one takes as long.</summary>
    public void ReadAhead() => Atlas.Current.TakeExpected(page => _coming[page] = Task.Run(() => Read(page)));

    /// <summary>The first picture of a scene needs many pages: reading them takes all cores.</summary>
    public void Prepare(ReadOnlySpan<DrawRun> runs)
    {
        _missing.Clear();
        foreach (var run in runs)
            if (run.Texture is AtlasPage page) Want(page);
        Atlas.Current.TakeExpected(_want);
        if (_missing.Count == 0) return;
        Reads += _missing.Count;
        var images = new Raylib_cs.Image[_missing.Count];
        Parallel.For(0, images.Length, i => images[i] = _coming.TryGetValue(_missing[i], out var coming) ? coming.Result : Read(_missing[i]));
        _coming.Clear();
        for (var i = 0; i < images.Length; i++)
        {
            var (page, image) = (_missing[i], images[i]);
            _loaded[page] = new() { Texture = PageImage.Load(page, image), LastDrawn = _pictures, IsHalf = image.Width < page.Width };
        }
    }

    public uint Get(Texture texture)
    {
        if (!_loaded.TryGetValue(texture, out var entry)) _loaded[texture] = entry = new();
        entry.LastDrawn = _pictures;
        if (texture is Picture picture) Refresh(entry, picture);
        return entry.Texture.Id;
    }

    public void EndPicture()
    {
        if (++_pictures == _sceneBegin + FirstPictures) Drop(entry => entry.LastDrawn < _sceneBegin);
    }

    public void Dispose()
    {
        Scenes.Unloaded -= BeginScene;
        foreach (var entry in _loaded.Values) Raylib.UnloadTexture(entry.Texture);
    }

    /// <summary>The picture as the library takes it, as long as its pixels stay where they are.</summary>
    public static unsafe Raylib_cs.Image ImageOf(Picture picture, uint* pixels) => new()
    {
        Data = pixels,
        Width = picture.Width,
        Height = picture.Height,
        Mipmaps = 1,
        Format = PixelFormat.UncompressedR8G8B8A8,
    };

    // What a scene expects is kept like what it shows.
    private void Want(AtlasPage page)
    {
        if (_loaded.TryGetValue(page, out var entry)) entry.LastDrawn = _pictures;
        else if (!_missing.Contains(page)) _missing.Add(page);
    }

    private void BeginScene(string ended)
    {
        _sceneBegin = _pictures;
        _takesHalves = FitHalves;
        if (!_takesHalves) Drop(static entry => entry.IsHalf); // the window has grown
    }

    private void Drop(Predicate<Entry> isOver)
    {
        foreach (var (texture, entry) in _loaded)
        {
            if (!isOver(entry)) continue;
            Raylib.UnloadTexture(entry.Texture);
            _loaded.Remove(texture);
        }
    }

    private Raylib_cs.Image Read(AtlasPage page) => PageImage.Read(Path.Combine(_folder, FileOf(page)), page);

    private string FileOf(AtlasPage page) => _takesHalves && page.HalfFile is { } half ? half : page.File;

    // Blocks from so many bytes on go back to the system when they are freed; of smaller ones, what lies free beyond so many bytes.
    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetAllocation(int what, int value);

    private static unsafe void Refresh(Entry entry, Picture picture)
    {
        if (entry.Version == picture.Version) return;
        entry.Version = picture.Version;
        fixed (uint* pixels = picture.Multiplied())
        {
            if (entry.Texture.Id != 0)
            {
                Raylib.UpdateTexture(entry.Texture, pixels);
                return;
            }
            entry.Texture = Raylib.LoadTextureFromImage(ImageOf(picture, pixels));
        }
    }
}
