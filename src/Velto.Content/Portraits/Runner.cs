using SkiaSharp;

namespace Velto.Content;

/// <summary>The post on her way, for the loading screen: one step after the other, then a jump and a fall.</summary>
static class Runner
{
    const int CELL = 192;
    const string MODEL = "chara/chara_irvanthe_007_L00_M00",
        RUN = "mot_irvanthe_common_run_loop",
        JUMP = "mot_irvanthe_common_jump",
        FALL = "mot_irvanthe_common_falldown_loop";

    public static ContentItem Item =>
        new(LoadingRunner.PICTURE, ["Portraits"], Print) { IsPicture = true, Needs = [MODEL, RUN, JUMP, FALL] };

    static byte[] Print()
    {
        (string Motion, float Part)[] poses =
        [
            .. Enumerable.Range(0, LoadingRunner.STEPS).Select(static step => (RUN, step / (float)LoadingRunner.STEPS)),
            (JUMP, 0.45f),
            (FALL, 0),
        ];
        using var row = new SKBitmap(CELL * poses.Length, CELL);
        using (var canvas = new SKCanvas(row))
            for (var i = 0; i < poses.Length; i++)
            {
                using var picture = Take(poses[i].Motion, poses[i].Part);
                using var image = SKImage.FromBitmap(picture);
                canvas.DrawImage(
                    image,
                    SKRect.Create(i * CELL, 0, CELL, CELL),
                    new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
                );
            }
        return new BundleWriter().Texture(LoadingRunner.PICTURE, row.Webp(95)).ToArray();
    }

    static SKBitmap Take(string motion, float part) =>
        Studio.Take(
            stage =>
            {
                var figure = Portrait.Read(MODEL).Create<Animator>(stage);
                figure.Object.Scale /= Portrait.SizeOf(figure);
                figure.Object.Rotation = Turn.Degrees(0, 122, 0);
                var clip = Portrait.Motion(motion, motion);
                figure.Play(0, clip);
                figure.Speed = part * clip.Length; // the picture is taken after a second
            },
            2,
            new(0, 0.9f)
        );
}
