namespace Velto;

/// <summary>The player's rate before and after a hunt.</summary>
public class ResultHuntRate : Component
{
    const float DURATION = 0.6f,
        GAIN_X = 111;
    static readonly Vector2 NO_ARROW = new(0, 33),
        FULL_ARROW = new(169, 33);
    static readonly Color GAIN = Color.Bytes(255, 192, 0),
        LOSS = Color.Bytes(89, 192, 197);

    [Scene]
    Label _beforeRateText,
        _afterRateText,
        _gainRateText;

    [Scene]
    Image _arrow;
    int _beforeRate,
        _afterRate;

    public void Setup(BattleHuntRate data)
    {
        _beforeRate = data.BeforeRate;
        _afterRate = data.AfterRate;
        _beforeRateText.Text = $"{_beforeRate:N0}";
        ShowAfterRate(_beforeRate);
        _gainRateText.Text = data.GainRate > 0 ? $"+{data.GainRate:N0}" : $"{data.GainRate:N0}";
        _gainRateText.Color = (data.GainRate >= 0 ? GAIN : LOSS) with { A = 0 };
        _gainRateText.Object.SetAnchoredPosX(0);
        _arrow.Object.Size = NO_ARROW;
    }

    public Tween Show(Action onComplete) =>
        new Sequence()
            .For(this)
            .At(0, _arrow.Object.SizeTo(FULL_ARROW, DURATION))
            .At(0.1f, _gainRateText.FadeTo(1, DURATION))
            .At(0.1f, _gainRateText.Object.MoveXTo(GAIN_X, DURATION))
            .At(0.5f, static () => HudSounds.Play(SEAudioDefine.INGAME_HUNT_RESULT_COUNTUP))
            .At(0.5f, Tween.Count(_beforeRate, _afterRate, DURATION, ShowAfterRate))
            .OnDone(onComplete);

    void ShowAfterRate(int rate) => _afterRateText.Text = $"{rate:N0}";
}
