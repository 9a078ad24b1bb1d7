#nullable disable
namespace Velto;

/// <summary>One side of a stored battle.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class BattleSnapshotParty
{
    public string Id { get; set; }
    public int ComboCount { get; set; }
    public long LastAttackTime { get; set; }
    public BattleSnapshotPassiveBuff[] PassiveBuffs { get; set; }
    public BattleSnapshotPassiveBuff[] AllPassiveBuffs { get; set; }
    public BattleSnapshotUser[] Users { get; set; }
    public BattleSnapshotPartyScore Score { get; set; }
    public List<string> CrossCharacterIdList { get; set; }
    public string CrossWaitParentCharacterId { get; set; }
    public long CrossWaitEndTime { get; set; }
}
