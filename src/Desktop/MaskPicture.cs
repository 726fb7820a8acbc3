using Raylib_cs;

namespace WildFive.Desktop;

/// <summary>A second picture behind the seen one, as large as the window: it holds how far the masks let through.</summary>
internal sealed unsafe class MaskPicture : IDisposable
{
    private uint _target, _texture; // no depth: nothing here asks for it, and in a large window it takes as much as a page
    private int _width, _height;
    private bool _isClear;

    public uint Texture
    {
        get
        {
            if (!_isClear) // there are no masks
            {
                Begin();
                End();
            }
            return _texture;
        }
    }

    public void BeginPicture() => _isClear = false;

    /// <summary>What is drawn now goes into the mask.</summary>
    public void Begin()
    {
        int width = Raylib.GetScreenWidth(), height = Raylib.GetScreenHeight();
        if (_width != width || _height != height)
        {
            Dispose();
            Make(width, height);
        }
        Rlgl.EnableFramebuffer(_target);
        if (_isClear) return;
        _isClear = true;
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
    }

    public void End() => Rlgl.DisableFramebuffer();

    public void Dispose()
    {
        if (_target == 0) return;
        Rlgl.UnloadFramebuffer(_target);
        Rlgl.UnloadTexture(_texture);
    }

    private void Make(int width, int height)
    {
        (_width, _height) = (width, height);
        _texture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        _target = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(_target, _texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
    }
}
