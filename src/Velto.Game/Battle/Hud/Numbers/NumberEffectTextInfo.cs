namespace Velto;

/// <summary>Where the numbers between two sides appear, and how each kind of them moves.</summary>
public class NumberEffectTextInfo
{
    public float distance;
    public Vector2 addOffset;

    // Each slams in, stands still to be read, and only then rises and fades.
    public DamageStateMovementInfo criticalInfo = Slam(2),
        weakDamageInfo = Slam(1.9f),
        normalDamageInfo = Slam(1.6f),
        resistDamageInfo = Slam(1.25f),
        recoverInfo = Rise(),
        burnDamageInfo = Rise();

    /// <summary>Of the number that was set up last, like the rest.</summary>
    public Vector2 PlaceOffsetPos { get; private set; }
    public Vector3 InitScale => new(Movement.initScale);
    public Ease MoveEase => Movement.moveEase;
    public Vector2 RelativeMovePos => Movement.relativeMovePos;
    public float Duration => Movement.duration;
    public float ScaleDuration => Movement.scaleDuration;
    public Ease ScaleEase => Movement.scaleEase;

    DamageStateMovementInfo Movement { get; set; } = new();

    public void Setup(SkillEffectTargetData data, Vector2 direction)
    {
        Movement = data.state switch
        {
            DamageState.NORMAL_DAMAGE => normalDamageInfo,
            DamageState.CRITICAL => criticalInfo,
            DamageState.WEAK => weakDamageInfo,
            DamageState.RESIST_DAMAGE => resistDamageInfo,
            DamageState.RECOVER => recoverInfo,
            DamageState.BURN => burnDamageInfo,
            _ => Movement,
        };
        PlaceOffsetPos = distance * direction + addOffset;
    }

    static DamageStateMovementInfo Slam(float scale) =>
        new()
        {
            initScale = scale,
            scaleDuration = 0.2f,
            scaleEase = Ease.OutBack,
            relativeMovePos = new(0, 56),
            moveEase = Ease.InQuint,
            duration = 0.9f,
        };

    static DamageStateMovementInfo Rise() =>
        new()
        {
            relativeMovePos = new(0, 90),
            moveEase = Ease.InCubic,
            duration = 1,
        };
}
