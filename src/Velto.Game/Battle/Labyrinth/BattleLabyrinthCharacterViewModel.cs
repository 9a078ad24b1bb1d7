namespace Velto;

/// <summary>A character of a labyrinth battle, where each has a target of its own.</summary>
[Family(Loader = "BattleCharacter", Order = 3)]
public partial class BattleLabyrinthCharacterViewModel : BattleCharacterViewModel
{
    [Bound]
    public partial string? TargetingCharacterId { get; set; }

    [Bound]
    public partial bool IsTargetedEnemy { get; set; }

    /// <summary>How many living enemies aim at it.</summary>
    [Bound]
    public partial int TargetedCount { get; set; }

    [Bound]
    public partial string? CrossWaitParentCharacterId { get; set; }

    [Bound]
    public partial bool IsCrossWaiting { get; set; }

    [Bound]
    public partial bool IsSpExecuting { get; set; }

    [Bound]
    public partial bool IsAutoMode { get; set; }

    [Command(Published = true)]
    public partial void ExecuteChangeMyTargetingCharacter(string battleCharaId);

    [Command]
    public partial void ExecuteChangeMyActiveCharacter(string battleCharaId);

    [Command]
    public partial void ExecuteOnCompleteChargeSkillAction();
}
