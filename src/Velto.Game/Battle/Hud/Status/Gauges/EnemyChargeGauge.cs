namespace Velto;

/// <summary>Counts down to the skill that an enemy has announced: it fills, then blinks, brightly when the player is aimed at.</summary>
public class EnemyChargeGauge : GaugeBase
{
    const float TARGETED_BLINK_DURATION = 0.08f,
        NOT_TARGETED_BLINK_DURATION = 0.12f;
    protected const float SMALL_SCALE = 0.7f;
    static readonly Color[] GAUGE_BLINK_COLOR_TARGETED = [Color.Bytes(255, 105, 108), Color.Bytes(255, 195, 216)],
        GAUGE_BLINK_COLOR_NOT_TARGETED = [Color.Bytes(109, 23, 25), Color.Bytes(9, 5, 7)];

    [Scene(Optional = true)]
    Gradient? _chargeGaugeGradient;

    Color[] _tweenColors = [Color.Bytes(255, 52, 80), Color.Bytes(255, 52, 80)];
    Tween? _gaugeGradientSeqSelfTarget,
        _gaugeGradientSeqNotTarget;
    Glide? _gaugeAppearSeq;
    protected Tween? _chargeGaugeTween;

    public static Color[] GaugeColorTargeted => [Color.Bytes(254, 37, 41), Color.Bytes(254, 75, 138)];
    public static Color[] GaugeColorNotTargeted => [Color.Bytes(152, 22, 25), Color.Bytes(152, 45, 83)];

    public SceneObject CachedRectTransform => Object;
    protected SceneObject _rootCanvasGroup => Object;
    protected float _maxGaugeWidth => Object.Size.X;

    /// <summary>Paused until the gauge is full.</summary>
    public Tween GaugeGradientSeqSelfTarget =>
        _gaugeGradientSeqSelfTarget ??= CreateBlink(GaugeColorTargeted, GAUGE_BLINK_COLOR_TARGETED, TARGETED_BLINK_DURATION);

    public Tween GaugeGradientSeqNotTarget =>
        _gaugeGradientSeqNotTarget ??= CreateBlink(GaugeColorNotTargeted, GAUGE_BLINK_COLOR_NOT_TARGETED, NOT_TARGETED_BLINK_DURATION);

    public Glide GaugeAppearSeq => _gaugeAppearSeq ??= new(this, static () => 0, ShowAppearing);

    protected override void OnWake() => ResetGauge();

    public override void OnChangeGaugeLength(float ratio) => FillTo(ratio);

    public virtual void StartGauge(float duration, bool isTargetSelf)
    {
        Begin(isTargetSelf);
        Appear();
        _chargeGaugeTween = _mainGauge.FillTo(1, duration, Ease.OutSine).OnDone(() => Blink(isTargetSelf));
    }

    public virtual void ResetGauge()
    {
        Halt();
        _mainGauge.Fill = 0;
        _rootCanvasGroup.Alpha = 0;
    }

    public void SetTarget(bool self)
    {
        _tweenColors = self ? GaugeColorTargeted : GaugeColorNotTargeted;
        ShowColors(_tweenColors);
    }

    public void KillAllSequence()
    {
        _gaugeGradientSeqSelfTarget?.Stop();
        _gaugeGradientSeqNotTarget?.Stop();
        _gaugeAppearSeq?.Stop();
        _gaugeGradientSeqSelfTarget = null;
        _gaugeGradientSeqNotTarget = null;
        _gaugeAppearSeq = null;
    }

    protected void Begin(bool isTargetSelf)
    {
        Halt();
        SetTarget(isTargetSelf);
    }

    /// <summary>Nothing of the last wind-up may run on, or the next would begin full, or an ended one appear.</summary>
    protected void Halt()
    {
        _chargeGaugeTween?.Stop();
        _gaugeAppearSeq?.Stop();
        Pause(_gaugeGradientSeqSelfTarget, GaugeColorNotTargeted);
        Pause(_gaugeGradientSeqNotTarget, GaugeColorTargeted);
    }

    protected void Appear() => GaugeAppearSeq.To(1, CHANGE_DURATION);

    protected void Blink(bool isTargetSelf) => (isTargetSelf ? GaugeGradientSeqSelfTarget : GaugeGradientSeqNotTarget).IsPaused = false;

    void Pause(Tween? blink, Color[] colors)
    {
        if (blink is not { IsPaused: false })
            return;
        blink.IsPaused = true;
        ShowColors(colors);
    }

    Tween CreateBlink(Color[] from, Color[] to, float seconds)
    {
        var blink = new Sequence().For(this).Then(Tween.Value(0, 1, seconds, Mix)).Repeat(back: true);
        blink.IsPaused = true;
        return blink;

        void Mix(float part)
        {
            for (var i = 0; i < _tweenColors.Length; i++)
                _tweenColors[i] = Color.Mix(from[i], to[i], part);
            ShowColors(_tweenColors);
        }
    }

    void ShowAppearing(float part)
    {
        _rootCanvasGroup.Alpha = part;
        Object.Scale = new(float.Lerp(SMALL_SCALE, 1, part));
    }

    void ShowColors(Color[] colors) => _chargeGaugeGradient.Live?.UpdateGradient(Gradient.DIRECTION.VERTICAL, colors);
}
