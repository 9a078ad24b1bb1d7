using static Velto.Workshop.ResultExamples;

namespace Velto.Workshop;

static class BattleResultSkillFlashPopupSamples
{
    [Sample]
    static void New(BattleResultSkillFlashPopupViewModel popup) => Fill(popup, isOverwrite: false);

    [Sample]
    static void Overwrite(BattleResultSkillFlashPopupViewModel popup) => Fill(popup, isOverwrite: true);

    static void Fill(BattleResultSkillFlashPopupViewModel popup, bool isOverwrite)
    {
        popup.PopupData = Titled("SKILL_FLASH");
        popup.BattleResultData = Flashed(isOverwrite);
    }
}

static class BattleResultFragmentsClearPopupSamples
{
    [Sample]
    static void Passive(BattleResultFragmentsClearPopupViewModel popup) => Fill(popup).IsPassive = true;

    [Sample]
    static void Special(BattleResultFragmentsClearPopupViewModel popup) => Fill(popup).IsSpecial = true;

    static BattleResultFragmentsClearPopupViewModel Fill(BattleResultFragmentsClearPopupViewModel popup)
    {
        popup.PopupData = Titled("BATTLE_RESULT_FRAGMENTS_CLEAR");
        popup.BattleResultData = Taught;
        popup.TargetCharaId = "c";
        return popup;
    }
}

static class BattleResultFragmentsOpenPopupSamples
{
    [Sample]
    static void Aria(BattleResultFragmentsOpenPopupViewModel popup)
    {
        popup.PopupData = Titled("BATTLE_RESULT_FRAGMENTS_OPEN_TITLE");
        popup.BattleResultData = Taught;
    }
}

static class BattleResultScoreDetailPopupSamples
{
    [Sample]
    static void AllRanks(BattleResultScoreDetailPopupViewModel popup)
    {
        popup.PopupData = Titled("BATTLE_RESULT_SCORE_DETAIL_TITLE");
        popup.BattleResultData = Scored;
    }
}

static class BattleResultFriendRequestPopupSamples
{
    [Sample]
    static void Two(BattleResultFriendRequestPopupViewModel popup)
    {
        popup.PopupData = Titled("FRIEND_REQUEST");
        Array.ForEach(Players[..2], popup.FriendsData.Add);
    }
}

static class FriendCellSamples
{
    [Sample]
    static void Friend(FriendCell cell) => cell.Setup(FriendTabType.LIST, Players[0], null);

    [Sample]
    static void Asking(FriendCell cell) => cell.Setup(FriendTabType.UNAPPROVED, Players[1], null);
}

static class BattleContinuePopupSamples
{
    [Sample]
    internal static void Enough(BattleContinuePopupViewModel popup)
    {
        popup.PopupData = Titled("CONTINUE");
        popup.Stone = 150;
        popup.NeededStone = 50;
        popup.ContinueLimitCount = 3;
        popup.CurrentContinueCount = 1;
    }

    [Sample]
    internal static void Short(BattleContinuePopupViewModel popup)
    {
        Enough(popup);
        popup.Stone = 20;
    }
}

static class BattleRetirePopupSamples
{
    [Sample]
    static void Asked(BattleRetirePopupViewModel popup) => popup.PopupData = Titled("RETIRE");
}

static class BattleOptionPopupSamples
{
    [Sample]
    static void Shared(BattleOptionPopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData { Title = "1-6 Ring Everything" };
        popup.DifficultyTitle = I18nHelper.Get("QUEST_DIFFICULTY_VERY_HARD");
        popup.IsAvailableFriendRescueRequest = true;
        popup.IsAvailableGuildRescueRequest = true;
        popup.IsAuto = true;
    }

    [Sample]
    static void Alone(BattleOptionPopupViewModel popup)
    {
        Shared(popup);
        popup.IsSoloPlayMode = true;
    }

    [Sample]
    static void BeforeTheStart(BattleOptionPopupViewModel popup)
    {
        Shared(popup);
        popup.IsPreRescue = true;
    }
}

static class BattleHuntOptionPopupSamples
{
    [Sample]
    static void Stocktaking(BattleHuntOptionPopupViewModel popup) => popup.PopupData = new GenericPopupData { Title = "Stocktaking" };
}

static class GroupRescueSelectPopupSamples
{
    [Sample]
    static void OneCalled(GroupRescueSelectPopupViewModel popup)
    {
        foreach (var (name, members) in ((string, int)[])[("The Ferry Crowd", 7), ("Soup <b>first</b>", 20), ("Mossgate Branch", 2)])
            popup.ChatGroupDataList.Add(
                new()
                {
                    GroupId = name,
                    Name = name,
                    UserCount = members,
                    latestLeaaderAssetId = "chara_human_001_L00_M00",
                    latestLeaderRarity = Rarity.SSR,
                }
            );
        popup.SelectedGroupIdList = ["Mossgate Branch"];
        popup.PopupData = new GenericPopupData();
    }
}
