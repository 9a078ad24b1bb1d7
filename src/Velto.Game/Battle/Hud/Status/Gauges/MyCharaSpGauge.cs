namespace Velto;

/// <summary>The SP on an own card: a percentage that counts up, then a mark that the special skill is ready.</summary>
public class MyCharaSpGauge : GaugeBase
{
    public enum PercentageType
    {
        PERCENTAGE,
        WAIT,
        EXECUTABLE,
    }

    const float SMALLEST_STEP = 0.01f,
        SECONDS_PER_RATIO = 10,
        READY_EFFECT_SCALE = 30;
    static readonly Color[] GROWING_COLORS = [Color.Parse("#FFD9FF"), Color.Parse("#C850F8")],
        FULL_COLORS = [Color.Parse("#FFF7C0"), Color.Parse("#FFB300")];

    [Scene]
    Label _gaugePercentageText;

    [Scene]
    Image _executableImage,
        _waitImage;

    float _ratio;
    Routine? _queueCheckRoutine;
    float _latestEnquedValue;
    float _nowSpValue;
    bool _isDead,
        _isExecutable;

    public override SceneObject? RootRect => _bgGauge.Live?.Object;
    public Queue<float> RatioQue { get; } = new();
    Glide Counting => field ??= CreateCounting();

    protected override void OnWake() => ChangePercentageType(PercentageType.PERCENTAGE);

    public override void OnChangeGaugeLength(float ratio)
    {
        FillTo(ratio);
        MainGaugeGradient.UpdateGradient(Gradient.DIRECTION.VERTICAL, ratio < 1 ? GROWING_COLORS : FULL_COLORS);
        _nowSpValue = ratio;
        if (ratio == _ratio)
            ShowRatio(ratio);
        if (RatioQue.Count == 0 || Math.Abs(ratio - _latestEnquedValue) >= SMALLEST_STEP)
        {
            RatioQue.Enqueue(ratio);
            _latestEnquedValue = ratio;
        }
        if (_queueCheckRoutine is null or { IsEnded: true } && IsRunning)
            StartQueCheck();
        ShowState();
    }

    public void ChangePercentageType(PercentageType type)
    {
        if (type is < PercentageType.PERCENTAGE or > PercentageType.EXECUTABLE)
            return;
        if (type != PercentageType.PERCENTAGE)
            StopQueCheck();
        _gaugePercentageText.Enabled = type == PercentageType.PERCENTAGE;
        _waitImage.Enabled = type == PercentageType.WAIT;
        _executableImage.Enabled = type == PercentageType.EXECUTABLE;
    }

    public void ChangeIsDead(bool isDead)
    {
        _isDead = isDead;
        var color = isDead ? InGameDefine.DEAD_GAUGE_MULTIPLY_COLOR : Color.White;
        _executableImage.Color = color;
        ChangeMainGaugeColor(color);
        ShowState();
    }

    public void OnChangeSpExecutable(bool isExecutable)
    {
        _isExecutable = isExecutable;
        ShowState();
        if (_executableImage.Enabled)
            _executableImage.Object.PlayHudEffect(EffectDefine.EF_DROP_00, READY_EFFECT_SCALE);
    }

    void ShowState() =>
        ChangePercentageType(
            _isDead || _nowSpValue < 1 ? PercentageType.PERCENTAGE
            : _isExecutable ? PercentageType.EXECUTABLE
            : PercentageType.WAIT
        );

    public void StartQueCheck() => _queueCheckRoutine = Run(QueCheck());

    public void StopQueCheck()
    {
        Counting.Stop();
        _queueCheckRoutine?.Stop();
        _queueCheckRoutine = null;
        RatioQue.Clear();
        ShowRatio(_nowSpValue);
    }

    public void SetupEmpty()
    {
        _gaugePercentageText.Enabled = false;
        _waitImage.Enabled = false;
        _executableImage.Enabled = false;
    }

    async Routine QueCheck()
    {
        while (true)
        {
            // The last of several small steps may have been left out of the queue.
            if (!Counting.IsRunning && (RatioQue.Count > 0 || _ratio != _nowSpValue))
                CountTo(RatioQue.TryDequeue(out var next) ? next : _nowSpValue);
            await Wait.Frame;
        }
    }

    void CountTo(float ratio) => Counting.To(ratio, Math.Min(Math.Abs(ratio - _ratio) * SECONDS_PER_RATIO, CHANGE_DURATION));

    Glide CreateCounting() => new(this, () => _ratio, ShowRatio);

    void ShowRatio(float ratio)
    {
        _ratio = ratio;
        _gaugePercentageText.WritePercentage(ratio);
    }
}
