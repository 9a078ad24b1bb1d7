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

    // Opened by the first order. It keeps a failure, so all who order are told the same.
    static readonly Lazy<Engine> Opened = new(static () =>
        new(
            new()
            {
                Offscreen = true,
                WindowSize = Screen.Size,
                Content = ContentStore.Folder,
            }
        )
    );

    [ThreadStatic]
    static List<Bundle>? _props;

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
            foreach (var order in orders.GetConsumingEnumerable())
                lock (Drawing)
                    order();
        }
    }

    /// <summary>A square of that many units around the canvas's middle. What is set up there stands still when its picture is taken.</summary>
    public static SKBitmap Take(Action<SceneObject> setUp, float side, Vector2 middle = default) =>
        Order(stage =>
        {
            setUp(stage);
            stage.Scale = new(SIZE / side);
            stage.Position = new(-middle * SIZE / side, 0);
            Engine.Current.TurnSeconds(1);
            return Photograph(stage);
        });

    /// <summary>A view with its ground and sky, as large as the canvas.</summary>
    public static SKBitmap View(Action<SceneObject> setUp, Vector3 eye, Vector3 at, float angle) =>
        Order(stage =>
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
            try
            {
                taken.SetResult(OnStage(photograph));
            }
            catch (Exception e)
            {
                taken.SetException(e);
            }
        });
        return taken.Task.GetAwaiter().GetResult();
    }

    static SKBitmap OnStage(Func<SceneObject, SKBitmap> photograph)
    {
        var engine = Opened.Value;
        var stage = new SceneObject("Stage") { Layer = "Stage" };
        var props = _props = [];
        try
        {
            return photograph(stage);
        }
        finally
        {
            stage.Destroy();
            foreach (var bundle in props)
                bundle.DestroyAssets();
            engine.Turn();
        }
    }

    static SKBitmap Photograph(SceneObject stage)
    {
        var camera = new SceneObject("Eye", stage.Parent).Add<Camera>();
        camera.Layers.Add("Stage");
        camera.Background = new(0, 0, 0, 0);
        Engine.Current.Draw();
        camera.Object.Destroy();
        using var whole = Engine.Current.Display!.Picture(SKAlphaType.Premul);
        using var pixels = whole.PeekPixels();
        var picture = new SKBitmap(whole.Info.WithSize(SIZE, SIZE));
        pixels.ReadPixels(picture.Info, picture.GetPixels(), picture.RowBytes, (whole.Width - SIZE) / 2, (whole.Height - SIZE) / 2);
        return picture;
    }
}
