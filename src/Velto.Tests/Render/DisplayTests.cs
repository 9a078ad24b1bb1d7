using Silk.NET.OpenGL;

namespace Velto.Tests;

public class DisplayTests
{
    // Every test that draws relies on this: engines on several threads at once, each with a picture of its own.
    [Fact]
    public void EnginesDrawSideBySide()
    {
        var colours = Enumerable.Range(0, 6).Select(i => (byte)(i * 40)).ToArray();
        var seen = new byte[colours.Length];
        Parallel.For(
            0,
            colours.Length,
            i =>
            {
                using var engine = new Engine(new() { Offscreen = true, WindowSize = new(60 + i, 40) });
                var display = engine.Display!;
                Assert.Equal((60 + i, 40), display.PixelSize);
                engine.Draw(); // leaves its surface bound
                display.Gl.Disable(EnableCap.ScissorTest);
                display.Gl.ClearColor(colours[i] / 255f, 0, 0, 1);
                display.Gl.Clear(ClearBufferMask.ColorBufferBit);
                using var picture = display.Picture();
                seen[i] = picture.GetPixel(59 + i, 39).Red;
            }
        );
        Assert.Equal(colours, seen);
    }

    [Fact]
    public void AWideWindowShowsTheWholeCanvasInItsMiddle()
    {
        using var engine = new Engine(new() { Offscreen = true, WindowSize = new(400, 192) });
        new SceneObject("All") { Size = Screen.Size }.Add<Image>();
        engine.Draw();
        using var picture = engine.Display!.Picture();
        var row = Enumerable.Range(0, 400).Select(x => picture.GetPixel(x, 100).Red).ToArray();
        Assert.Equal((146, 108), (Array.FindIndex(row, red => red > 250), row.Count(red => red > 250)));
        Assert.All(row, red => Assert.True(red > 60)); // beside it the same picture, softer and darker
    }
}
