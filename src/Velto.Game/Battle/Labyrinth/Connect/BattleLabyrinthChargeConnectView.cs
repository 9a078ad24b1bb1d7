namespace Velto;

/// <summary>Tells the row of charge skills what the battle has noted, and reports when it is full.</summary>
public class BattleLabyrinthChargeConnectView : BattleLabyrinthChargeConnectViewBase
{
    InGameLabyrinthChargeConnect _chargeConnect => Object.Get<InGameLabyrinthChargeConnect>()!;

    protected override void AfterBind() => _chargeConnect.Init(ExecuteNoticeConnectSlotFilled);

    protected override void ExecutedSkillsChanged(List<ChargeConnectSlotData>? value) => _chargeConnect.OnExecutedSkillsChanged(value);

    protected override void IsSpecialChargeConnectReservedChanged(bool value) => _chargeConnect.OnChargeConnectReserved(value);
}
