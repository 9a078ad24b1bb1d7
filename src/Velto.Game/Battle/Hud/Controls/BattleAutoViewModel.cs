namespace Velto;

/// <summary>Auto play and its button.</summary>
[Family(Loader = "Battle", Order = 17)]
public partial class BattleAutoViewModel : ViewModel
{
    [Bound]
    public partial bool IsAuto { get; set; }

    [Bound]
    public partial bool IsEnableAutoButton { get; set; }

    [Bound]
    public partial bool IsShowTutorialArrow { get; set; }

    /// <summary>A pulse: the player was idle, and auto play has taken over.</summary>
    public partial bool IsForceAuto { get; set; }

    [Command]
    public partial void ExecuteToggleAuto();
}
