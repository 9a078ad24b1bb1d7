namespace Velto;

/// <summary>Announces a wave across the field.</summary>
public class FieldWave : InGameViewModuleBase
{
    const float EffectScale = 700;
    static readonly TextStyle Plain = new()
    {
        Face = TextFace.Black,
        Size = 60,
        Outline = 0.17f,
    };

    // Edged in white, because it blinks to black.
    static readonly TextStyle Alarming = Plain with { Size = 80, OutlineColor = Color.White };

    [Scene]
    Label _mainText,
        _subText;

    [Scene]
    SceneObject _cachedRectTr,
        _band;

    protected override void OnWake() => _mainText.Enabled = _subText.Enabled = false;

    public void WaveCount(int nowWaveNum, int totalWaveNum, EnemyGrade grade)
    {
        switch (grade)
        {
            case EnemyGrade.NORMAL:
                NormalWave(nowWaveNum, totalWaveNum);
                break;
            case EnemyGrade.BOSS:
                BossWave();
                break;
            case EnemyGrade.RARE:
                RareWave(nowWaveNum, totalWaveNum);
                break;
            case EnemyGrade.DANGER:
                DangerWave();
                break;
            case EnemyGrade.EXBOSS:
                ExBossWave();
                break;
        }
    }

    public void NormalWave(int now, int total) => Announce(I18nHelper.Get("INGAME_FIELD_WAVE", now, total), EffectDefine.EF_WAVE_00);

    public void BossWave()
    {
        Announce(I18nHelper.Get("INGAME_FIELD_BOSS_WAVE"), EffectDefine.EF_WAVE_01);
        HudSounds.Play(SEAudioDefine.INGAME_BEAST_23);
        HudSounds.Play(SEAudioDefine.INGAME_BOSS_SP_CUTIN);
    }

    public void RareWave(int now, int total)
    {
        NormalWave(now, total);
        Reveal(_subText, I18nHelper.Get("INGAME_FIELD_RARE_WAVE"));
    }

    public void DangerWave()
    {
        var line = _mainText.Object;
        Prepare(_mainText, I18nHelper.Get("INGAME_FIELD_DANGER_WAVE"), Color.Bytes(235, 63, 17, 0));
        _mainText.Style = Alarming;
        line.Offset = line.Offset with { X = 700 };
        OpenBand();
        new Sequence()
            .For(_mainText)
            .Then(_mainText.FadeTo(1, 0.2f, Ease.OutSine))
            .With(line.MoveXTo(400, 0.2f, Ease.OutSine))
            .Then(_mainText.ColorTo(Color.Black, 0.4f, Ease.InSine).Repeat(3, back: true))
            .With(line.MoveXTo(-400, 1.2f, Ease.Linear))
            .Then(_mainText.FadeTo(0, 0.2f, Ease.InSine))
            .With(line.MoveXTo(-700, 0.2f, Ease.InSine))
            .With(_band.FadeTo(0, 0.2f))
            .OnDone(EndDanger);
    }

    /// <summary>Such an enemy has an entrance of its own.</summary>
    [Spare]
    public void ExBossWave() { }

    /// <summary>Over the covers, because the field is still dark.</summary>
    public void HuntStart()
    {
        var layer = Object.GetAbove<InGameUIFacade>()?.Object.Find("signals") ?? Object;
        Template.For<HuntStartSignal>().Create(layer).Show();
    }

    void Announce(string text, string effectId)
    {
        Reveal(_mainText, text);
        _mainText.Style = Plain;
        OpenBand();
        _cachedRectTr.PlayHudEffect(effectId, EffectScale)?.Object.Position = new(0, 60, 0);
    }

    void Reveal(Label label, string text)
    {
        Prepare(label, "", Color.White);
        Run(TextAnimation.RandomTextAnimation(label, text, 1, () => FadeAway(label)));
    }

    static void Prepare(Label label, string text, Color color)
    {
        Tween.Stop(label);
        label.Object.Offset = label.Object.Offset with { X = 0 };
        label.Text = text;
        label.Color = color;
        label.Enabled = true;
    }

    void FadeAway(Label label)
    {
        label.FadeTo(0, 0.6f, Ease.OutSine).Delay(1).OnDone(() => label.Enabled = false);
        if (label == _mainText)
            _band.FadeTo(0, 0.6f, Ease.OutSine).Delay(1);
    }

    void OpenBand()
    {
        Tween.Stop(_band);
        _band.Alpha = 1;
        _band.Scale = new(1, 0, 1);
        _band.ScaleTo(1, 0.2f, Ease.OutExpo);
    }

    void EndDanger()
    {
        Prepare(_mainText, "", Color.White);
        _mainText.Enabled = false;
        _mainText.Style = Plain;
    }
}
