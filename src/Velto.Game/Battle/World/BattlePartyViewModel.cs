namespace Velto;

/// <summary>The users of one side of a battle.</summary>
[Family(Loader = "BattleCharacter", Order = 1)]
public partial class BattlePartyViewModel : ViewModel
{
    public partial string Id { get; set; }

    /// <summary>All enemies of the wave stand.</summary>
    [Bound]
    public partial bool IsCreate { get; set; }

    [Bound]
    public partial bool IsLabyrinthMode { get; set; }

    [Bound]
    public partial ObservableList<BattleUserViewModel> BattleUsers { get; }

    public partial ObservableList<BattleCharacterViewModel> BattleCharacters { get; }

    public partial ObservableList<CrossWaitInfo> CrossWaitInfos { get; }
}
