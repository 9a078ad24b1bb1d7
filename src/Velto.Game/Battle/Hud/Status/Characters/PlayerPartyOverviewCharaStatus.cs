namespace Velto;

/// <summary>One character in another player's row: only its hit points.</summary>
public class PlayerPartyOverviewCharaStatus : CharaStatusBase
{
    [Scene]
    PlayerPartyOverviewHpGauge _hpGauge;

    public override void ChangeHp(int current, int max)
    {
        _hpGauge.BattleCharaId = BattleCharaId;
        _hpGauge.ChangeValue(current, max);
    }

    public override void OnChangeActiveCharacter(bool isActive) => _hpGauge.OnChangeActiveCharacter(isActive);
}
