namespace Velto;

/// <summary>A bar of the battle that shows a quantity. Its panel tells it the values; how it gets there is its own matter.</summary>
public class GaugeBase : Component
{
    protected const float CHANGE_DURATION = 0.3f;
    const float BLINK_DURATION = 0.1f;
    static readonly Color BLINK_COLOR = Color.Bytes(180, 180, 180);
    protected static readonly Color Red = new(1, 0, 0);

    [Scene(Optional = true)]
    protected Image? _bgGauge;

    [Scene]
    protected Image _mainGauge;

    protected float _mainGaugeWidth;
    protected Color _mainGaugeColor = Color.White;
    protected float _current,
        _total;
    protected bool _isInit;
    protected bool _isDying;
    Gradient? _mainGaugeGradient;

    public event Action? OnValueDownAction;

    /// <summary>Also for a value that stays the same.</summary>
    public event Action? OnValueUpAction;

    public virtual SceneObject? RootRect => Object;
    public Gradient MainGaugeGradient => _mainGaugeGradient = _mainGaugeGradient.Live ?? _mainGauge.Object.GetOrAdd<Gradient>();
    protected Glide MainFill => field ??= Glide.OfFill(_mainGauge, Ease.OutSine);
    Glide MainWidth => field ??= Glide.OfWidth(_mainGauge.Object, Ease.OutSine);

    public void ChangeValue(float goal, float total)
    {
        total = Math.Max(1, total);
        if (!_isInit)
            Init(goal, total);
        var ratio = goal / total;
        var before = _current / _total;
        if (ratio >= before)
        {
            OnValueUpAction?.Invoke();
            OnChangeUpValue(goal, total);
        }
        else if (ratio < before)
        {
            OnValueDownAction?.Invoke();
            OnChangeDownValue(goal, total);
        }
        _current = goal;
        _total = total;
    }

    public virtual void Init(float current, float total)
    {
        _isInit = true;
        _current = current;
        _total = total;
        _mainGaugeWidth = _mainGauge.Object.Size.X;
    }

    public virtual void OnChangeUpValue(float goal, float total) => OnChangeGaugeLength(goal / total);

    public virtual void OnChangeDownValue(float goal, float total) => OnChangeGaugeLength(goal / total);

    public virtual void OnChangeGaugeLength(float ratio) => MainWidth.To(_mainGaugeWidth * ratio, CHANGE_DURATION);

    public virtual void ChangeMainGaugeColor(Color color)
    {
        _mainGaugeColor = color;
        _mainGauge.Color = color;
    }

    public void ChangeBgColor(Color color) => _bgGauge.Live?.Color = color;

    public void SetBlink(bool isBlink)
    {
        if (!isBlink)
        {
            Tween.Stop(_mainGauge);
            _mainGauge.Color = _mainGaugeColor;
        }
        else if (!Tween.Runs(_mainGauge))
            _mainGauge.ColorTo(BLINK_COLOR, BLINK_DURATION, Ease.OutSine).Repeat(back: true);
    }

    protected void FillTo(float ratio) => MainFill.To(ratio, CHANGE_DURATION);

    /// <summary>A gauge of hit points blinks red while its character is nearly down.</summary>
    protected void SetDying(bool isDying)
    {
        if (isDying == _isDying)
            return;
        _isDying = isDying;
        MainGaugeGradient.Enabled = !isDying;
        _mainGauge.Color = isDying ? Red : Color.White;
        if (isDying)
            _mainGauge.ColorTo(InGameDefine.DYING_GAUGE_COLOR, InGameDefine.DYING_GAUGE_BLINK_DURATION).Repeat(back: true);
        else
            Tween.Stop(_mainGauge);
    }
}
