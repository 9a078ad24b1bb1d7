namespace Velto;

/// <summary>A picture of somebody who runs on the spot while the game loads.</summary>
public class LoadingRunner : Component
{
    /// <summary>All poses in a row: the steps, a jump, a fall.</summary>
    public const string PICTURE = "Default/runner";
    public const int STEPS = 8;
    const float Stride = 0.56f;

    Image _image = null!;
    Sprite[] _steps = [];

    protected override void OnWake()
    {
        _image = Object.Get<Image>()!;
        // Before the world is made, somebody drawn runs instead.
        _steps = Packaged.Has(PICTURE)
            ? [.. Enumerable.Range(0, STEPS).Select(Pose)]
            : [Sprite.Named("runner_step"), Sprite.Named("runner_step_other")];
        OnFrame(); // it is drawn before its first frame, and would be a white square
    }

    protected override void OnFrame() => _image.Sprite = _steps[(int)(Clock.Now / Stride * _steps.Length) % _steps.Length];

    public static Sprite Jumping => Packaged.Has(PICTURE) ? Pose(STEPS) : Sprite.Named("runner_jump");
    public static Sprite Fallen => Packaged.Has(PICTURE) ? Pose(STEPS + 1) : Sprite.Named("runner_fall");

    static Sprite Pose(int place)
    {
        var row = Packaged.Load<Texture>(PICTURE)!;
        var side = row.Height;
        return new()
        {
            Texture = row,
            Area = new(place * side, 0, side, side),
            Size = new(side, side),
        };
    }
}
