namespace Velto;

/// <summary>Hands the party's combo to its counter.</summary>
public class BattleComboView : BattleComboViewBase
{
    InGameCombo _combo => Object.Get<InGameCombo>()!;

    protected override void ComboCountChanged(int value) => _combo.ComboCountChanged(value);

    protected override void ComboTimeLeftRatioChanged(float value) => _combo.ComboTimeLeftRatioChanged(value);

    protected override void SpBonusChanged(float value) => _combo.SpBonusChanged(value);
}
