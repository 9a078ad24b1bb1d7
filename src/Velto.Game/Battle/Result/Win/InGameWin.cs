namespace Velto;

/// <summary>The banner of victory, letter by letter, and who dealt how much damage.</summary>
public class InGameWin : InGameViewModuleBase
{
    const float LETTER_INTERVAL = 0.05f,
        FADE_DURATION = 0.1f;

    [Scene]
    protected SceneObject _content;

    [Scene(7)]
    protected Image[] _winTexts;

    [Scene(4)]
    protected MvpTicker[] _mvpTickers;

    [Scene]
    protected Label _totalDamageTitle;

    [Scene]
    protected Button _touchArea;

    [Scene]
    Image _ribbon;
    EffectBase? _winEf;

    /// <summary>True until the player taps the win away.</summary>
    public bool IsWaitingQuestResult { get; set; }

    protected override void OnFirstFrame() => Hide();

    public void SetActive(bool isActive) => Object.Active = isActive;

    public void Show()
    {
        _winEf = _content.PlayHudEffect(EffectDefine.EF_WIN_00, scale: 1);
        _ribbon.Enabled = true;
        _ribbon.Object.Scale = new(0, 1, 1);
        _ribbon.Object.ScaleTo(1, 0.4f, Ease.OutQuart);
        for (var i = 0; i < _winTexts.Length; i++)
            Stamp(_winTexts[i], i);
    }

    // The letters are lit: black shows them as drawn, white is their flash.
    static void Stamp(Image letter, int index)
    {
        var start = LETTER_INTERVAL * index;
        letter.Object.Scale = new(2);
        letter.Color = new(0, 0, 0, 0);
        new Sequence()
            .For(letter)
            .At(start, () => letter.Enabled = true)
            .At(start, letter.ColorTo(Color.Black, 0.1f, Ease.InExpo))
            .At(start + 0.1f, letter.Object.ScaleTo(1, 0.1f, Ease.InExpo))
            .At(start + 0.2f, Land)
            .At(start + 0.3f, letter.ColorTo(Color.White, 0.1f, Ease.OutCubic))
            .At(start + 0.5f, letter.ColorTo(Color.Black, 0.4f, Ease.OutCubic));

        void Land()
        {
            letter.Object.PlayHudEffect(EffectDefine.EF_POPUP_00, scale: 500);
            if (index == 0)
                HudSounds.Play(SEAudioDefine.INGAME_SHINE_10);
        }
    }

    /// <param name="totalDamages">The highest first.</param>
    public virtual void ShowMvpDetail(BattleUserTotalDamage[]? totalDamages)
    {
        if (totalDamages is null or [])
            return;
        _totalDamageTitle.FadeTo(1, FADE_DURATION);
        for (var i = 0; i < _mvpTickers.Length; i++)
        {
            if (totalDamages.ElementAtOrDefault(i) is not { } damage)
            {
                // No fault: there may be fewer players than lines.
                Log.Info($"[InGameWin] totalDamage value is NULL : index = {i}");
                continue;
            }
            _mvpTickers[i].Show(damage.BattleUserName, damage.TotalDamage, delay: i == 0 ? 0 : 1 + 0.15f * i, isMvp: i == 0);
            _mvpTickers[i].UserId = damage.BattleUserId;
        }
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

    void OnTouch() => IsWaitingQuestResult = false;

    public virtual void Hide()
    {
        _winEf.Live?.Stop();
        _winEf = null;
        _ribbon.Enabled = false;
        foreach (var letter in _winTexts)
        {
            Tween.Stop(letter);
            letter.Enabled = false;
        }
        foreach (var ticker in _mvpTickers)
            ticker.Hide();
        _totalDamageTitle.FadeTo(0, FADE_DURATION);
        RemoveTouchAreaEvent();
    }
}
