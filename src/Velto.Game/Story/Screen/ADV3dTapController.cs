namespace Velto;

/// <summary>Invites the next tap when the words are complete, or shows that none is needed.</summary>
public class ADV3dTapController : Component
{
    const float TAPPABLE_POS_Y_OFFSET = ADV3dMessageManager.BALLOON_3D_POSY - ADV3dMessageManager.BALLOON_2D_POSY;
    const float TAPPABLE_POS_X = 435,
        TAPPABLE_POS_Y = -835;
    const float BlinkPause = 1,
        BlinkSeconds = 0.6f,
        BlinkAlpha = 0.3f;

    SceneObject? _tappable;
    Image? _autoIconImage;
    Tween? _autoImageSequence;
    bool _enablePlayStepSE;

    public StepState StepStateType { get; set; }

    public void Setup(ADV3dDefine.ADVMode mode, SceneObject parentTF, Image autoIcon)
    {
        var raise = new Vector2(0, mode == ADV3dDefine.ADVMode.ADV2D ? -TAPPABLE_POS_Y_OFFSET : 0);
        _tappable = CommonUIFactory.Instance.CreateTappableIcon(parentTF, Color.White);
        _tappable.Offset = new Vector2(TAPPABLE_POS_X, TAPPABLE_POS_Y) + raise;
        _autoIconImage = autoIcon;
        autoIcon.Object.Active = false;
        autoIcon.Object.Offset += raise;
        HideTapableIcon();
    }

    /// <summary>Begins the blinking anew.</summary>
    public void SetupAutoMode()
    {
        _autoImageSequence?.Stop();
        if (_autoIconImage.Live is not { } icon)
            return;
        icon.Color = Color.White;
        _autoImageSequence = new Sequence().For(icon).Pause(BlinkPause).Then(icon.FadeTo(BlinkAlpha, BlinkSeconds)).Repeat(back: true);
    }

    public void ChangeStepStateType(StepState state)
    {
        StepStateType = state;
        SetActiveTappableIcon(state == StepState.END);
        _enablePlayStepSE |= state == StepState.END;
    }

    public void ShowTapableIcon() => ChangeStepStateType(StepState.END);

    public void HideTapableIcon() => ChangeStepStateType(StepState.READY);

    public void SetActiveTappableIcon(bool isActive) => _tappable.Live?.Active = isActive;

    /// <summary>Only for a tap that was invited.</summary>
    public void PlayMoveStepSE()
    {
        if (_enablePlayStepSE)
            ADV3dAudioManager.Instance.PlayMoveStepSE();
        _enablePlayStepSE = false;
    }

    public void ActiveAutoView(bool isActive)
    {
        if (_autoIconImage.Live is not { } icon || icon.Object.Active == isActive)
            return;
        icon.Object.Active = isActive;
        if (isActive)
            SetupAutoMode();
        else
            _autoImageSequence?.Stop();
    }

    public void SwitchAutoView(bool isAutoMode)
    {
        if (ADV3dCommandManager.Instance.CurrentStepData is not { commandList: [_, ..] commands })
            return;
        var caption = commands
            .OfType<IADV3dShowAndAutoWaitCommand>()
            .FirstOrDefault(static shown => shown.ShowContentType == ShowContentType.CAPTION);
        ActiveAutoView(isAutoMode && caption is not null);
        if (isAutoMode)
            HideTapableIcon();
        else if (caption is { IsShowComplete: true })
            ShowTapableIcon();
    }
}
