namespace Velto;

/// <summary>Gives all graphics below one opacity, whatever each had before.</summary>
[Spare(typeof(SceneObject))]
public class RecursiveAlpha : Component
{
    Graphic[] _graphicList = [];
    float _alpha = 1;

    protected override void OnWake() => Setup();

    /// <summary>Again after something was added.</summary>
    public void Setup() => _graphicList = [.. Object.AllBelow<Graphic>()];

    public float Alpha
    {
        get => _alpha;
        set
        {
            _alpha = value;
            foreach (var graphic in _graphicList)
                graphic.Alpha = value;
        }
    }

    public Tween Fade(float target, float duration) =>
        Tween.Property(this, static r => r.Alpha, static (r, v) => r.Alpha = v, target, duration, Ease.OutQuad, float.Lerp);
}
