using Raylib_cs;
using WildFive.Engine;

namespace WildFive.Desktop;

/// <summary>What lies on the graphics card. The whole art would fill a gigabyte of it, so a scene keeps only what it shows.</summary>
internal sealed class Textures : IDisposable
{
    private const int FirstPictures = 120; // of a scene; what is not seen in them is not waited for any longer

    private readonly Dictionary<Texture, Entry> _loaded = [];
    private readonly List<AtlasPage> _missing = []; // of one picture
    private readonly Action<AtlasPage> _miss;
    private readonly string _folder;
    private int _pictures, _sceneBegin;

    private sealed class Entry
    {
        public Texture2D Texture;
        public int LastDrawn, Version;
    }

    public Textures(string folder)
    {
        (_folder, _miss) = (folder, Miss);
        Scenes.Unloaded += BeginScene;
    }

    /// <summary>The first picture of a scene needs many pages: reading them takes all cores.</summary>
    public void Prepare(ReadOnlySpan<DrawRun> runs)
    {
        _missing.Clear();
        foreach (var run in runs)
            if (run.Texture is AtlasPage page) Miss(page);
        Atlas.Current.TakeExpected(_miss);
        if (_missing.Count == 0) return;
        var images = new Raylib_cs.Image[_missing.Count];
        Parallel.For(0, images.Length, i => images[i] = Read(_missing[i]));
        for (var i = 0; i < images.Length; i++) _loaded[_missing[i]] = new() { Texture = Load(_missing[i], images[i]), LastDrawn = _pictures };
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
        if (++_pictures == _sceneBegin + FirstPictures) DropUnused();
    }

    public void Dispose()
    {
        Scenes.Unloaded -= BeginScene;
        foreach (var entry in _loaded.Values) Raylib.UnloadTexture(entry.Texture);
    }

    private void Miss(AtlasPage page)
    {
        if (!_loaded.ContainsKey(page) && !_missing.Contains(page)) _missing.Add(page);
    }

    private void BeginScene(string ended) => _sceneBegin = _pictures;

    private void DropUnused()
    {
        foreach (var (texture, entry) in _loaded)
        {
            if (entry.LastDrawn >= _sceneBegin) continue;
            Raylib.UnloadTexture(entry.Texture);
            _loaded.Remove(texture);
        }
    }

    private Raylib_cs.Image Read(AtlasPage page)
    {
        var image = Raylib.LoadImage(Path.Combine(_folder, page.File));
        if (page.IsGrey) Raylib.ImageFormat(ref image, PixelFormat.UncompressedGrayscale);
        return image;
    }

    private static Texture2D Load(AtlasPage page, Raylib_cs.Image image)
    {
        var texture = Raylib.LoadTextureFromImage(image);
        Raylib.UnloadImage(image);
        if (texture.Id == 0) throw new FileNotFoundException($"The picture page {page.File} is missing or damaged.");
        if (!page.Repeats) Raylib.GenTextureMipmaps(ref texture);
        // Backgrounds fill most of the picture and are soft anyway: the simple filter saves a third of a frame where there is no graphics card.
        Raylib.SetTextureFilter(texture, page.Repeats ? TextureFilter.Bilinear : TextureFilter.Trilinear);
        Raylib.SetTextureWrap(texture, TextureWrap.Clamp);
        if (page.Repeats) Rlgl.TextureParameters(texture.Id, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_REPEAT);
        return texture;
    }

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
            var image = new Raylib_cs.Image
            {
                Data = pixels,
                Width = picture.Width,
                Height = picture.Height,
                Mipmaps = 1,
                Format = PixelFormat.UncompressedR8G8B8A8,
            };
            entry.Texture = Raylib.LoadTextureFromImage(image);
        }
    }
}
