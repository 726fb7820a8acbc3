using Raylib_cs;

namespace WildFive.Desktop;

/// <summary>A second picture behind the seen one, as large as the window: it holds how far the masks let through.</summary>
internal sealed class MaskPicture : IDisposable
{
    private RenderTexture2D _target;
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
            return _target.Texture.Id;
        }
    }

    public void BeginPicture() => _isClear = false;

    /// <summary>What is drawn now goes into the mask.</summary>
    public void Begin()
    {
        int width = Raylib.GetScreenWidth(), height = Raylib.GetScreenHeight();
        if (_target.Texture.Width != width || _target.Texture.Height != height)
        {
            Dispose();
            _target = Raylib.LoadRenderTexture(width, height);
        }
        Rlgl.EnableFramebuffer(_target.Id);
        if (_isClear) return;
        _isClear = true;
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
    }

    public void End() => Rlgl.DisableFramebuffer();

    public void Dispose()
    {
        if (_target.Id != 0) Raylib.UnloadRenderTexture(_target);
    }
}
