namespace Velto;

/// <summary>What the result pages show, and how they ask for popups.</summary>
public class BattleResultData
{
    public BattleResult? data;
    public StartBattleResult? startResultData;
    public Action? onBattleSkillFlashPopup;
    public Action<List<IFriendData>>? onFriendRequestButtonTappedHandler;
    public Action<IFriendData>? addFriendRequestList;
    public Action? onFriendMaxPopup;
    public Action? onShowFriendRequestBlurBg;
    public Action? onHideFriendRequestBlurBg;
    public Action? onFriendRequestCheckboxRemainConfirmPopup;
    public string? myBattleUserId;
    public InGameType ingameType;

    /// <summary>The battle ended before the game was started again; only its flashed skill is left to decide.</summary>
    public bool IsReboot => data is null && startResultData is not null;

    /// <summary>The other players who can be asked to be friends; after a hunt nobody is.</summary>
    public List<IFriendData> RequestableUsers =>
        data is null || ingameType == InGameType.HUNT
            ? []
            : [.. data.BattleResultUsers.Where(static user => user is { IsRequestable: true })];

    public bool HasSkillFlash() => data?.FlashSkill is not null || startResultData?.FlashSkill is not null;

    public bool HasBattleRewards() => data?.BattleRewards is [_, ..];

    public bool HasBattleScore() => data?.Score > 0;

    public bool HasFriendCapacity(IFriendData[] friendDataArray) => friendDataArray.Any(static friend => friend.IsRequestable);

    public bool IsFriendRequest() => data is { FriendSpaceCount: > 0 } && HasFriendCapacity(data.BattleResultUsers);
}
