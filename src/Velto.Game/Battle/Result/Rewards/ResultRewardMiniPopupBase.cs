namespace Velto;

/// <summary>A small popup over the reward page, closed by a tap anywhere.</summary>
public abstract class ResultRewardMiniPopupBase : Component
{
    [Scene]
    protected PopupMotion _popupMotion;

    /// <summary>Set by <see cref="Setup"/> when it has something to tell.</summary>
    public bool IsEnabled { get; protected set; }

    public abstract void Setup(BattleResultData resultData);

    public virtual async Routine Show(Action? onEndCallback)
    {
        Object.PlayHudEffect(EffectDefine.EF_POPUP_00, scale: 500);
        HudSounds.Play(SEAudioDefine.INGAME_SHINE_10);
        await _popupMotion.ShowRoutine();
        onEndCallback?.Invoke();
    }

    public async Routine Hide(Action? onEndCallback)
    {
        await _popupMotion.HideRoutine();
        onEndCallback?.Invoke();
    }
}
