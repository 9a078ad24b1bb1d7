namespace Velto;

/// <summary>The player's placing at the end of a hunt, and everybody's score.</summary>
public class InGameHuntWin : InGameWinBase
{
    [Scene]
    SceneObject _content,
        _fxContainer;

    [Scene]
    Image _rankImage;

    [Scene(VeltoConfig.INGAME_USER_COUNT)]
    Sprite[] _rankTextures;

    [Scene]
    Label _totalScoreTitle;

    /// <param name="rank">0 is the first place. Who has none sees only the others' scores.</param>
    public void Show(int rank)
    {
        PlayEffect(_fxContainer);
        if (_rankTextures.GetSafeValue(rank) is not { } sprite)
            return;
        UnrollRibbon();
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
            ShowTicker(i, score.BattleUserId, score.BattleUserName, score.BattleScore);
        }
    }

    public override void Hide()
    {
        base.Hide();
        Tween.Stop(_rankImage);
        _rankImage.Enabled = false;
        _totalScoreTitle.FadeTo(0, FADE_DURATION);
    }
}
