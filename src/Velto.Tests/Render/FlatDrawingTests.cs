using SkiaSharp;

namespace Velto.Tests;

/// <summary>What is drawn, read back pixel by pixel. The window is small, because nobody needs a fine picture here.</summary>
public class FlatDrawingTests : EngineTest
{
    protected override EngineSettings Settings => new() { Offscreen = true, WindowSize = Screen.Size / 4 };

    static Image Box(float x, float y, float width, float height, Color color, SceneObject? parent = null)
    {
        var image = new SceneObject("Box", parent) { Position = new(x, y, 0), Size = new(width, height) }.Add<Image>();
        image.Color = color;
        return image;
    }

    // Canvas coordinates: origin in the middle, y up.
    Func<float, float, string> Draw()
    {
        Engine.Turn();
        Engine.Draw();
        var picture = Engine.Display!.Picture();
        return (x, y) => picture.GetPixel((int)(x + 540) / 4, (int)(960 - y) / 4) is var c ? $"{c.Red:X2}{c.Green:X2}{c.Blue:X2}" : "";
    }

    static readonly Color Red = new(1, 0, 0),
        Green = new(0, 1, 0),
        Blue = new(0, 0, 1);

    [Fact]
    public void LaterChildrenLieOnTopAndAlphaGoesDownTheTree()
    {
        var back = Box(0, 0, 200, 200, Red);
        Box(50, 0, 100, 100, Blue, back.Object);
        back.Object.Alpha = 0.5f;
        var at = Draw();
        Assert.Equal(("800000", "400080", "000000"), (at(-50, 0), at(50, 0), at(150, 0)));
    }

    [Fact]
    public void CamerasDrawTheirLayersInTheOrderOfDepth()
    {
        Box(0, 0, 100, 100, Red).Object.Layer = "Front";
        Box(0, 0, 200, 200, Blue).Object.Layer = "Back";
        Box(0, 0, 300, 300, Green).Object.Layer = "Nowhere";
        foreach (var (depth, layer) in new[] { (2f, "Front"), (1f, "Back") })
        {
            var camera = new SceneObject(layer).Add<Camera>();
            camera.Depth = depth;
            camera.Layers.Add(layer);
        }
        var at = Draw();
        Assert.Equal(("FF0000", "0000FF", "000000"), (at(0, 0), at(80, 0), at(140, 0)));
    }

    [Theory]
    [InlineData(FillDirection.Right, "X.X.")]
    [InlineData(FillDirection.Left, ".X.X")]
    [InlineData(FillDirection.Up, "..XX")]
    [InlineData(FillDirection.Down, "XX..")]
    [InlineData(FillDirection.Clockwise, ".X.X")]
    public void AFillBeginsAtItsSide(FillDirection direction, string expected)
    {
        var image = Box(0, 0, 200, 200, Red);
        image.FillDirection = direction;
        image.Fill = 0.5f;
        var at = Draw();
        Assert.Equal(
            expected,
            string.Concat(new[] { at(-50, 50), at(50, 50), at(-50, -50), at(50, -50) }.Select(c => c == "FF0000" ? 'X' : '.'))
        );
    }

    [Fact]
    public void ClipsNestAndHolesLetThrough()
    {
        var outer = new SceneObject("Outer") { Size = new(400, 400) };
        outer.Add<Clip>();
        var hole = new SceneObject("Hole", outer) { Size = new(100, 100) };
        hole.Add<Clip>().Inverted = true;
        var turned = new SceneObject("Turned", hole) { Size = new(240, 240), Angle = 45 };
        turned.Add<Clip>();
        Box(0, 0, 1000, 1000, Red, turned);
        Box(0, 400, 1000, 20, Green);
        var at = Draw();
        Assert.Equal("000000", at(0, 0)); // in the hole
        Assert.Equal("FF0000", at(100, 0));
        Assert.Equal("000000", at(110, 110)); // outside the turned square
        Assert.Equal("FF0000", at(0, 150));
        Assert.Equal("00FF00", at(300, 400)); // no clip holds on behind its tree
    }

    [Fact]
    public void BordersStayAndTheMiddleStretches()
    {
        using var pixels = new SKBitmap(30, 30);
        pixels.Erase(SKColors.Lime);
        using (var canvas = new SKCanvas(pixels))
            canvas.DrawRect(10, 10, 10, 10, new() { Color = SKColors.Blue });
        var sprite = new Sprite
        {
            Texture = Texture.Of(pixels.Copy()),
            Area = new(0, 0, 30, 30),
            Size = new(30, 30),
            Border = 10,
        };
        Box(0, 0, 300, 200, Color.White).Sprite = sprite;
        var at = Draw();
        Assert.Equal(("00FF00", "0000FF", "00FF00", "00FF00"), (at(-145, 0), at(0, 0), at(0, 95), at(145, -95)));
    }

    [Fact]
    public void LooksChangeTheColours()
    {
        Box(0, 0, 1000, 1000, new(0, 0, 0.2f));
        var light = Box(-200, 0, 100, 100, new(0.4f, 0, 0));
        light.Look = Look.Glow;
        var grey = Box(0, 0, 100, 100, Red);
        grey.Look = Look.Grey;
        using var mask = new SKBitmap(new SKImageInfo(2, 1, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        (mask.Pixels) = [SKColors.Transparent, SKColors.White];
        var masked = Box(200, 0, 100, 100, Green);
        masked.Look = Look.Masked(Texture.Of(mask.Copy()));
        var at = Draw();
        Assert.Equal(("660033", "4C4C4C", "000033", "00FF00"), (at(-200, 0), at(0, 0), at(155, 0), at(225, 0)));
    }

    [Theory]
    [InlineData("#000000", "336600")]
    [InlineData("#33CC33", "66FF33")]
    [InlineData("#FFFFFF33", "333333")]
    public void ALitPictureHasItsColourAdded(string colour, string expected)
    {
        var pixels = new SKBitmap(4, 4);
        pixels.Erase(new SKColor(0x33, 0x66, 0));
        var picture = Box(0, 0, 100, 100, Color.Parse(colour));
        picture.Sprite = Texture.Of(pixels);
        picture.Look = Look.Lit;
        Assert.Equal(expected, Draw()(0, 0));
    }

    [Theory]
    [InlineData("<size=9999>I", 40, 1)]
    [InlineData("<size=Infinity>I", 40, 1)]
    [InlineData("I", 9999, 1)]
    [InlineData("I", 40, 200)]
    public void NoLetterIsTooLargeToBeDrawn(string text, float size, float scale)
    {
        var label = new SceneObject("Letter") { Scale = new(scale) }.Add<Label>();
        label.Style = new() { Size = size };
        label.Align = Alignment.Centre;
        label.Color = Green;
        label.Text = text;
        Assert.Equal("00FF00", Draw()(0, 0));
    }

    [Fact]
    public void ASlantedEdgeIsSmoothedInFourSteps()
    {
        Box(0, -200, 1000, 400, Color.White).Object.Angle = 2;
        var at = Draw();
        var greys = from x in Enumerable.Range(-40, 80) from y in Enumerable.Range(-30, 60) select at(x * 5, y);
        Assert.Equal(5, greys.Distinct().Count());
    }

    [Fact]
    public void ADestroyedTextureShowsNothing()
    {
        var pixels = new SKBitmap(4, 4);
        pixels.Erase(SKColors.Lime);
        var texture = Texture.Of(pixels);
        Box(0, 0, 100, 100, Color.White).Sprite = texture;
        Assert.Equal("00FF00", Draw()(0, 0));
        texture.Destroy();
        Assert.Equal("000000", Draw()(0, 0));
    }

    [Fact]
    public void ACameraDrawsIntoAPictureThatIsShownUpright()
    {
        Box(0, 500, 1080, 920, Red).Object.Layer = "World";
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Layers.Add("World");
        camera.Enabled = false;
        var picture = Texture.Canvas(108, 192);
        camera.DrawInto(picture);
        picture.Blur(2);
        new SceneObject("Screen").Add<Camera>().Layers.Add("Ui");
        var shown = Box(0, 0, 108, 192, Color.White);
        shown.Sprite = picture;
        shown.Object.Layer = "Ui";
        var at = Draw();
        Assert.Equal(("FF0000", "000000"), (at(0, 60), at(0, -60)));
    }

    [Fact]
    public void ASteadyPictureAllocatesNothing()
    {
        for (var i = 0; i < 300; i++)
        {
            var row = Box(0, i, 300, 60, Color.White);
            row.Sprite = Sprite.Named("row");
            row.Object.Add<Label>().Text = $"Row {i}";
        }
        var wanderer = Box(0, 0, 10, 10, Red).Object;
        Assert.Equal(
            0,
            Allocated(() =>
            {
                wanderer.Offset += Vector2.One;
                Engine.Draw();
            })
        );
    }

    [Fact]
    public void APictureInStripsIsPutTogetherAndMustBeWhole()
    {
        var file = Strip(SKColors.Red, 8, 16).Concat(Strip(SKColors.Lime, 8, 24)).Concat(Strip(SKColors.Blue, 8, 8)).ToArray();
        var pixels = Texture.Decode(file).Pixels!;
        Assert.Equal((8, 48), (pixels.Width, pixels.Height));
        Assert.Equal(["R", "R", "G", "G", "G", "B"], Enumerable.Range(0, 6).Select(row => Hue(pixels.GetPixel(4, row * 8 + 4))));
        Assert.Throws<InvalidDataException>(() => Texture.Decode([.. file, 1, 2, 3]));
        Assert.Throws<InvalidDataException>(() => Texture.Decode([.. file, .. Strip(SKColors.Red, 9, 8)]));

        static byte[] Strip(SKColor color, int width, int height)
        {
            using var strip = new SKBitmap(width, height);
            strip.Erase(color);
            using var data = strip.Encode(SKEncodedImageFormat.Webp, 90);
            return data.ToArray();
        }

        static string Hue(SKColor color) =>
            color.Red > 200 ? "R"
            : color.Green > 200 ? "G"
            : color.Blue > 200 ? "B"
            : $"{color}";
    }

    [Fact]
    public void APictureDrawnSmallShowsTheMeanOfItsPixels()
    {
        using var chequered = new SKBitmap(new SKImageInfo(130, 65, SKColorType.Rgba8888, SKAlphaType.Premul));
        for (var y = 0; y < chequered.Height; y++)
        for (var x = 0; x < chequered.Width; x++)
            chequered.SetPixel(x, y, (x + y) % 2 == 0 ? SKColors.Red : SKColors.Blue);
        using var file = chequered.Encode(SKEncodedImageFormat.Png, 100);
        Box(0, 0, 32, 16, new(1, 1, 1)).Sprite = Texture.Decode(file.AsSpan());
        Assert.Contains(Draw()(0, 0), (string[])["7F0080", "80007F", "7F007F", "800080"]);
    }
}
