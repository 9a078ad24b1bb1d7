namespace Velto;

/// <summary>The hit points that go with a fighter.</summary>
public class FieldHpGauge : GaugeBase
{
    static readonly Color[] ENEMY_COLORS = [Color.Parse("#FF8A6A"), Color.Parse("#E8203A")];

    bool _isEnemy;

    public bool IsEnemy
    {
        set
        {
            _isEnemy = value;
            if (!value)
                return;
            SetDying(false);
            MainGaugeGradient.UpdateGradient(Gradient.DIRECTION.VERTICAL, ENEMY_COLORS);
        }
    }

    public override void OnChangeGaugeLength(float ratio)
    {
        if (!_isEnemy)
            SetDying(ratio < InGameDefine.DYING_RATIO);
        FillTo(ratio);
    }
}
