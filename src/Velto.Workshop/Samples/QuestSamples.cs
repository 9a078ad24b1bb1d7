using Attribute = Velto.Attribute;

namespace Velto.Workshop;

static class Quests
{
    public static IItemData Key => Examples.ItemOf("item-wrong-key");

    public static IQuestKeyItemData TwoKeys => new QuestKeyItemData { ItemId = Key.ItemId, Quantity = 2 };

    public static IConditionData Rank =>
        new ConditionData
        {
            ConditionType = ConditionType.POINT,
            PointType = ConditionPointType.RANK,
            Min = 30,
        };

    public static IConditionData Power => new ConditionData { ConditionType = ConditionType.TOTAL_POWER, TotalPower = 12_000 };

    public static QuestData Battle(Action<QuestData>? change = null)
    {
        var quest = new QuestData
        {
            Title = "The Wall Goes Home",
            SubTitle = "Saltmere's sea wall has walked out.",
            AssetId = "quest_saltmere",
            Chapter = 1,
            Order = 9,
            Stamina = 12,
            TotalWaveCount = 3,
            Difficulty = QuestDifficulty.HARD,
            AdvantageousAttribute = Attribute.WIND,
            OnceReward = Presents.Some[1],
            DropRewards = [.. Presents.Some],
        };
        change?.Invoke(quest);
        return quest;
    }

    /// <summary>One of each kind of row.</summary>
    public static List<IQuestListCellData> Rows =>
        [
            new QuestListItemData
            {
                QuestData = Battle(),
                Stamina = 6,
                IsStaminaCampaign = true,
                IsSkillFlashCampaign = true,
            },
            new QuestListItemData { QuestData = Battle(Story) },
            new QuestListItemData
            {
                QuestData = Battle(static quest => quest.QuestKeyItem = TwoKeys),
                Stamina = 12,
                IsEmphasisBg = true,
                HasUnsatisfiedCondition = true,
            },
            new QuestListEventKeyItemCellData { KeyItemData = Key },
            new QuestListEventDescriptionCellData { DescriptionText = "Keys lie under the mat." },
            new QuestListItemData { QuestData = Battle(static quest => quest.IsChallenged = quest.IsClear = true), Stamina = 12 },
        ];

    static void Story(QuestData quest)
    {
        quest.Type = QuestType.ADV;
        quest.OnceReward = Prizes.Of(Examples.CharacterOf(1));
    }

    public static void Title(PopupViewModel popup, string key) => popup.PopupData = new GenericPopupData { Title = I18nHelper.Get(key) };
}

static class QuestContentViewSamples
{
    [Sample]
    static void Town(QuestContentView view)
    {
        view.Setup(Quests.Rows, new MapCityData { Name = "Saltmere", AssetId = "city_saltmere" }, null, null, null);
        view.Object.Alpha = 1;
    }
}

static class RecommendQuestContentViewSamples
{
    [Sample]
    static void Two(RecommendQuestContentView view) =>
        view.Setup([Rescue(1, StaminaCampaignType.HALF), Rescue(3, StaminaCampaignType.ZERO)], [], null, null, null);

    public static RecommendQuestCellData Rescue(int members, StaminaCampaignType campaign) =>
        new()
        {
            IsConditionSatisfied = true,
            QuestRescueData = new UserQuestRescueData
            {
                QuestData = Quests.Battle(),
                CurrentWaveIndex = 1,
                StaminaCampaignType = campaign,
                Stamina = campaign == StaminaCampaignType.ZERO ? 0 : 4,
                Party =
                [
                    .. Enumerable
                        .Range(0, members)
                        .Select(static i => new UserQuestRescuePartyData
                        {
                            Name = "Mirelle",
                            TotalPower = 9200,
                            Character = Examples.CharacterOf(i),
                        }),
                ],
            },
        };
}

static class QuestShortcutSamples
{
    [Sample]
    static void FirstChapter(QuestShortcutViewModel shortcut)
    {
        var top = new QuestTopData
        {
            Main = Door("main", "The clerk's work", 0),
            Extra = Door("overtime", "", 2),
            Special = Door("payday", "", 2),
            Multi = Door("multi", "Lend a hand", 0),
        };
        shortcut.Data = new() { questTopData = top };
        shortcut.IsShow = true;
    }

    static QuestTopButtonData Door(string picture, string message, int chapter) =>
        new()
        {
            AssetId = $"quest_top_{picture}",
            Message = message,
            UnlockChapter = chapter,
            IsEnable = chapter == 0,
        };
}

static class QuestListPopupSamples
{
    [Sample]
    static void Some(QuestListPopupViewModel popup)
    {
        None(popup);
        popup.QuestDataList = Quests.Rows;
    }

    [Sample]
    static void None(QuestListPopupViewModel popup) =>
        popup.PopupData = new GenericPopupData
        {
            Title = I18nHelper.Get("QUEST_TITLE_CHARACTER"),
            ButtonType = PopupFooterButtonType.CLOSE,
        };
}

static class QuestDeckSelectPopupSamples
{
    [Sample]
    static void ThreeAndAnEmptyChair(QuestDeckSelectPopupViewModel popup) => Fill(popup, Quests.Battle());

    [Sample]
    static void Boosted(QuestDeckSelectPopupViewModel popup)
    {
        Fill(popup, Quests.Battle(static quest => quest.IsXBoostQuest = quest.IsContinueForbidden = true));
        popup.IsXBoostTime = true;
    }

    static void Fill(QuestDeckSelectPopupViewModel popup, QuestData quest)
    {
        Examples.UseSettings();
        Quests.Title(popup, "PARTY_SELECT");
        popup.QuestData = quest;
        popup.StartRequest = new() { quest = quest };
        popup.Stamina = 86;
        popup.ConsumeStamina = quest.Stamina;
        popup.DeckDataList.Add(
            new UserDeckData
            {
                LeaderCharacterId = Examples.CharacterOf(0).CharacterId,
                CharacterList = [.. Enumerable.Range(0, 3).Select(static i => new UserDeckCharacterData(Examples.CharacterOf(i)))],
            }
        );
    }
}

static class QuestAutoMatchingTypeConfirmPopupSamples
{
    [Sample]
    static void Friends(QuestAutoMatchingTypeConfirmPopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData();
        popup.AutoMatchingType = AutoMatchingType.CLOSED;
    }
}

static class QuestConditionCautionPopupSamples
{
    [Sample]
    static void Power(QuestConditionCautionPopupViewModel popup) => Fill(popup, Quests.Power);

    [Sample]
    static void RankAndPower(QuestConditionCautionPopupViewModel popup) => Fill(popup, Quests.Rank, Quests.Power);

    static void Fill(QuestConditionCautionPopupViewModel popup, params IConditionData[] lacking)
    {
        Quests.Title(popup, "CAUTION");
        popup.StartCondition = new() { UnsatisfiedCondition = lacking };
    }
}

static class QuestConditionInfoPopupSamples
{
    [Sample]
    static void All(QuestConditionInfoPopupViewModel popup)
    {
        Quests.Title(popup, "START_CONDITION");
        var quest = Quests.Battle(static quest => quest.DayCountLimit = 3);
        quest.ConditionSet = new ConditionSetData { Conditions = [Quests.Rank, Quests.Power] };
        popup.StartCondition = new() { RestrictedQuestData = quest };
    }
}

static class QuestDayCountCautionPopupSamples
{
    [Sample]
    static void Daily(QuestDayCountCautionPopupViewModel popup)
    {
        Quests.Title(popup, "CAUTION");
        popup.StartCondition = new() { RestrictedQuestData = Quests.Battle(static quest => quest.DayCountLimit = quest.DayCount = 3) };
    }
}

static class QuestDayCountUseConfirmPopupSamples
{
    [Sample]
    static void Total(QuestDayCountUseConfirmPopupViewModel popup)
    {
        Quests.Title(popup, "CAUTION");
        popup.StartCondition = new() { RestrictedQuestData = Quests.Battle(static quest => quest.TotalCountLimit = 5) };
    }
}

static class QuestKeyUseConfirmPopupSamples
{
    [Sample]
    static void None(QuestKeyUseConfirmPopupViewModel popup)
    {
        Quests.Title(popup, "ITEM_USE_CONFIRM");
        popup.KeyItem = new() { KeyItemData = Quests.Key, Quantity = 2 };
    }
}

static class QuestStaminaShortPopupSamples
{
    [Sample]
    static void WithoutItems(QuestStaminaShortPopupViewModel popup) => Quests.Title(popup, "STAMINA_SHORT");
}

static class QuestStaminaRecoveryItemUsePopupSamples
{
    [Sample]
    static void OneOfTwo(QuestStaminaRecoveryItemUsePopupViewModel popup)
    {
        Quests.Title(popup, "STAMINA_RECOVERY");
        popup.UserRecoveryItems.Add(new() { StaminaRecoveryItem = Examples.ItemOf("item-dew-drop") });
        var tonic = Examples.ItemOf("item-sunlit-tonic");
        popup.UserRecoveryItems.Add(new() { StaminaRecoveryItem = tonic, StaminaRecoveryUserItem = tonic });
    }
}

static class QuestStaminaRecoveryItemUseConfirmPopupSamples
{
    [Sample]
    static void Tonic(QuestStaminaRecoveryItemUseConfirmPopupViewModel popup)
    {
        Quests.Title(popup, "ITEM_USE_CONFIRM");
        popup.RecoveryItem = Examples.ItemOf("item-sunlit-tonic");
    }
}

static class QuestStaminaRecoveryStoneUseConfirmPopupSamples
{
    [Sample]
    static void TooFew(QuestStaminaRecoveryStoneUseConfirmPopupViewModel popup) => Quests.Title(popup, "STAMINA_RECOVERY");
}
