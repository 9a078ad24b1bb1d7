#nullable disable
namespace Velto;

/// <summary>The whole state of a running battle, for members who join it and for the server.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class BattleSnapshotDto
{
    public int CurrentWaveIndex { get; set; }
    public BattleSnapshotParty PlayerParty { get; set; }
    public BattleSnapshotParty EnemyParty { get; set; }
    public BattleSnapshotTimeTicks BattleTimeTicks { get; set; }
    public bool CommandAccept { get; set; }
    public int BattleProgress { get; set; }
    public float ElapsedTime { get; set; }
    public string AppVersion { get; set; }
    public float LagTime { get; set; }
    public List<string> HuntInitCompleteUserList { get; set; }
    public List<string> LabyrinthChargeConnectExecutedSkillIdList { get; set; }
    public int AiType { get; set; }
    public List<List<string>> LabyrinthReservedChargrConnectList { get; set; }
}
