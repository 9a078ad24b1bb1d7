namespace Velto.Content;

/// <summary>Pictures of places and of gestures that the game never asks for: posters are made of them.</summary>
public static class Views
{
    static readonly string[] From = ["Portraits"];

    public static string Of(string stage) => $"view/{stage}";

    public static IEnumerable<ContentItem> All() =>
        [
            .. Places.Visited.Select(static stage => Place(stage, new(0, 2.1f, 7.6f), new(0, 2.5f, 0), 52)),
            .. Isles.Maps.Keys.Select(static map => Place($"stage_{map}", Isles.Eye, default, Isles.ANGLE)),
        ];

    static ContentItem Place(string stage, Vector3 eye, Vector3 at, float angle) =>
        Taken(Of(stage), () => Studio.View(set => Portrait.Read(stage).Create(set), eye, at, angle), stage);

    /// <summary>Somebody from the waist up, in one of the common motions.</summary>
    public static ContentItem Gesture(string model, string motion)
    {
        var clip = $"mot_human_common_{motion}";
        return Taken(
            $"view/{Path.GetFileName(model)}_{motion}",
            () =>
                Studio.Take(
                    set =>
                    {
                        var figure = Portrait.Read(model).Create<Animator>(set);
                        figure.Object.Scale /= Portrait.SizeOf(figure);
                        figure.Object.Rotation = Turn.Degrees(0, 166, 0);
                        figure.Play(0, Portrait.Motion(clip, clip));
                    },
                    1.1f,
                    new(0, 1.16f)
                ),
            model,
            clip
        );
    }

    static ContentItem Taken(string path, Func<SkiaSharp.SKBitmap> take, params string[] needs) =>
        new(
            path,
            From,
            () =>
            {
                using var picture = take();
                return new BundleWriter().Texture(path, picture.Webp(98)).ToArray();
            }
        )
        {
            IsPicture = true,
            Needs = needs,
        };
}
