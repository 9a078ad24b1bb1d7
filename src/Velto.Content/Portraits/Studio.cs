using System.Collections.Concurrent;
using SkiaSharp;

namespace Velto.Content;

/// <summary>Takes pictures of models without a ground. It has a thread and an engine of its own, so anybody may order some at any time.</summary>
static class Studio
{
    /// <summary>Pixels of a picture's side.</summary>
    public const int SIZE = 1024;

    /// <summary>Held by whoever draws: the software renderer has crashed with several engines at work, and it spreads each picture over all cores anyway.</summary>
    public static readonly Lock Drawing = new();

    static readonly Lazy<BlockingCollection<Action>> Orders = new(Start);
    [ThreadStatic] static List<Bundle>? _props;

    /// <summary>What a picture shows goes when it is taken: thousands of models don't fit into memory.</summary>
    public static Bundle Open(string path) => Lent(ContentStore.Read(path));
    public static Bundle Open(byte[] made) => Lent(Bundle.Read(made, "sitter"));

    static Bundle Lent(Bundle bundle)
    {
        _props?.Add(bundle);
        return bundle;
    }

    static BlockingCollection<Action> Start()
    {
        var orders = new BlockingCollection<Action>();
        new Thread(Work) { IsBackground = true, Name = "Studio" }.Start();
        return orders;

        void Work()
        {
            lock (Drawing) _ = new Engine(new() { Offscreen = true, WindowSize = Screen.Size, Content = ContentStore.Folder });
            foreach (var order in orders.GetConsumingEnumerable())
                lock (Drawing) order();
        }
    }

    /// <summary>A square of that many units around the canvas's middle. What is set up there stands still when its picture is taken.</summary>
    public static SKBitmap Take(Action<SceneObject> setUp, float side, Vector2 middle = default) => Order(stage =>
    {
        setUp(stage);
        stage.Scale = new(SIZE / side);
        stage.Position = new(-middle * SIZE / side, 0);
        Engine.Current.TurnSeconds(1);
        return Photograph(stage);
    });

    /// <summary>A view with its ground and sky, as large as the canvas.</summary>
    public static SKBitmap View(Action<SceneObject> setUp, Vector3 eye, Vector3 at, float angle) => Order(stage =>
    {
        setUp(stage);
        var camera = new SceneObject("Eye", stage) { Position = eye }.Add<Camera>();
        camera.Object.LookAt(at);
        camera.FieldOfView = angle;
        camera.Layers.Add("Stage");
        Engine.Current.TurnSeconds(1);
        Engine.Current.Draw();
        return Engine.Current.Display!.Picture();
    });

    static SKBitmap Order(Func<SceneObject, SKBitmap> photograph)
    {
        var taken = new TaskCompletionSource<SKBitmap>(TaskCreationOptions.RunContinuationsAsynchronously);
        Orders.Value.Add(() =>
        {
            var stage = new SceneObject("Stage") { Layer = "Stage" };
            var props = _props = [];
            try { taken.SetResult(photograph(stage)); }
            catch (Exception e) { taken.SetException(e); }
            stage.Destroy();
            foreach (var bundle in props) bundle.DestroyAssets();
            Engine.Current.Turn();
        });
        return taken.Task.GetAwaiter().GetResult();
    }

    // What shines through black and white alike is the model; how much they differ is what shines through it.
    static unsafe SKBitmap Photograph(SceneObject stage)
    {
        var camera = new SceneObject("Eye", stage.Parent).Add<Camera>();
        camera.Layers.Add("Stage");
        using var black = Before(0);
        using var white = Before(1);
        camera.Object.Destroy();
        var picture = new SKBitmap(new SKImageInfo(SIZE, SIZE, SKColorType.Rgba8888, SKAlphaType.Premul));
        int left = (black.Width - SIZE) / 2, top = (black.Height - SIZE) / 2;
        byte* dark = (byte*)black.GetPixels(), light = (byte*)white.GetPixels(), to = (byte*)picture.GetPixels();
        for (var y = 0; y < SIZE; y++)
            for (var x = 0; x < SIZE; x++, to += 4)
            {
                var at = ((top + y) * black.Width + left + x) * 4;
                var alpha = 255 - Math.Clamp(light[at + 1] - dark[at + 1], 0, 255);
                for (var k = 0; k < 3; k++) to[k] = (byte)Math.Min(dark[at + k], alpha);
                to[3] = (byte)alpha;
            }
        return picture;

        SKBitmap Before(float grey)
        {
            camera.Background = new(grey, grey, grey);
            Engine.Current.Draw();
            return Engine.Current.Display!.Picture();
        }
    }
}
