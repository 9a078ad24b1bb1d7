namespace Velto;

/// <summary>Also has charge connects shown.</summary>
public class BattleLabyrinthSkillResultView : BattleLabyrinthSkillResultViewBase
{
    public InGameLabyrinthSkillResultView LabyrinthSkillResultView => (InGameLabyrinthSkillResultView)_skillResultView;

    protected override void OnWake() => _skillResultView = Object.GetOrAdd<InGameLabyrinthSkillResultView>();

    protected override void ChargeConnectInfosOnAdd(ChargeConnectInfo info) =>
        LabyrinthSkillResultView.ShowChargeConnectResult(info, ExecuteChargeConnectHit, ExecuteChargeConnectComplete);
}
