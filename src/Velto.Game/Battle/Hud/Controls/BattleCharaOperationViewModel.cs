namespace Velto;

/// <summary>What the player does with his character besides skills: guarding, aiming, gathering SP.</summary>
[Family(Loader = "Battle", Order = 24)]
public partial class BattleCharaOperationViewModel : ViewModel
{
    [Bound]
    public partial BattleAutoViewModel? AutoVM { get; set; }

    [Bound]
    public partial bool IsDisableSpSkillOnTutorial { get; set; }

    [Bound]
    public partial bool IsShowTutorialDefenseArrow { get; set; }

    [Bound]
    public partial bool IsEnableMainButton { get; set; }

    [Bound]
    public partial bool IsTutorialMode { get; set; }

    /// <summary>A special skill of an enemy is under way, and he doesn't guard: whatever he does now, it will strike him in full.</summary>
    [Bound]
    public partial bool IsTooLateToGuard { get; set; }

    [Command(Published = true)]
    public partial void ExecuteDefense(DefenseState state);

    [Command(Published = true)]
    public partial void ExecuteDefenseCancel(DefenseState state);

    [Command(Published = true)]
    public partial void ExecuteTargetingChange(TargetingChangeType type);

    [Command]
    public partial void ExecuteAutoTargetingChange(string battleCharaId);

    [Command(Published = true)]
    public partial void ExecuteSpRegeneration(SpecialSkillState state);
}
