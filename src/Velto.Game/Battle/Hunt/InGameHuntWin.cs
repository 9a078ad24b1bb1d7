namespace Velto;

/// <summary>The player's placing at the end of a hunt, and everybody's score.</summary>
public class InGameHuntWin : InGameViewModuleBase
{
    const float FADE_DURATION = 0.1f;

    [Scene]
    SceneObject _content,
        _fxContainer;

    [Scene]
    Image _rankImage,
        _ribbon;

    [Scene(VeltoConfig.INGAME_USER_COUNT)]
    Sprite[] _rankTextures;

    [Scene(VeltoConfig.INGAME_USER_COUNT)]
    MvpTicker[] _mvpTickers;

    [Scene]
    Label _totalScoreTitle;

    [Scene]
    Button _touchArea;
    EffectBase? _winEf;

    /// <summary>True until the player taps the end away.</summary>
    public bool IsWaitingQuestResult { get; set; }

    protected override void OnFirstFrame() => Hide();

    public void SetActive(bool isActive) => Object.Active = isActive;

    /// <param name="rank">0 is the first place. Who has none sees only the others' scores.</param>
    public void Show(int rank)
    {
        _winEf = _fxContainer.PlayHudEffect(EffectDefine.EF_WIN_00, scale: 1);
        if (_rankTextures.GetSafeValue(rank) is not { } sprite)
            return;
        _ribbon.Enabled = true;
        _ribbon.Object.Scale = new(0, 1, 1);
        _ribbon.Object.ScaleTo(1, 0.4f, Ease.OutQuart);
        _rankImage.Sprite = sprite;
        _rankImage.Object.Scale = new(3);
        _rankImage.Color = new(0, 0, 0, 0);
        _rankImage.Enabled = true;
        // It is lit: black shows it as drawn, white is its flash.
        new Sequence()
            .For(_rankImage)
            .At(0, _rankImage.ColorTo(Color.Black, 0.1f, Ease.InExpo))
            .At(0, _rankImage.Object.ScaleTo(1, 0.1f, Ease.InExpo))
            .At(0.1f, Land)
            .At(0.2f, _rankImage.ColorTo(Color.White, 0.1f, Ease.OutCubic))
            .At(0.4f, _rankImage.ColorTo(Color.Black, 0.4f, Ease.OutCubic));
    }

    void Land()
    {
        _rankImage.Object.PlayHudEffect(EffectDefine.EF_POPUP_00, scale: 500);
        HudSounds.Play(SEAudioDefine.INGAME_SHINE_10);
    }

    /// <param name="totalScores">The highest first.</param>
    public void ShowMvpDetail(BattleUserScoreInfo[]? totalScores)
    {
        if (totalScores is null or [])
            return;
        _totalScoreTitle.FadeTo(1, FADE_DURATION);
        for (var i = 0; i < _mvpTickers.Length; i++)
        {
            if (totalScores.GetSafeValue(i) is not { } score)
            {
                // No fault: there may be fewer players than lines.
                Log.Info($"[InGameHuntWin] totalScore value is NULL : index = {i}");
                continue;
            }
            _mvpTickers[i].Show(score.BattleUserName, score.BattleScore, delay: i == 0 ? 0 : 1 + 0.15f * i, isMvp: i == 0);
            _mvpTickers[i].UserId = score.BattleUserId;
        }
    }

    public void ShowResultPhrase(string userId, string message) =>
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

    public void Hide()
    {
        _winEf.Live?.Stop();
        _winEf = null;
        Tween.Stop(_rankImage);
        _rankImage.Enabled = _ribbon.Enabled = false;
        foreach (var ticker in _mvpTickers)
            ticker.Hide();
        _totalScoreTitle.FadeTo(0, FADE_DURATION);
        RemoveTouchAreaEvent();
    }
}
