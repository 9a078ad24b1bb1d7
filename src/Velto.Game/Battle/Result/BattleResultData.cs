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
}
