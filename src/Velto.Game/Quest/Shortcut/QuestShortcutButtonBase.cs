namespace Velto;

/// <summary>What the large and the small buttons of the shortcut share: a balloon while they are open, and a reason while they are not.</summary>
public abstract class QuestShortcutButtonBase : VeltoButtonBase
{
    const float PRESS_RATIO = 0.4f;

    [Scene]
    protected QuestShortcutBalloon _balloon;

    [Scene]
    protected Label _releaseConditionText;

    protected QuestShortcutType _type;
    protected bool _isEnable;
    protected int _unlockChapter = -1;
    protected string? _balloonMessage;

    /// <summary>Without data it is locked.</summary>
    public virtual void Setup(IQuestTopButtonData? data)
    {
        _isEnable = data?.IsEnable ?? false;
        _unlockChapter = data?.UnlockChapter ?? -1;
        _balloonMessage = data?.Message;
    }

    protected override void OnWake()
    {
        base.OnWake();
        ScaleRatio = PRESS_RATIO;
        DisableColor = Color.White; // they have a locked look of their own
    }

    protected override void OnEnabled()
    {
        _releaseConditionText.Object.Active = !_isEnable && _unlockChapter > 0;
        _releaseConditionText.Text = I18nHelper.Get("QUESTSHORTCUT_LOCK_TARGET_CHAPTER", _unlockChapter);
        if (_isEnable && !string.IsNullOrEmpty(_balloonMessage))
            _balloon.Show(_balloonMessage);
        else
            _balloon.Hide();
        if (_isEnable)
            EnableTap();
        else
            DisableTap();
    }

    protected override void OnDisabled()
    {
        _balloon.Hide();
        _releaseConditionText.Object.Active = false;
    }
}
