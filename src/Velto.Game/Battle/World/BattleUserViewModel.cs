namespace Velto;

/// <summary>One user of a battle, player or enemy, as the world and the panels see him.</summary>
[Family(Loader = "BattleCharacter", Order = 6)]
public partial class BattleUserViewModel : ViewModel
{
    public partial int Index { get; set; }

    public partial string Id { get; set; }

    public partial string Name { get; set; }

    public partial bool IsHelper { get; set; }

    public partial bool IsNpc { get; set; }

    public partial bool IsMyUser { get; set; }

    public partial bool IsEnemyUser { get; set; }

    [Bound]
    public partial string? TargetingUserId { get; set; }

    public partial BattleCharacterViewModel? ActiveBattleChara { get; set; }

    [Bound]
    public partial string? ActiveBattleCharaId { get; set; }

    public partial BattleCharacterViewModel[]? Characters { get; set; }

    public partial BattlePartyViewModel? BattleParty { get; set; }

    public partial float SwapCooldownParcentage { get; set; }

    /// <summary>Nobody may take the place of the one in front.</summary>
    public partial bool IsSwapSealed { get; set; }

    /// <summary>He has done something that the rules haven't answered yet.</summary>
    public partial bool IsAheadOfRules { get; set; }

    /// <summary>The frame in which all this was last copied from the rules. That ends when they have won a wave, and it is still being shown.</summary>
    public long MirroredAt { get; set; }

    [Bound]
    public partial bool IsLevelSync { get; set; }

    [Bound]
    public partial bool IsAllCharacterDead { get; set; }

    public partial BattleUserStatus BattleUserStatus { get; set; }

    [Bound]
    public partial bool IsAutoMode { get; set; }

    /// <summary>A pulse: true, and at once false again.</summary>
    [Bound]
    public partial bool IsContinue { get; set; }

    public partial int HuntScore { get; set; }

    /// <summary>0 is the first place.</summary>
    [Bound]
    public partial int HuntScoreRank { get; set; }

    public partial bool IsHuntScoreRankVisible { get; set; }

    public partial bool IsNearLowerHuntScore { get; set; }

    public partial bool IsNearUpperHuntScore { get; set; }

    [Bound]
    public partial bool IsXBoost { get; set; }

    [Bound]
    public partial bool IsFriend { get; set; }

    [Bound]
    public partial bool IsGuildMember { get; set; }

    [Bound]
    public partial ObservableList<BattleCharacterViewModel> BattleCharacters { get; }

    [Command(Published = true)]
    public partial void ExecuteChangeTargetingComplete();

    [Command(Published = true)]
    public partial void ExecuteContinueComplete();
}
