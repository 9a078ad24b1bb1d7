namespace Velto;

/// <summary>Small stars that light up here and there in the object's rectangle.</summary>
public class Sparkles : Component
{
    public int Count { get; set; } = 24;

    // Multiples of these spread evenly and never look like a pattern.
    protected override void OnWake()
    {
        for (var i = 1; i <= Count; i++)
        {
            var x = i * 0.7549f % 1;
            var y = i * 0.5698f % 1;
            var size = i * 0.3819f % 1;
            var time = i * 0.6180f % 1;
            var star = new SceneObject("star", Object)
            {
                Offset = new Vector2(x - 0.5f, y - 0.5f) * Object.Size,
                Size = new(10 + 22 * size),
                Alpha = 0,
            };
            var image = star.Add<Image>();
            image.Sprite = Sprite.Named("spark");
            image.Hittable = false;
            star.FadeTo(0.4f + 0.6f * size, 0.8f + time, Ease.InOutSine).Repeat(back: true).Delay(time * 3);
        }
    }
}
