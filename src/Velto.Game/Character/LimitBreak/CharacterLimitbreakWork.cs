using static Velto.GameState;

namespace Velto;

/// <summary>Breaks a character's limit: what it costs and what it brings.</summary>
public class CharacterLimitbreakWork : BaseWork
{
    const VeltoMachineStorageKey KEY = VeltoMachineStorageKey.SORT_CHARACTER_LIMITBREAK;
    static int Highest => VeltoCommonSetting.character.MAX_LIMIT_BREAK;

    List<UserCharacterData> _allCharacterList = [];

    public CharacterLimitBreakCharacterData? TargetCharacter { get; private set; }
    public List<CharacterLimitBreakCharacterData> TargetCandidateCharacterList { get; private set; } = [];

    /// <summary>The character as it would be.</summary>
    public CharacterLimitBreakExpectedData? ExpectedCharaData { get; private set; }
    public int UseGold { get; private set; }
    public IUserCharacterData? BeforeCharaForAnimation { get; private set; }
    public IUserCharacterData? AfterCharaForAnimation { get; private set; }
    public CharacterCommonFilter CharacterListFilter { get; set; } = null!;
    public List<CharacterLimitBreakItemData> MaterialItemList => GetConsumptionItemList(TargetCharacter?.CharaData);

    public void Init(string? charaId)
    {
        CharacterListFilter = CharacterCommonFilter.Load(KEY);
        ReloadCharacterList();
        SetTargetCharacter(charaId);
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }

    public void ReloadCharacterList()
    {
        _allCharacterList = Works.UserCharacterDataManager.GetAllDataList();
        BuildCandidates();
    }

    void BuildCandidates() =>
        TargetCandidateCharacterList = ConvertToCharacterLimitBreakCharaDataList(
            Utility.SortCharacterList(
                GetCanLimitBreakCharacterList(_allCharacterList),
                CharacterListFilter.Attributes,
                CharacterListFilter.Skills,
                CharacterListFilter.SortKey,
                CharacterListFilter.SortType
            )
        );

    public List<UserCharacterData> GetCanLimitBreakCharacterList(List<UserCharacterData> characterList) =>
        characterList.FindAll(static character => Price(character) is { HasConsumption: true });

    /// <summary>What the next step asks for; null when there is none.</summary>
    static IConsumptionSetData? Price(IUserCharacterData? character) =>
        character is null || character.LimitBreak >= Highest
            ? null
            : Works.ConsumptionDataManager.GetData(character.LimitBreakConsumptionSetId?.ElementAtOrDefault(character.LimitBreak));

    public List<CharacterLimitBreakCharacterData> ConvertToCharacterLimitBreakCharaDataList(List<UserCharacterData>? list) =>
        (list ?? []).ConvertAll(CreateCharaLimitBreakCharaData);

    public CharacterLimitBreakCharacterData CreateCharaLimitBreakCharaData(IUserCharacterData data) => new(data, CanLimitBreak(data));

    public bool CanLimitBreak(IUserCharacterData? character) =>
        Price(character) is { } price
        && GetCurrentGold() >= CalcUseGold(character)
        && Works.UserConsumptionDataManager.GetData(price) is { IsSatisfied: true };

    public List<CharacterLimitBreakItemData> GetConsumptionItemList(IUserCharacterData? character) =>
        [
            .. Works
                .WeaponCommonWork.GetMaterialItems(Price(character)?.SetId)
                .Select(static item => new CharacterLimitBreakItemData(item, item.UseQuantity)),
        ];

    public CharacterLimitBreakExpectedData? GetExpectedCharacterData(CharacterLimitBreakCharacterData? character) =>
        character?.CharaData is { } data ? new(data, data.LimitBreak + 1, GetCharacterMaxLevel(data.Rarity, data.LimitBreak + 1)) : null;

    public int CalcUseGold(IUserCharacterData? data) =>
        data is null
            ? 0
            : (
                data.Rarity switch
                {
                    Rarity.R => VeltoCommonSetting.character.LIMIT_BREAK_GOLD_COST_R,
                    Rarity.SR => VeltoCommonSetting.character.LIMIT_BREAK_GOLD_COST_SR,
                    Rarity.SSR => VeltoCommonSetting.character.LIMIT_BREAK_GOLD_COST_SSR,
                    _ => [],
                }
            ).ElementAtOrDefault(data.LimitBreak);

    /// <summary>0 for those that have no limits to break.</summary>
    public int GetCharacterMaxLevel(Rarity rarity, int limitBreakCount) =>
        rarity is Rarity.R or Rarity.SR or Rarity.SSR ? ExpTableUtils.GetCharacterMaxLevel(rarity, limitBreakCount) : 0;

    public void SetTargetCharacter(string? targetUserCharacterId)
    {
        TargetCharacter = Works.UserCharacterDataManager.GetData(targetUserCharacterId) is { } character
            ? CreateCharaLimitBreakCharaData(character)
            : null;
        ExpectedCharaData = GetExpectedCharacterData(TargetCharacter);
        UseGold = CalcUseGold(TargetCharacter?.CharaData);
    }

    /// <summary>Nothing ticked shows everybody.</summary>
    public void ExecuteTargetCandidateCharacterSort(
        List<Attribute>? attrList,
        List<SkillCategory>? skillList,
        Sortkey sortKey,
        SortType sortType
    )
    {
        CharacterListFilter = new()
        {
            Attributes = attrList ?? [],
            Skills = skillList ?? [],
            SortKey = sortKey,
            SortType = sortType,
        };
        VeltoUserDataStorageUtility.SaveStorage(KEY, CharacterListFilter);
        BuildCandidates();
    }

    public void Execute(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        if (TargetCharacter is null)
        {
            Refuse("target Character is null", onFail);
            return;
        }
        Calls.CharacterUserApiConnection.ExecuteLimitBreak(
            TargetCharacter.CharaData,
            () => ExecuteAfterTask(onSuccess),
            Begin(onFail),
            onMissionComplete
        );
    }

    public void ExecuteAfterTask(Action? onSuccess) =>
        Finish(
            () =>
            {
                ReloadCharacterList();
                BeforeCharaForAnimation = TargetCharacter?.CharaData;
                AfterCharaForAnimation = GetCharaDataAfterAPI();
                SetTargetCharacter(AfterCharaForAnimation?.LimitBreak < Highest ? AfterCharaForAnimation.CharacterId : null);
            },
            onSuccess
        );

    public UserCharacterData? GetCharaDataAfterAPI() =>
        _allCharacterList.Find(character => character.CharacterId == TargetCharacter?.CharaData.CharacterId);
}
