using SkiaSharp;

namespace Velto.Tests;

public class ShellCamerasTests : EngineTest
{
    const string RED = "FF0000",
        GREEN = "00FF00",
        BLUE = "0000FF",
        WHITE = "FFFFFF";
    readonly SceneObject _screen;
    readonly Image _content;

    protected override EngineSettings Settings => new() { Offscreen = true, WindowSize = new(108, 192) };

    // Squares within each other, in the tree the other way round than they are to be drawn.
    public ShellCamerasTests()
    {
        ShellCameras.Ensure();
        _screen = new("Screen");
        Square(_screen, 200, WHITE).Object.Layer = "Popup";
        _content = Square(_screen, 400, BLUE);
        Square(_screen, 1000, RED).Object.Layer = "Bottom";
    }

    static Image Square(SceneObject parent, float size, string colour)
    {
        var square = new SceneObject(colour, parent) { Size = new(size) }.Add<Image>();
        square.Color = Color.Parse(colour);
        return square;
    }

    // A wall that shows 700 pixels wide.
    Camera World(string colour)
    {
        var world = new SceneObject("World", _screen);
        Square(world, 7, colour);
        return ShellCameras.Film(world, new("Eye", world) { Position = new(0, 0, -9.6f) }, fieldOfView: 90);
    }

    string[] FromTheMiddleOutwards()
    {
        Engine.Draw();
        using var picture = Engine.Display!.Picture();
        return Array.ConvertAll([54, 69, 82, 98], x => Hex(picture.GetPixel(x, 96)));

        static string Hex(SKColor colour) => $"{colour.Red:X2}{colour.Green:X2}{colour.Blue:X2}";
    }

    [Fact]
    public void AWorldLiesBetweenTheBackdropAndTheContent()
    {
        Assert.Equal([WHITE, BLUE, RED, RED], FromTheMiddleOutwards());
        Assert.Equal(1, Engine.DrawCalls);
        var camera = World(GREEN);
        Assert.Equal([WHITE, BLUE, GREEN, RED], FromTheMiddleOutwards());
        Assert.Equal([WHITE, BLUE, RED], Pointer.HitsAt(default).Select(static hit => hit.Name));
        Assert.Equal(_content.Object, Sight.Of(Engine).Find(BLUE));
        camera.Object.Active = false;
        Assert.Equal([WHITE, BLUE, RED, RED], FromTheMiddleOutwards());
    }

    [Fact]
    public void ACameraSeesNothingOfAnotherWorld()
    {
        World(GREEN).Enabled = false;
        var empty = new SceneObject("Empty");
        ShellCameras.Film(empty, new("Eye", empty) { Position = new(0, 0, -9.6f) }, fieldOfView: 90);
        Assert.Equal([WHITE, BLUE, RED, RED], FromTheMiddleOutwards());
    }

    [Fact]
    public void APictureForTheBlurHasTheWorldButNeitherPopupsNorOtherTrees()
    {
        World(GREEN);
        var other = Square(new("Other"), 1080, WHITE);
        var picture = Texture.Canvas(108, 192);
        ShellCameras.Ensure().DrawInto(picture, [_screen]);
        other.Sprite = picture;
        other.Object.Size = Screen.Size;
        other.Object.Layer = "Overlay";
        Assert.Equal([BLUE, BLUE, GREEN, RED], FromTheMiddleOutwards());
    }
}
