namespace Velto;

/// <summary>The hit points on an own card, with their number and a pale bar that follows late.</summary>
public class MyCharaHpGauge : NumberGaugeBase
{
    const float BEHIND_DELAY = 0.3f,
        BEHIND_DURATION = 0.6f;
    static readonly Color DYING_NUMBER_COLOR = Color.Parse("#FF9A8A");

    [Scene]
    Image _behindGauge;

    Glide BehindFill => field ??= Glide.OfFill(_behindGauge, Ease.OutSine);

    public override void OnChangeGaugeLength(float ratio)
    {
        if (ratio < InGameDefine.DYING_RATIO)
            Dying();
        else
            ResetDying();
        FillTo(ratio);
        BehindFill.To(ratio, BEHIND_DURATION, BEHIND_DELAY);
    }

    public void SetupEmpty()
    {
        MainFill.Stop();
        BehindFill.Stop();
        _mainGauge.Fill = 0;
        _behindGauge.Fill = 0;
        SetActiveNumber(false);
    }

    public void Dying()
    {
        SetDying(true);
        _valueHpText.Color = DYING_NUMBER_COLOR;
    }

    public void ResetDying()
    {
        SetDying(false);
        _valueHpText.Color = Color.White;
    }
}
