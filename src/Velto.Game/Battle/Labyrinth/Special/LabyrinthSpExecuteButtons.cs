namespace Velto;

/// <summary>The sign to strike together, and the way out of the wait.</summary>
public class LabyrinthSpExecuteButtons : Component
{
    const float MOVE_DURATION = 0.2f,
        SNAP_DURATION = 0.02f;

    [Scene]
    GestureButtonBase _executeButton,
        _cancelButton;

    // Between the strategy's effect and the hits in a row.
    readonly Vector2 _execBtnShowPos = new(-94, -165),
        _cancelBtnShowPos = new(120, -170),
        _execBtnHidePos = new(-780, -165),
        _cancelBtnHidePos = new(780, -170);
    bool _isShow;

    SceneObject Execute => _executeButton.Object;
    SceneObject Cancel => _cancelButton.Object;

    public void Initialize(Action executeAction, Action cancelAction)
    {
        _executeButton.onClickAction += executeAction;
        _cancelButton.onClickAction += cancelAction;
        Execute.Offset = _execBtnHidePos;
        Cancel.Offset = _cancelBtnHidePos;
    }

    public void Show()
    {
        if (_isShow)
            return;
        _isShow = true;
        Tween.Stop(this);
        new Sequence()
            .For(this)
            .At(0, Execute.MoveTo(_execBtnShowPos, SNAP_DURATION, Ease.OutSine))
            .At(0.2f, Execute.ScaleTo(1.3f, 0.04f))
            .At(0.24f, Execute.ScaleTo(1, 0.1f, Ease.OutSine))
            .OnDone(() => Execute.Shake(0.6f, new(5, 5, 0)).Repeat());
        Cancel.MoveTo(_cancelBtnShowPos, MOVE_DURATION, Ease.OutSine).Delay(0.05f).Tag(this);
    }

    public void Hide()
    {
        if (!_isShow)
            return;
        _isShow = false;
        Tween.Stop(Execute);
        Tween.Stop(this);
        Execute.MoveTo(_execBtnHidePos, MOVE_DURATION).Tag(this);
        Cancel.MoveTo(_cancelBtnHidePos, MOVE_DURATION).Tag(this);
    }

    public void OnAddCrossWaitCharacter()
    {
        if (!_isShow)
            return;
        Tween.Finish(this);
        Execute.Scale = Vector3.One;
        Execute.Offset = _execBtnShowPos;
        new Sequence().For(this).Then(Execute.ScaleTo(1.3f, 0.04f)).Then(Execute.ScaleTo(1, 0.1f, Ease.OutSine));
    }
}
