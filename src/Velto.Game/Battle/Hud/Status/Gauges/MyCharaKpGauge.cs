namespace Velto;

/// <summary>The KP on an own card, coloured by whether it pays for the next blow.</summary>
public class MyCharaKpGauge : GaugeBase
{
    [Scene]
    Graphic _successQuick;

    [Scene]
    ChangeGradientColor _gradient;

    KpColors Colors => field ??= new(_gradient);

    protected override void OnWake() => _successQuick.Enabled = false;

    public override void OnChangeGaugeLength(float ratio)
    {
        Colors.ChangeRatio(ratio);
        FillTo(ratio);
    }

    public override void ChangeMainGaugeColor(Color color) => Colors.Set(color, color);

    public void ResetGaugeColor() => Colors.Reset();

    public void OnChangeCurrentChain(ISkillData? skill) => Colors.ChangeSkill(skill);

    public void OnChangeCurrentChainGear(int gear) => Colors.ChangeGear(gear);

    public void SuccessQuick() => QuickMark.Rise(_successQuick);
}
