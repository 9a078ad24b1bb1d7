namespace Velto;

/// <summary>Has each skill of the lists shown, and reports its hit and its end.</summary>
public class BattleSkillResultView : BattleSkillResultViewBase
{
    protected InGameSkillResultView _skillResultView = null!;

    protected override void OnWake() => _skillResultView = Object.GetOrAdd<InGameSkillResultView>();

    protected override void ChainSkillInfosOnAdd(ChainSkillInfo info) =>
        _skillResultView.ShowChainSkillResult(info, ExecuteChainSkillHit, ExecuteChainSkillComplete);

    protected override void ChargeSkillInfosOnAdd(ChargeSkillInfo info) =>
        _skillResultView.ShowChargeSkillResult(info, ExecuteChargeSkillHit, ExecuteChargeSkillComplete);

    protected override void SpecialSkillInfosOnAdd(SpecialSkillInfo info) =>
        _skillResultView.ShowSpecialSkillResult(info, ExecuteSpecialSkillHit, ExecuteSpecialSkillComplete);

    protected override void LastAttackSkillInfosOnAdd(LastAttackSkillInfo info) =>
        _skillResultView.ShowLastAttackSkillResult(info, ExecuteLastAttackComplete);
}
