/*
 * Builds the mission lists that the screens show and sends the player's claims. Init and
 * ExecuteOpenTrophy each make a request and, when the reply is in, rebuild everything from the
 * data managers through SetupTrophyCellList. SetupPage makes the normal, daily and event lists;
 * CreateChallengeTrophyCellList picks the home screen's challenge and compares it with the state
 * kept in local storage. The lists are replaced as a whole, so a cell held from before a rebuild
 * is out of date. IsChallengeUpdated stays set until ReadChallengeUpdated is called.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>The player's missions as lists, and the rewards that he takes.</summary>
public class TrophyWork : BaseWork
{
    public List<TrophyCellData>? NormalTrophyCellList { get; private set; }
    public List<TrophyCellData>? DailyTrophyCellList { get; private set; }

    /// <summary>One block for each running event.</summary>
    public List<TrophyTermListCellData>? EventTermCellList { get; private set; }

    /// <summary>The mission that the home screen sets.</summary>
    public TrophyChallengeData? TrophyChallengeData { get; private set; }

    /// <summary>Whether it was accomplished since the home screen has shown it.</summary>
    public bool IsChallengeUpdated { get; private set; }
    /// <summary>
    /// What the last claim brought. Init clears it, so the popup after a claim has to read it
    /// before the next load.
    /// </summary>
    public TrophyOpenResultData? OpenResult { get; private set; }

    /// <summary>How many rewards the page of missions has to give by now.</summary>
    public int CountOpenable()
    {
        // Rebuilds the page from the data managers without a request, so the count doesn't depend
        // on an earlier Init. The challenge is left out, as building it may write to local
        // storage. With 2 normal, 1 daily and events of 3 and 0, the count is 6.
        SetupPage();
        return NormalTrophyCellList!.Concat(DailyTrophyCellList!).Count(static cell => cell.HasOpenableReward)
            + EventTermCellList!.Sum(static block => block.NotiCount);
    }

    public void Init(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        // What an earlier load left is dropped before the request, so that nobody takes it for the
        // new state.
        OpenResult = null;
        NormalTrophyCellList = DailyTrophyCellList = null;
        EventTermCellList = null;
        Calls.MissionUserApiConnection.ExecuteUserGet(() => Finish(Start, onSuccess), Begin(onFail), onMissionComplete);

        void Start()
        {
            _isInit = true;
            SetupTrophyCellList();
        }
    }

    /// <summary>
    /// Claims the reward of a mission. A null or completed mission is refused without a request to
    /// the server; otherwise Take stores the result and rebuilds the lists.
    /// </summary>
    public void ExecuteOpenTrophy(
        IUserTrophyData? trophyData,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete,
        TutorialProgress progress = TutorialProgress.NONE
    )
    {
        // Made before the request, since by the time of the reply the player's data may already
        // include the new rewards.
        var carried = new CarriedWeapons();
        if (trophyData is null)
            Refuse("Trophy is null", onFail);
        else if (trophyData.IsComplete)
            Refuse("Invalid Trophy Data to open", onFail);
        else
            Calls.MissionUserApiConnection.ExecuteOpenMission(
                trophyData,
                result => Finish(() => Take(result), onSuccess),
                Begin(onFail),
                onMissionComplete,
                progress
            );

        void Take(TrophyOpenResultData? result)
        {
            OpenResult = result;
            // With a null result neither the assignment nor the check on its right is carried out.
            result?.IsPartlyAmongPresents = carried.HadNoRoomFor(result.Rewards);
            SetupTrophyCellList();
        }
    }

    /// <summary>
    /// Returns null when no list has been built or no block has this group id.
    /// </summary>
    public TrophyTermListCellData? GetEventTermCellData(string? groupId) =>
        EventTermCellList?.Find(block => block.TrophyGroup.TrophyGroupId == groupId);

    void SetupTrophyCellList()
    {
        SetupPage();
        CreateChallengeTrophyCellList();
    }

    void SetupPage()
    {
        // A forced mission is listed whatever its conditions say, even if its character is already
        // owned.
        var trophies = Works.UserTrophyDataManager.GetAllDataList().FindAll(static trophy => trophy.IsForceDisplay || IsOffered(trophy));
        NormalTrophyCellList = Cells(trophies.Where(static trophy => trophy.Category == TrophyCategory.NORMAL));
        DailyTrophyCellList = Cells(trophies.Where(static trophy => trophy.Category == TrophyCategory.DAILY));
        // Block gives null for groups that aren't to be listed and OfType drops those. The rest
        // follow the groups' own order.
        EventTermCellList =
        [
            .. Works
                .TrophyGroupDataManager.GetAllDataList()
                .Select(Block)
                .OfType<TrophyTermListCellData>()
                .OrderBy(static block => block.TrophyGroup.Order),
        ];
    }

    /// <summary>
    /// One reward with a character the player owns, in any phase, is enough to withhold the whole
    /// mission.
    /// </summary>
    static bool IsOffered(IUserTrophyData trophy) =>
        Works.ConditionDataManager.CheckConditionSetSatisfied(trophy.ConditionSet) && !IsAcquiredCharaReward(trophy);

    // Nobody needs a character twice.
    static bool IsAcquiredCharaReward(IUserTrophyData trophy) =>
        (trophy.Phases ?? []).Exists(static phase =>
            (phase.Rewards ?? []).Exists(static reward => Works.UserCharacterDataManager.GetData(reward.Character?.CharacterId) is not null)
        );

    /// <summary>The tutorial's mission while it has something to give, then what can be taken, then the rest, then what is done.</summary>
    static List<TrophyCellData> Cells(IEnumerable<IUserTrophyData> trophies) =>
        [
            .. trophies
                .Select(CreateTrophyCellFromTrophyData)
                .OfType<TrophyCellData>()
                .OrderByDescending(static cell => cell.HasOpenableReward && cell.TrophyData.TrophyId == VeltoConfig.TUTORIAL_MISSION_ID)
                .ThenBy(static cell => cell.TrophyData.IsComplete)
                .ThenByDescending(static cell => cell.HasOpenableReward),
        ];

    /// <summary>
    /// Progress is capped at the phase's quantity: 12 done of 10 shows 10/10. A mission that
    /// doesn't use its current value shows 0/1, or 1/1 once the phase is clear. One without a
    /// current phase gives null, and Cells leaves it out.
    /// </summary>
    public static TrophyCellData? CreateTrophyCellFromTrophyData(IUserTrophyData trophy) =>
        trophy.CurrentPhaseData is not { } phase
            ? null
            : new()
            {
                TrophyData = trophy,
                PhaseMaxValue = trophy.IsUseCurrentValue ? phase.Quantity : 1,
                PhaseCurrentValue =
                    trophy.IsUseCurrentValue ? Math.Min(trophy.CurrentProgress, phase.Quantity)
                    : phase.IsPhaseClear ? 1
                    : 0,
                HasOpenableReward = phase.IsOpenable,
            };

    static TrophyTermListCellData? Block(ITrophyGroupData? group)
    {
        if (group is null)
        {
            Log.Error("[TrophyWork] TrophyGroup is null");
            return null;
        }
        // Only groups tied to an event schedule whose openness is known get a block. Normal and
        // daily groups are turned away before any schedule is looked up.
        if (
            group.Type is TrophyGroupType.NORMAL or TrophyGroupType.DAILY
            || Works.EventScheduleDataManager.GetData(group.EventScheduleId) is not { } schedule
            || !Openness.Of(schedule, schedule.ReceiptTerm).IsKnown
        )
            return null;
        // Ids without a mission are passed over. IsForceDisplay carries no weight here, unlike in
        // the normal and daily lists. If nothing is left the event still gets its block, with an
        // empty list.
        var cells = Cells((group.Trophies ?? []).Select(Works.UserTrophyDataManager.GetData).OfType<IUserTrophyData>().Where(IsOffered));
        return new()
        {
            TrophyGroup = group,
            EventData = schedule,
            TrophyCellList = cells,
            NotiCount = cells.Count(static cell => cell.HasOpenableReward),
        };
    }

    /// <summary>The first mission of the chain that isn't done.</summary>
    void CreateChallengeTrophyCellList()
    {
        // Walks the challenge groups by Order, and in each the missions in turn, to the first that
        // is unfinished and has phases. The index is the mission's position in the group's full
        // list, counted from 0, so unknown or finished missions before it count as well. If
        // nothing matches, the default tuple holds nulls, and phase below is null too.
        var (group, state, trophy) = (
            from each in Works
                .TrophyGroupDataManager.GetAllDataList()
                .Where(static each => each.Type == TrophyGroupType.CHALLENGE)
                .OrderBy(static each => each.Order)
            from step in (each.Trophies ?? []).Select(static (id, index) => (index, trophy: Works.UserTrophyDataManager.GetData(id)))
            where step.trophy is { IsComplete: false } && HasPhase(step.trophy)
            select (each, step.index, step.trophy)
        ).FirstOrDefault();
        // A challenge is judged by its first phase alone. HasPhase has made sure that there is
        // one.
        var phase = trophy?.Phases![0];
        if (phase is null)
            TrophyChallengeData = new();
        else
        {
            // For the third of five missions CurrentState is 2 and TotalState 5, while the entries
            // of FeaturedStates count from 1.
            TrophyChallengeData = new()
            {
                challengeGroupId = group!.TrophyGroupId,
                challengeTabData = new()
                {
                    CurrentTrophy = trophy,
                    Description = phase.Description,
                    Hint = phase.Hint,
                    Rewards = RewardsOf(trophy),
                },
                stateTabData = new()
                {
                    FeaturedStates = [.. group.FeaturedIndexes ?? []],
                    CurrentState = state,
                    TotalState = group.Trophies.Count,
                    Rewards = [.. (group.FeaturedMissions ?? []).Select(static id => RewardsOf(Works.UserTrophyDataManager.GetData(id)))],
                },
            };
        }
        var isClear = phase?.IsPhaseClear ?? false;
        // News only if the phase is clear now and the stored state says it wasn't. With nothing
        // stored yet it isn't news, and the present state is saved below as the starting point.
        // While it is news the stored state stays false, so each rebuild comes to the same answer.
        IsChallengeUpdated =
            isClear
            && VeltoUserDataStorageUtility.GetStorage<ChallengeMissionLocalData>(VeltoUserDataStorageKey.CHALLENGE_MISSION)
                is { IsPhaseClear: false };
        // Other pages build these lists, too: it stays news until the home screen has shown it.
        if (!IsChallengeUpdated)
            SaveChallenge(isClear);
    }

    /// <summary>
    /// To be called once the home screen has shown the news. Saving true first keeps the next
    /// rebuild from finding it new again.
    /// </summary>
    public void ReadChallengeUpdated()
    {
        if (IsChallengeUpdated)
            SaveChallenge(true);
        IsChallengeUpdated = false;
    }

    static void SaveChallenge(bool isClear) =>
        VeltoUserDataStorageUtility.SaveStorage(
            VeltoUserDataStorageKey.CHALLENGE_MISSION,
            new ChallengeMissionLocalData { IsPhaseClear = isClear }
        );

    /// <summary>
    /// Logs and turns down a mission without phases, so the search goes on to the next and
    /// Phases![0] can't fail.
    /// </summary>
    static bool HasPhase(IUserTrophyData trophy)
    {
        if (trophy.Phases is { Count: > 0 })
            return true;
        Log.Error("[challenge] challenge phase data is null.");
        return false;
    }

    /// <summary>
    /// Gives the rewards of the first phase, or an empty list with a logged error if there are
    /// none. The list is the phase's own and not a copy, so callers mustn't change it.
    /// </summary>
    static List<IReward> RewardsOf(IUserTrophyData? trophy)
    {
        var rewards = trophy?.Phases?.FirstOrDefault()?.Rewards ?? [];
        if (rewards.Count == 0)
            Log.Error($"[challenge] reward is null. id : {trophy?.TrophyId}");
        return rewards;
    }
}
