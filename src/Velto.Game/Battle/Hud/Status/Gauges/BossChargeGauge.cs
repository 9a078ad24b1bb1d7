namespace Velto;

/// <summary>A boss's wind-up: wide, even, and ablaze before a special skill.</summary>
public class BossChargeGauge : EnemyChargeGauge
{
    const float EFFECT_SCALE = 100;

    EffectBase? _spGaugeEffect;

    public override void StartGauge(float duration, bool isTargetSelf)
    {
        Begin(isTargetSelf);
        Appear();
        var bar = _mainGauge.Object;
        _chargeGaugeTween = bar.SizeTo(bar.Size with { X = _maxGaugeWidth }, duration, Ease.Linear);
        if (isTargetSelf)
            _chargeGaugeTween.OnDone(() => Blink(true));
    }

    public override void ResetGauge()
    {
        Halt();
        _mainGauge.Object.SetWidth(0);
        _rootCanvasGroup.Alpha = 0;
        Object.Scale = new(SMALL_SCALE);
        _spGaugeEffect.Live?.Stop();
        _spGaugeEffect = null;
    }

    public void ShowSpEffect()
    {
        if (_spGaugeEffect == null)
            _spGaugeEffect = Object.PlayHudEffect(EffectDefine.EF_UI_BOSSGAUGE, EFFECT_SCALE);
    }
}
