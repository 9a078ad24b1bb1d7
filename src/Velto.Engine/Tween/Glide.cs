namespace Velto;

/// <summary>A number that is sent to one goal after the other and allocates nothing on the way: for gauges and counters.</summary>
/// <remarks>Make it once and call <see cref="To"/>; each goal replaces the last. In all else it is a tween of its target.</remarks>
public sealed class Glide : Tween
{
    readonly Func<float> _get;
    readonly Action<float> _set;
    float _from,
        _to;

    public Glide(object target, Func<float> get, Action<float> set, Ease ease = Ease.OutQuad)
        : base(target, 0, ease)
    {
        _get = get;
        _set = set;
        Stop();
    }

    public static Glide OfFill(Image image, Ease ease = Ease.OutQuad) => new(image, () => image.Fill, fill => image.Fill = fill, ease);

    public static Glide OfWidth(SceneObject target, Ease ease = Ease.OutQuad) =>
        new(target, () => target.Size.X, width => target.Size = target.Size with { X = width }, ease);

    public void To(float goal, float seconds, float delay = 0)
    {
        _to = goal;
        Restart(seconds, delay);
    }

    internal override void Begin() => _from = _get();

    internal override void Apply(float progress) => _set(progress == 1 ? _to : _from + (_to - _from) * progress);
}
