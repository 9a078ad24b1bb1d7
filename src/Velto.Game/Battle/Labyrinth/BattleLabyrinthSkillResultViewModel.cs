namespace Velto;

/// <summary>The skills being shown in a labyrinth battle, charge connects among them.</summary>
[Family(Loader = "Battle", Order = 15)]
public partial class BattleLabyrinthSkillResultViewModel : BattleSkillResultViewModel
{
    [Bound]
    public partial ObservableList<ChargeConnectInfo> ChargeConnectInfos { get; }

    [Command]
    public partial void ExecuteChargeConnectHit(ChargeConnectInfo info);

    [Command]
    public partial void ExecuteChargeConnectComplete(ChargeConnectInfo info);
}
