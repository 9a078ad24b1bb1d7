using static Velto.GameState;

namespace Velto;

/// <summary>The decks at a glance: which one is in use, who leads it and who stands where. Changes are kept until they are committed.</summary>
[Spare(typeof(DeckEditWork))]
public class DeckWork : BaseWork
{
    /// <summary>What the player has changed since the last commit.</summary>
    public enum DeckExecuteStatus
    {
        NOT_CHANGE,
        ALL_CHANGE,
        SORT,
        DECK_NUM_CHANGE,
    }

    public UserDeckDataManager UserDeckDataManager => Works.UserDeckDataManager;
    public DeckCommonWork DeckCommonWork => Works.DeckCommonWork;

    UserDeckData? _currentDeckData;
    DeckExecuteStatus _deckExecuteStatus;
    List<DeckSettingTarget> _targets = [];

    public List<IUserDeckData> DeckDataList { get; private set; } = [];
    public int CurrentDeckIndex { get; private set; }
    public IUserDeckData? CurrentDeckData => DeckDataList.Find(deck => deck.DeckIndex == CurrentDeckIndex);
    public DeckSettingTarget[] Targets => [.. _targets];
    public DeckImportantPoint ImportantPoint { get; private set; }
    public Attribute ImportantAttribute { get; private set; }
    public int LeaderSlot =>
        Array.FindIndex(
            _currentDeckData?.CharacterList ?? [],
            character => character is { CharacterId.Length: > 0 } && character.CharacterId == _currentDeckData!.LeaderCharacterId
        );

    // A change whose commit has failed is still there, to be sent again or thrown away.
    bool IsChanging => _workStatus == WorkStatus.CHANGING || HasFailed && _deckExecuteStatus != DeckExecuteStatus.NOT_CHANGE;

    public void Init()
    {
        _targets = [DeckSettingTarget.CHARACTER, DeckSettingTarget.WEAPON, DeckSettingTarget.CHAIN_SKILL];
        ImportantPoint = DeckImportantPoint.TOTAL_RATING;
        ImportantAttribute = Attribute.ALL;
        CurrentDeckIndex = UserDeckDataManager.CurrentDeckIndex;
        Reload();
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }

    void Reload()
    {
        DeckDataList = [.. UserDeckDataManager.GetAllDataList()];
        _currentDeckData = UserDeckDataManager.GetDataByIndex(CurrentDeckIndex);
        _deckExecuteStatus = DeckExecuteStatus.NOT_CHANGE;
    }

    public void UpdateCurrentDeckDataOnList(IUserDeckData deckData) => DeckDataList[CurrentDeckIndex] = deckData;

    public void ChangeNextDeck(int changeDeckIndex)
    {
        CurrentDeckIndex = changeDeckIndex;
        _currentDeckData = UserDeckDataManager.GetDataByIndex(changeDeckIndex);
        _deckExecuteStatus = DeckExecuteStatus.DECK_NUM_CHANGE;
        _workStatus = WorkStatus.CHANGING;
    }

    public void ChangeMemberPosition(DeckCharacterPositon position1, DeckCharacterPositon position2) =>
        Change(deck => deck.SwapCharacterPosition((int)position1, (int)position2));

    public void ChangeLeader(int index)
    {
        if (_currentDeckData?.CharacterList.GetSafeValue(index) is { CharacterId.Length: > 0 } character)
            ChangeLeader(character.CharacterId);
    }

    public void ChangeLeader(string newLeaderCharacterId) => Change(deck => deck.ChangeLeaderCharacterId(newLeaderCharacterId));

    void Change(Action<UserDeckData> change)
    {
        if (_currentDeckData is not { } deck)
            return;
        change(deck);
        UpdateCurrentDeckDataOnList(deck);
        _deckExecuteStatus = _deckExecuteStatus == DeckExecuteStatus.NOT_CHANGE ? DeckExecuteStatus.SORT : DeckExecuteStatus.ALL_CHANGE;
        _workStatus = WorkStatus.CHANGING;
    }

    public void ExecuteCancel()
    {
        if (!IsChanging)
            return;
        Reload();
        _workStatus = WorkStatus.IDLE;
    }

    /// <summary>False when nothing has changed. Whoever asked waits until the Work is idle.</summary>
    public bool ExecuteCommit(OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        if (!IsChanging || _currentDeckData is not { } deck)
            return false;
        var failed = Begin(onFail);
        if (_deckExecuteStatus == DeckExecuteStatus.SORT)
            Calls.DeckUserApiConnection.ExecuteSort(deck, ExecuteCommitDeckAfterTask, failed, onMissionComplete);
        else if (_deckExecuteStatus == DeckExecuteStatus.DECK_NUM_CHANGE)
            Calls.DeckUserApiConnection.ExecuteChangeCurrent(deck, ExecuteCommitDeckAfterTask, failed, onMissionComplete);
        else
            Calls.DeckUserApiConnection.ExecuteEdit(deck, ExecuteCommitDeckAfterTask, failed, onMissionComplete, isCopy: false);
        return true;
    }

    public void ExecuteCommitDeckAfterTask() => Finish(Reload);

    /// <summary>Takes the chosen deck into use, without other changes.</summary>
    public void ExecuteChangeDeckCommit(OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        if (!IsChanging || UserDeckDataManager.GetDataByIndex(CurrentDeckIndex) is not { } deck)
            return;
        Calls.DeckUserApiConnection.ExecuteChangeCurrent(
            deck,
            () => ExecuteChangeDeckAfterTask(deck.DeckIndex),
            Begin(onFail),
            onMissionComplete
        );
    }

    /// <summary>Whatever is changed next is saved whole.</summary>
    public void ExecuteChangeDeckAfterTask(int deckIndex) =>
        Finish(() =>
        {
            CurrentDeckIndex = deckIndex;
            _currentDeckData = UserDeckDataManager.GetDataByIndex(deckIndex);
        });

    /// <summary>Single targets have no recommendation of their own: nothing is changed or sent.</summary>
    public bool ExecuteDeckRecommend(DeckSettingTarget[] targets, DeckImportantPoint point, Attribute attr)
    {
        _workStatus = WorkStatus.IDLE;
        return true;
    }

    /// <summary>Builds the deck anew from all characters. False when there are none.</summary>
    public bool ExecuteDeckRecommend(
        DeckImportantPoint point,
        Attribute attr,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        Recommend(
            DeckCommonWork.SetDeckCharacterRecommend(point, attr, VeltoConfig.RECOMMEND_CHARACTER_SELECT_COUNT, null),
            point,
            attr,
            false,
            onSuccess,
            onFail,
            onMissionComplete
        );

    /// <summary>Equips the characters of the deck anew. Whoever asked waits until the Work is idle.</summary>
    public bool ExecuteDeckRecommendNotChangeCharacter(
        DeckImportantPoint point,
        Attribute attr,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        Recommend(
            [
                .. (_currentDeckData?.CharacterList ?? [])
                    .Where(static character => character is { CharacterId.Length: > 0 })
                    .Select(static character => new UserDeckCharacterData(character)),
            ],
            point,
            attr,
            true,
            null,
            onFail,
            onMissionComplete
        );

    bool Recommend(
        List<UserDeckCharacterData>? characters,
        DeckImportantPoint point,
        Attribute attr,
        bool isOrderFixed,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        if (characters is not { Count: > 0 } || _currentDeckData is not { } deck)
            return false;
        Calls.DeckUserApiConnection.ExecuteEdit(
            DeckCommonWork.RecommendDeck(deck, characters, point, attr, isOrderFixed),
            () =>
            {
                ExecuteRecommendAfterTask();
                onSuccess?.Invoke();
            },
            Begin(onFail),
            onMissionComplete,
            isCopy: false
        );
        return true;
    }

    public void ExecuteRecommendAfterTask() => Finish(Reload);
}
