namespace Velto;

/// <summary>The banner of victory, letter by letter, and who dealt how much damage.</summary>
public class InGameWin : InGameWinBase
{
    const float LETTER_INTERVAL = 0.05f;

    [Scene]
    protected SceneObject _content;

    [Scene(7)]
    protected Image[] _winTexts;

    [Scene]
    protected Label _totalDamageTitle;

    public void Show()
    {
        PlayEffect(_content);
        UnrollRibbon();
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
            ShowTicker(i, damage.BattleUserId, damage.BattleUserName, damage.TotalDamage);
        }
    }

    public override void Hide()
    {
        base.Hide();
        foreach (var letter in _winTexts)
        {
            Tween.Stop(letter);
            letter.Enabled = false;
        }
        _totalDamageTitle.FadeTo(0, FADE_DURATION);
    }
}
