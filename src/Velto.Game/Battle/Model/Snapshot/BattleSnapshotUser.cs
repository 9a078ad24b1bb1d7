#nullable disable
namespace Velto;

/// <summary>One player of a stored battle.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class BattleSnapshotUser
{
    public string Id { get; set; }
    public List<BattleSnapshotCharacter> Characters { get; set; }
    public string TargetBattleUserId { get; set; }
    public string ActiveBattleCharacterId { get; set; }
    public bool IsHelper { get; set; }
    public bool IsActive { get; set; }
    public int ContinueCount { get; set; }
    public bool IsSkillFlash { get; set; }
    public bool IsNpc { get; set; }
    public int BattleScore { get; set; }
}
