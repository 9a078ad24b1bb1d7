namespace Velto;

/// <summary>The KP over the player's own head, coloured by whether it pays for his next blow.</summary>
public class FieldMyKpGauge : FieldKpGauge
{
    KpColors Colors => field ??= new(_mainGauge.Object.GetOrAdd<ChangeGradientColor>());

    public override void OnChangeGaugeLength(float ratio)
    {
        Colors.ChangeRatio(ratio);
        FillTo(ratio);
    }

    public void OnChangeCurrentChainSkill(ISkillData? skill) => Colors.ChangeSkill(skill);

    public void OnChangeCurrentChainGear(int gear) => Colors.ChangeGear(gear);
}
