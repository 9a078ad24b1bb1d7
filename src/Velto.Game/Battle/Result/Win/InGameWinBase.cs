namespace Velto;

/// <summary>What the ends of quests and hunts share: everybody's line on the board, and the tap that ends it.</summary>
public abstract class InGameWinBase : InGameViewModuleBase
{
    protected const float FADE_DURATION = 0.1f;

    [Scene(VeltoConfig.INGAME_USER_COUNT)]
    protected MvpTicker[] _mvpTickers;

    [Scene]
    protected Button _touchArea;

    [Scene]
    protected Image _ribbon;

    EffectBase? _winEf;

    /// <summary>True until the player taps the end away.</summary>
    public bool IsWaitingQuestResult { get; set; }

    protected override void OnFirstFrame() => Hide();

    public void SetActive(bool isActive) => Object.Active = isActive;

    protected void PlayEffect(SceneObject place) => _winEf = place.PlayHudEffect(EffectDefine.EF_WIN_00, scale: 1);

    protected void UnrollRibbon()
    {
        _ribbon.Enabled = true;
        _ribbon.Object.Scale = new(0, 1, 1);
        _ribbon.Object.ScaleTo(1, 0.4f, Ease.OutQuart);
    }

    protected void ShowTicker(int index, string userId, string userName, long value)
    {
        _mvpTickers[index].Show(userName, value, delay: index == 0 ? 0 : 1 + 0.15f * index, isMvp: index == 0);
        _mvpTickers[index].UserId = userId;
    }

    public virtual void ShowResultPhrase(string userId, string message) =>
        Array.Find(_mvpTickers, ticker => ticker.UserId == userId)?.ShowChatPhrase(message);

    public void AddTouchAreaEvent()
    {
        _touchArea.Clicked += OnTouch;
        _touchArea.Object.Touchable = true;
    }

    public void RemoveTouchAreaEvent()
    {
        _touchArea.Clicked -= OnTouch;
        IsWaitingQuestResult = true;
        _touchArea.Object.Touchable = false;
    }

    /// <summary>A tap that something in front of this page has taken.</summary>
    public void PassTap()
    {
        if (_touchArea.Object.Touchable)
            OnTouch();
    }

    void OnTouch() => IsWaitingQuestResult = false;

    public virtual void Hide()
    {
        _winEf.Live?.Stop();
        _winEf = null;
        _ribbon.Enabled = false;
        foreach (var ticker in _mvpTickers)
            ticker.Hide();
        RemoveTouchAreaEvent();
    }
}
