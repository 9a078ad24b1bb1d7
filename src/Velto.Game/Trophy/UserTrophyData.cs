/*
 * Holds one mission joined with the player's progress, and works out which of its phases is
 * current. That phase decides what a cell shows and whether it has a reward to claim.
 */
namespace Velto;

/// <inheritdoc cref="IUserTrophyData"/>
public class UserTrophyData : IUserTrophyData
{
    public string TrophyId { get; set; } = "";
    public TrophyCategory Category { get; set; }
    public string Name { get; set; } = "";
    public ITermData? Term { get; set; }
    public List<IUserTrophyPhaseData>? Phases { get; set; }
    public IConditionSetData? ConditionSet { get; set; }
    public int CurrentProgress { get; set; }
    public bool IsComplete { get; set; }
    public bool IsUseCurrentValue { get; set; }
    public OutGameContentsType Destination { get; set; }
    public bool IsForceDisplay { get; set; }

    public UserTrophyData() { }

    /// <summary>
    /// A null source leaves the defaults. Phases, Term and ConditionSet are taken over as the same
    /// objects, so a change inside them shows in both missions.
    /// </summary>
    public UserTrophyData(IUserTrophyData? source)
    {
        if (source is null)
            return;
        TrophyId = source.TrophyId;
        Category = source.Category;
        Name = source.Name;
        Term = source.Term;
        Phases = source.Phases;
        ConditionSet = source.ConditionSet;
        CurrentProgress = source.CurrentProgress;
        IsComplete = source.IsComplete;
        Destination = source.Destination;
    }

    public int TotalPhaseCount => Phases?.Count ?? 0;

    /// <summary>The first phase that isn't both cleared and opened; one past the last when all is done.</summary>
    public int CurrentPhaseIndex =>
        TotalPhaseCount == 0 ? 0
        : IsComplete ? Phases!.Count
        : Phases!.FindIndex(phase => !phase.IsPhaseClear || !phase.IsOpened);
    /// <summary>
    /// With three phases, of which the first is cleared and opened and the second only cleared, the
    /// index is 1, so the reward of the second is still to be claimed. A finished mission has index
    /// 3, and the last phase is taken instead, so that its cell still has something to show.
    /// </summary>
    public IUserTrophyPhaseData? CurrentPhaseData => Phases.GetSafeValue(IsComplete ? TotalPhaseCount - 1 : CurrentPhaseIndex);

    public override string ToString() =>
        $"[UserTrophyData: TrophyId={TrophyId}, Name={Name}, Term={Term}, Phases={Phases}, "
        + $"ConditionSet={ConditionSet}, Current={CurrentProgress}, IsComplete={IsComplete}, "
        + $"TotalPhaseCount={TotalPhaseCount}, CurrentPhaseIndex={CurrentPhaseIndex}, "
        + $"CurrentPhaseData={CurrentPhaseData}]";
}
