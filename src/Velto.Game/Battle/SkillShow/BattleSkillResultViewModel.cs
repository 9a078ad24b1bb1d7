namespace Velto;

/// <summary>Skills that are being shown; the view reports the hit and the end of each.</summary>
[Family(Loader = "Battle", Order = 14)]
public partial class BattleSkillResultViewModel : ViewModel
{
    [Bound]
    public partial ObservableList<ChainSkillInfo> ChainSkillInfos { get; }

    [Bound]
    public partial ObservableList<ChargeSkillInfo> ChargeSkillInfos { get; }

    [Bound]
    public partial ObservableList<SpecialSkillInfo> SpecialSkillInfos { get; }

    [Bound]
    public partial ObservableList<LastAttackSkillInfo> LastAttackSkillInfos { get; }

    [Command]
    public partial void ExecuteChainSkillHit(ChainSkillInfo info);

    [Command]
    public partial void ExecuteChainSkillComplete(ChainSkillInfo info);

    [Command]
    public partial void ExecuteChargeSkillHit(ChargeSkillInfo info);

    [Command]
    public partial void ExecuteChargeSkillComplete(ChargeSkillInfo info);

    [Command]
    public partial void ExecuteSpecialSkillHit(SpecialSkillInfo info);

    [Command]
    public partial void ExecuteSpecialSkillComplete(SpecialSkillInfo info);

    [Command]
    public partial void ExecuteLastAttackComplete(LastAttackSkillInfo info);
}
