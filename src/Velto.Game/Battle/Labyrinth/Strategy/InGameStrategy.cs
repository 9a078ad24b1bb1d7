namespace Velto;

/// <summary>The round button that shows the party's strategy. Pressed, it fans the three out to choose from.</summary>
public class InGameStrategy : InGameViewModuleBase, IPress, IClick
{
    const float SHOW_POSITION_Y = -561.1f,
        HIDE_POSITION_Y = -1200,
        SLIDE_DURATION = 0.2f,
        PRESS_DURATION = 0.1f,
        PRESSED_SCALE = 0.85f,
        ICON_STEP = 0.05f;
    static readonly Color RING_BASE_COLOR = Color.Bytes(34, 34, 34);
    static readonly Vector3 FOLDED = new(0, 0.5f, 0);

    [Scene(3)]
    InGameStrategyIcon[] _icons;

    [Scene]
    Image _currentImage,
        _timerImage;

    [Scene]
    Label _currentStrategyLabel;

    [Scene]
    HitArea _tapGuard;

    [Scene]
    InGameStrategyFlickDetector _flickDetector;

    [Scene]
    SceneObject _rootRectTr,
        _expandObjectRootRectTr,
        _topLabelRectTr,
        _bottomLabelRectTr;

    [Scene]
    InGameStrategyStatusChangeUI _statusChangeUI;

    [Scene]
    ChangeGradientColor _gradient;

    readonly LabyrinthStrategyTweenInfo _tweenInfo = new();
    float _openTopLabelPosY = 310,
        _openBottomLabelPosY = -226,
        _closeTopLabelPosY = 108,
        _closeBottomLabelPosY = -114;
    BattleAiType _currentAiType = BattleAiType.NONE;
    bool _isVisibleStrategy;
    bool _isChangeable = true;
    bool _isShowing;
    Tween? _closing;

    public event Action<BattleAiType>? OnChangeAiTypeAction;

    SceneObject Selector => _flickDetector.Object;

    protected override void OnWake() => OnChangeCoolDownTime(0);

    public void Initialize(Action<BattleAiType> onChangeAiTypeAction)
    {
        OnChangeAiTypeAction += onChangeAiTypeAction;
        var flicks = new Dictionary<Vector2, Action>();
        foreach (var icon in _icons)
            flicks[Vector2.Normalize(icon.ShowAncoredPos)] = () => OnFlickedTo(icon.Type);
        _flickDetector.RegisterAction(flicks);
    }

    public void AiTypeChanged(BattleAiTypeInfo? aiTypeInfo)
    {
        if (aiTypeInfo is null or { aiType: BattleAiType.NONE } || aiTypeInfo.aiType == _currentAiType)
            return;
        var isInit = _currentAiType == BattleAiType.NONE;
        _currentAiType = aiTypeInfo.aiType;
        UpdateCurrentType(isInit, aiTypeInfo);
    }

    public void OnChangeCoolDownTime(float coolDownTime)
    {
        _timerImage.Fill = coolDownTime / (float)VeltoConfig.INGAME_LABYRINTH_STRATEGY_COOLDOWN_TIME;
        _isChangeable = coolDownTime <= 0;
    }

    public void Show()
    {
        if (_isShowing)
            return;
        _isShowing = true;
        Tween.Finish(_rootRectTr);
        _rootRectTr.MoveYTo(SHOW_POSITION_Y, SLIDE_DURATION, Ease.OutSine);
        _statusChangeUI.Show();
    }

    public void Hide()
    {
        if (!_isShowing)
            return;
        _isShowing = false;
        Tween.Finish(_rootRectTr);
        CloseStrategySelectView();
        _rootRectTr.MoveYTo(HIDE_POSITION_Y, SLIDE_DURATION, Ease.InSine);
        _statusChangeUI.Hide();
    }

    public void OnStrategySelected(BattleAiType type)
    {
        OnChangeAiTypeAction?.Invoke(type);
        (InGameView.World.GetMyUser() as InGameLabyrinthUser)?.OnChangeAiType(type);
        CloseStrategySelectView();
    }

    public void OnPointerDown(PointerEvent e)
    {
        if (_isChangeable)
            OpenStrategySelectView();
    }

    public void OnPointerUp(PointerEvent e)
    {
        var hit = e.Hits is [var topmost, ..] ? topmost : null;
        if (!_isChangeable || !_isVisibleStrategy || hit == Selector)
            return;
        if (Array.Find(_icons, icon => icon.TouchAreaObject == hit) is { } chosen)
            OnStrategySelected(chosen.Type);
        else
            CloseStrategySelectView();
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (_isChangeable && Array.TrueForAll(_icons, static icon => icon.IsEnableCompleted))
            CloseStrategySelectView();
    }

    void OnFlickedTo(BattleAiType type)
    {
        if (_isChangeable)
            OnStrategySelected(type);
    }

    void OpenStrategySelectView()
    {
        if (_isVisibleStrategy)
            return;
        HudSounds.Play(SEAudioDefine.INGAME_LABYRINTH_STRATEGY_OPEN);
        SetOpen(true);
        Tween.Finish(_expandObjectRootRectTr);
        _expandObjectRootRectTr.ScaleTo(1, PRESS_DURATION);
        foreach (var (i, icon) in _icons.Index())
            icon.Show((i + 1) * ICON_STEP);
    }

    void CloseStrategySelectView()
    {
        if (!_isVisibleStrategy)
            return;
        var last = _icons.Length - 1;
        foreach (var (i, icon) in _icons.Index())
            icon.Hide((last - i) * ICON_STEP);
        Tween.Finish(_expandObjectRootRectTr);
        _expandObjectRootRectTr.ScaleTo(FOLDED, 0.15f).Delay(0.2f);
        if (_closing is not { IsRunning: true })
            _closing = new Sequence().For(this).At(last * PRESS_DURATION, () => SetOpen(false));
    }

    void SetOpen(bool isOpen)
    {
        InGameTweenUtility.KillAllTweens(true, Selector, _topLabelRectTr, _bottomLabelRectTr);
        Selector.ScaleTo(isOpen ? PRESSED_SCALE : 1, PRESS_DURATION, Ease.InCubic);
        _topLabelRectTr.MoveYTo(isOpen ? _openTopLabelPosY : _closeTopLabelPosY, PRESS_DURATION);
        _bottomLabelRectTr.MoveYTo(isOpen ? _openBottomLabelPosY : _closeBottomLabelPosY, PRESS_DURATION);
        _isVisibleStrategy = isOpen;
        _tapGuard.Object.Active = isOpen;
        InGameGestureManager.Instance.SetActiveGesture(!isOpen);
    }

    void UpdateCurrentType(bool isInit, BattleAiTypeInfo aiTypeInfo)
    {
        var look = StrategyLook.Of(aiTypeInfo.aiType);
        _currentStrategyLabel.Color = look?.Color ?? Color.White;
        if (look is not null)
        {
            _currentImage.Sprite = look.Sprite;
            _currentStrategyLabel.Text = I18nHelper.Get(look.NameKey);
            ApplyRingColor(isInit, look.Color);
        }
        _statusChangeUI.OnStrategyChanged(aiTypeInfo);
        OnChangeAiTypeAction?.Invoke(_currentAiType);
    }

    void ApplyRingColor(bool isInit, Color color)
    {
        if (isInit)
        {
            _gradient.SetColor(RING_BASE_COLOR, color);
            return;
        }
        HudSounds.Play(SEAudioDefine.INGAME_LABYRINTH_STRATEGY_CHANGE);
        _gradient.TweenColor(RING_BASE_COLOR, color, _tweenInfo.ringColorDuration, ease: _tweenInfo.ringColorEase);
    }
}
