using R3;

namespace Velto;

/// <summary>The game's button: press, click and long press with sound, a shrink, a flash and a grey look when it can't be used.</summary>
/// <remarks>All looks are a colour laid over the colours that its graphics had when it woke, and a scale relative to the one it had then.</remarks>
public class VeltoButtonBase : CommonUIBase, IPress, IHover
{
    public enum SeType
    {
        OK,
        DECISION,
        CANCEL,
        NONE,
        SELECT,
    }

    static readonly Color Flash = new(1, 1, 1, 0.7f);

    public Action? OnClickHandler,
        OnPointerDownHandler,
        OnPointerUpHandler,
        OnPointerEnterHandler,
        OnPointerExitHandler,
        OnLongClickHandler;
    public float ScaleRatio = 1;

    protected List<Graphic> _animationTargetList = [];
    SeType _seType = SeType.SELECT;
    Button? _button;
    ObservableLongPointerDownTrigger? _longTapTrigger;
    IDisposable? _longTapDisposable;
    bool _isLongTap,
        _isDisableView;
    VeltoButtonBaseAnimationTargetInfo[] _animationTargetInfoList = [];
    Color _disableColor = new(0.46f, 0.46f, 0.46f),
        _pointerDownColor = new(0.75f, 0.75f, 0.75f),
        _enableColor = Color.White;
    Color _longtapFlashColor = new(0.6f, 0.6f, 0.6f, 0),
        _buttonColor = Color.White;
    Tween? _tapColorTweenSequence,
        _tapScaleTweenSequence;
    Vector3 _originalScale = Vector3.One;

    public Button Button => _button.Live ?? (_button = Object.GetOrAdd<Button>());
    public ObservableLongPointerDownTrigger LongTapTrigger =>
        _longTapTrigger.Live ?? (_longTapTrigger = Object.GetOrAdd<ObservableLongPointerDownTrigger>());

    /// <summary>What receives the touches.</summary>
    public Graphic? TapArea => Object.Get<Graphic>();

    public void SetSeType(SeType type) => _seType = type;

    /// <summary>Looks disabled but still reports clicks.</summary>
    public bool DisableView
    {
        get => _isDisableView;
        set
        {
            _isDisableView = value;
            RestoreButton(0);
        }
    }
    public Color DisableColor
    {
        get => _disableColor;
        set
        {
            _disableColor = value;
            RestoreButton(0);
        }
    }
    public Color EnableColor
    {
        get => _enableColor;
        set
        {
            _enableColor = value;
            RestoreButton(0);
        }
    }
    public Color PointerDownColor
    {
        get => _pointerDownColor;
        set => _pointerDownColor = value;
    }
    public Color LongtapFlashColor
    {
        get => _longtapFlashColor;
        set => _longtapFlashColor = value;
    }
    public Vector3 OriginalScale
    {
        get => _originalScale;
        set
        {
            _originalScale = value;
            RestoreButton(0);
        }
    }

    public Color ButtonColor
    {
        get => _buttonColor;
        set
        {
            _buttonColor = value;
            ApplyColor();
        }
    }

    protected void ApplyColor()
    {
        foreach (var info in _animationTargetInfoList)
            info.Show(ColorOf(info, _buttonColor));
    }

    /// <summary>How a graphic looks under the present colour of the button.</summary>
    protected virtual Color ColorOf(VeltoButtonBaseAnimationTargetInfo info, Color multiplier) => info.DefaultColor * multiplier;

    protected override void OnWake()
    {
        _originalScale = Object.Scale;
        RegisterDefaultColors();
        Button.Clicked -= OnClick;
        Button.Clicked += OnClick;
        _longTapDisposable?.Dispose();
        _longTapDisposable = LongTapTrigger.OnLongPointerDownAsObservable().Subscribe(_ => OnLongClick()).EndWith(this);
        ApplyColor();
    }

    // ---- colours

    /// <summary>After a screen has recoloured the button: what it shows now is its normal look.</summary>
    public void RegisterDefaultColors()
    {
        _animationTargetList.RemoveAll(static target => target == null);
        if (_animationTargetList.Count == 0)
            _animationTargetList.AddRange(Object.AllBelow<Graphic>());
        _animationTargetInfoList = [.. _animationTargetList.Union(Object.AllBelow<Label>()).Select(InfoOf)];
    }

    // A row of a list is filled anew while it is still dark from a touch, or grey: what the button has coloured itself isn't the normal look.
    VeltoButtonBaseAnimationTargetInfo InfoOf(Graphic target) =>
        Array.Find(_animationTargetInfoList, info => info.Target == target) is { IsRecoloured: false } known ? known
        : target is Label text ? new VeltoButtonBaseAnimationTargetTextInfo(text, text.Color)
        : new VeltoButtonBaseAnimationTargetInfo(target, target.Color);

    /// <summary>After children were added or exchanged: every graphic of the button takes part in its looks.</summary>
    public void ResetDefaultColors()
    {
        _animationTargetList = [];
        RegisterDefaultColors();
    }

    public void SetDefaultColor(Graphic target, Color color)
    {
        foreach (var info in _animationTargetInfoList)
            if (ReferenceEquals(info.Target, target))
                info.DefaultColor = color;
    }

    // ---- the pointer

    public void OnPointerDown(PointerEvent e)
    {
        var block = ClickBlockManager.Ready.PointerDownBlock;
        if (!Button.Enabled || block.IsOn || (OnClickHandler ?? OnPointerDownHandler) is null)
            return;
        _isLongTap = false;
        block.BlockSameFrame();
        if (_isDisableView)
        {
            _DisableTap();
            return;
        }
        OnPointerDownHandler?.Invoke();
        _OnPointerDown(e);
    }

    public void OnPointerUp(PointerEvent e)
    {
        var block = ClickBlockManager.Ready.PointerUpBlock;
        if (!Button.Enabled || block.IsOn || (OnClickHandler ?? OnPointerUpHandler) is null || !Button.Interactable)
            return;
        block.BlockSameFrame();
        OnPointerUpHandler?.Invoke();
        _OnPointerUp(e);
    }

    public void OnPointerEnter(PointerEvent e) => OnPointerEnterHandler?.Invoke();

    public void OnPointerExit(PointerEvent e) => OnPointerExitHandler?.Invoke();

    /// <summary>As a tap would, with its sound.</summary>
    public void OnClick()
    {
        var block = ClickBlockManager.Ready.ClickBlock;
        if (!Button.Enabled || block.IsOn || OnClickHandler is null || _isLongTap)
            return;
        block.BlockSameFrame();
        PlaySE();
        _OnClick();
        OnClickHandler?.Invoke();
    }

    void OnLongClick()
    {
        var block = ClickBlockManager.Ready.LongClickBlock;
        if (!Button.Enabled || OnLongClickHandler is null || block.IsOn)
            return;
        block.BlockSameFrame();
        _isLongTap = true;
        OnLongClickHandler?.Invoke();
        PlaySE();
        _OnLongClick();
    }

    // ---- looks

    protected virtual void _OnPointerDown(PointerEvent e)
    {
        KillTween();
        _tapScaleTweenSequence = AddScaleTween(new(), 0.95f, 0.05f);
        var color = new Sequence();
        _tapColorTweenSequence = color;
        if (OnLongClickHandler is null)
        {
            AddColorTween(color, _pointerDownColor, 0.05f);
            return;
        }
        AddColorTween(color, _pointerDownColor, 0.01f);
        AddColorTween(color, _pointerDownColor, 0.3f);
        AddColorTween(color, _enableColor, 0.55f);
        for (var i = 0; i < 5; i++)
        {
            AddColorTween(color, _longtapFlashColor, 0.05f);
            AddColorTween(color, _enableColor, 0.05f);
        }
    }

    protected virtual void _OnPointerUp(PointerEvent e) => RestoreButton(0.5f);

    protected virtual void _OnLongClick() => RestoreButton(0);

    protected virtual void _OnClick()
    {
        KillTween();
        _tapColorTweenSequence = AddColorTween(AddColorTween(new(), Flash, 0.01f), _isDisableView ? _disableColor : _enableColor, 0.35f);
        _tapScaleTweenSequence = AddScaleTween(AddScaleTween(new(), 1.15f, 0.01f), 1, 0.35f);
    }

    protected Sequence AddColorTween(Sequence sequence, Color color, float duration) =>
        sequence.Then(
            Tween.Property(this, static b => b.ButtonColor, static (b, v) => b.ButtonColor = v, color, duration, Ease.OutQuad, Color.Mix)
        );

    protected virtual Sequence AddScaleTween(Sequence seq, float scale, float duration, Ease ease = Ease.OutQuad) =>
        seq.Then(Object.ScaleTo(_originalScale * ((scale - 1) * ScaleRatio + 1), duration, ease));

    protected void KillTween()
    {
        _tapColorTweenSequence?.Stop();
        _tapScaleTweenSequence?.Stop();
    }

    protected void PlaySE()
    {
        var sound = _seType switch
        {
            SeType.OK => SEAudioDefine.TAP_OK_SE,
            SeType.DECISION => SEAudioDefine.TAP_DECISION_SE,
            SeType.CANCEL => SEAudioDefine.TAP_CACNEL_SE,
            SeType.SELECT => SEAudioDefine.TAP_SELECT_SE,
            _ => null,
        };
        if (sound is not null)
            VeltoAudioManager.Instance.Live?.PlaySE(sound, false);
    }

    protected bool LooksDisabled => !Button.Enabled || _isDisableView;

    protected virtual void RestoreButton(float duration)
    {
        KillTween();
        if (duration == 0)
            Object.Scale = _originalScale;
        else
            _tapScaleTweenSequence = AddScaleTween(new(), 1, duration);
        if (LooksDisabled)
            ButtonColor = _disableColor;
        else if (duration == 0)
            ButtonColor = _enableColor;
        else
            _tapColorTweenSequence = AddColorTween(new(), _enableColor, duration);
    }

    // ---- on and off

    public virtual void EnableTap()
    {
        Button.Interactable = Button.Enabled = true;
        if (_isDisableView)
            _DisableTap();
        else
            _EnableTap();
    }

    public virtual void DisableTap()
    {
        Button.Interactable = Button.Enabled = false;
        _DisableTap();
    }

    protected virtual void _EnableTap() => RestoreButton(0);

    protected virtual void _DisableTap() => RestoreButton(0);
}
