using Silk.NET.OpenGL;

namespace Velto;

/// <summary>What a frame is drawn on before the window gets it.</summary>
/// <remarks>
/// Not the window itself: a hidden one need not keep its pixels, not every one offers several samples a pixel,
/// and this may be smaller than the window.
/// </remarks>
sealed class Surface : IDisposable
{
    const int WantedSamples = 4; // figures have thin dark outlines

    readonly GL _gl;
    readonly List<uint> _buffers = [];
    readonly uint _settled;

    public Surface(GL gl, int width, int height, bool isRough)
    {
        _gl = gl;
        Size = (width, height);
        IsRough = isRough;
        var samples = isRough ? 0 : Math.Min(WantedSamples, gl.GetInteger((GetPName)GLEnum.MaxSamples));
        _settled = gl.GenFramebuffer();
        Attach(_settled, FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8, samples: 0);
        Frame = gl.GenFramebuffer();
        Attach(Frame, FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8, samples);
        Attach(Frame, FramebufferAttachment.DepthStencilAttachment, InternalFormat.Depth24Stencil8, samples);
        if (gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer) is var status and not GLEnum.FramebufferComplete)
            throw new DisplayException($"The graphics driver gives no picture of {width}x{height} to draw on ({status}).");
    }

    public uint Frame { get; }
    public (int Width, int Height) Size { get; }

    /// <summary>Only one sample a pixel.</summary>
    public bool IsRough { get; }

    /// <summary>Blends each pixel's samples into one, and leaves the result bound for reading.</summary>
    public void Settle()
    {
        _gl.Disable(EnableCap.ScissorTest);
        _gl.ColorMask(true, true, true, true);
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, Frame);
        Copy(new(0, 0, Size.Width, Size.Height), _settled, Size.Width, Size.Height);
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, _settled);
    }

    /// <summary>Stretches a part of what is bound for reading over another frame.</summary>
    public void Copy(PixelBox part, uint frame, int width, int height)
    {
        var filter = part.Width == width && part.Height == height ? BlitFramebufferFilter.Nearest : BlitFramebufferFilter.Linear;
        _gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, frame);
        _gl.BlitFramebuffer(
            part.X,
            part.Y,
            part.X + part.Width,
            part.Y + part.Height,
            0,
            0,
            width,
            height,
            ClearBufferMask.ColorBufferBit,
            filter
        );
    }

    void Attach(uint frame, FramebufferAttachment place, InternalFormat format, int samples)
    {
        var buffer = _gl.GenRenderbuffer();
        _buffers.Add(buffer);
        _gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
        _gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, (uint)samples, format, (uint)Size.Width, (uint)Size.Height);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        _gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, place, RenderbufferTarget.Renderbuffer, buffer);
    }

    public void Dispose()
    {
        _gl.DeleteFramebuffer(Frame);
        _gl.DeleteFramebuffer(_settled);
        foreach (var buffer in _buffers)
            _gl.DeleteRenderbuffer(buffer);
    }
}
