using System.Diagnostics;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Xna = Microsoft.Xna.Framework;

namespace Velto.Workshop;

/// <summary>10,000 sprites of 20 pictures and 1,000 labels, beside the same through the sprite batch that many 2D games use.</summary>
/// <remarks>Both draw into a tiny picture, so that a machine without a graphics card measures their work rather than its own painting.</remarks>
sealed class SpriteSpeed : Benchmark
{
    const int Sprites = 10_000,
        Pictures = 20,
        Labels = 1_000,
        Side = 32,
        Frames = 300;

    public override IEnumerable<Figure> Measure()
    {
        var pictures = Enumerable.Range(0, Pictures).Select(Picture).ToArray();
        using var batch = new BatchThread(pictures);
        using var engine = new Engine(new() { Offscreen = true, WindowSize = Screen.Size / 20 });
        var textures = pictures.Select(picture => Texture.Of(picture.Copy())).ToArray();
        for (var i = 0; i < Sprites; i++)
            new SceneObject("Sprite") { Size = new(Side), Position = new(PlaceOf(i) - Screen.Size / 2, 0) }
                .Add<Image>()
                .Sprite = textures[i % Pictures];
        for (var i = 0; i < Labels; i++)
        {
            var label = new SceneObject("Label") { Size = new(200, 40), Position = new(PlaceOf(i * 7) - Screen.Size / 2, 0) }.Add<Label>();
            label.Text = TextOf(i);
            label.Style = label.Style with { Size = 24 };
        }
        engine.Turn();

        var ours = new double[Frames];
        var theirs = new double[Frames];
        for (var i = -30; i < Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            engine.Draw();
            var taken = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            var other = batch.Draw();
            if (i >= 0)
            {
                ours[i] = taken;
                theirs[i] = other;
            }
        }
        yield return new(
            $"sprites: {Median(ours):0.0} ms a frame, the sprite batch {Median(theirs):0.0} ms; ratio",
            Median(ours) / Median(theirs),
            1
        );
    }

    static double Median(double[] times) => times.Order().ElementAt(times.Length / 2);

    static Vector2 PlaceOf(int i) => new(i * 37 % 1080, i * 91 % 1920);

    static string TextOf(int i) => $"Level {i}";

    static SKBitmap Picture(int index)
    {
        var picture = new SKBitmap(new SKImageInfo(64, 64, SKColorType.Rgba8888, SKAlphaType.Premul));
        picture.Erase(SKColor.FromHsl(index * 18, 80, 60));
        return picture;
    }

    /// <summary>Draws on a thread of its own, since a thread has only one OpenGL context at a time.</summary>
    sealed class BatchThread : IDisposable
    {
        readonly SemaphoreSlim _go = new(0),
            _done = new(0);
        readonly Thread _thread;
        double _taken;
        bool _ended;

        public BatchThread(SKBitmap[] pictures)
        {
            _thread = new(() =>
            {
                using var game = new BatchGame(pictures);
                while (true)
                {
                    _go.Wait();
                    if (_ended)
                        return;
                    game.RunOneFrame();
                    _taken = game.Taken;
                    _done.Release();
                }
            });
            _thread.Start();
            Draw();
        }

        public double Draw()
        {
            _go.Release();
            _done.Wait();
            return _taken;
        }

        public void Dispose()
        {
            _ended = true;
            _go.Release();
            _thread.Join();
        }
    }

    sealed class BatchGame : Xna.Game
    {
        readonly SKBitmap[] _pictures;
        readonly string[] _texts = [.. Enumerable.Range(0, Labels).Select(TextOf)];
        Texture2D[] _textures = [];
        SpriteBatch? _batch;
        SpriteFont? _font;

        public double Taken { get; private set; }

        public BatchGame(SKBitmap[] pictures)
        {
            _pictures = pictures;
            _ = new Xna.GraphicsDeviceManager(this)
            {
                PreferredBackBufferWidth = (int)Screen.Size.X / 20,
                PreferredBackBufferHeight = (int)Screen.Size.Y / 20,
                SynchronizeWithVerticalRetrace = false,
            };
            IsFixedTimeStep = false;
        }

        protected override void LoadContent()
        {
            _batch = new(GraphicsDevice);
            _textures = [.. _pictures.Select(Upload)];
            _font = Font();
        }

        protected override void Draw(Xna.GameTime gameTime)
        {
            var start = Stopwatch.GetTimestamp();
            GraphicsDevice.Clear(Xna.Color.Black);
            _batch!.Begin(transformMatrix: Xna.Matrix.CreateScale(1 / 20f));
            for (var i = 0; i < Sprites; i++)
            {
                var place = PlaceOf(i);
                _batch.Draw(_textures[i % Pictures], new Xna.Rectangle((int)place.X, (int)place.Y, Side, Side), Xna.Color.White);
            }
            for (var i = 0; i < Labels; i++)
            {
                var place = PlaceOf(i * 7);
                _batch.DrawString(_font, _texts[i], new Xna.Vector2(place.X, place.Y), Xna.Color.White);
            }
            _batch.End();
            Taken = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        Texture2D Upload(SKBitmap picture)
        {
            var texture = new Texture2D(GraphicsDevice, picture.Width, picture.Height);
            texture.SetData(picture.Bytes);
            return texture;
        }

        SpriteFont Font()
        {
            using var file = typeof(Engine).Assembly.GetManifestResourceStream(
                typeof(Engine)
                    .Assembly.GetManifestResourceNames()
                    .First(static name => name.EndsWith("Medium.otf", StringComparison.Ordinal))
            )!;
            using var face = SKTypeface.FromStream(file);
            using var font = new SKFont(face, 24);
            using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
            using var page = new SKBitmap(new SKImageInfo(512, 512, SKColorType.Rgba8888, SKAlphaType.Premul));
            using var canvas = new SKCanvas(page);
            List<char> letters = [.. Enumerable.Range(' ', 95).Select(static letter => (char)letter)];
            var areas = new List<Xna.Rectangle>();
            var crops = new List<Xna.Rectangle>();
            var widths = new List<Xna.Vector3>();
            for (var i = 0; i < letters.Count; i++)
            {
                var x = i % 16 * 32;
                var y = i / 16 * 40;
                canvas.DrawText(letters[i].ToString(), x, y + 28, SKTextAlign.Left, font, paint);
                areas.Add(new(x, y, 32, 40));
                crops.Add(new(0, 0, 32, 40));
                widths.Add(new(0, font.MeasureText(letters[i].ToString()), 0));
            }
            return new(Upload(page), areas, crops, letters, 40, 0, widths, ' ');
        }
    }
}
