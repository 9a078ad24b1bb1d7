namespace Velto;

/// <summary>The result of a won battle, and the popups that its pages ask for.</summary>
[Family(Loader = "Battle", Order = 7)]
public partial class BattleResultViewModel : ViewModel
{
    public partial BattleResultBaseView? CurrentBattleResultView { get; set; }

    public partial BattleResult? BattleResultData { get; set; }

    /// <summary>Of a battle that was won earlier and whose flashed skill is still undecided.</summary>
    public partial StartBattleResult? StartBattleResultData { get; set; }

    /// <summary>Starts the pages, so it is set last.</summary>
    [Bound]
    public partial bool IsBattleResult { get; set; }

    [Bound]
    public partial bool IsShowingPopup { get; set; }

    /// <summary>The battle was found already won: there is no world behind the pages.</summary>
    [Bound]
    public partial bool IsDirectResult { get; set; }

    [Bound]
    public partial bool IsSoloMode { get; set; }

    [Bound]
    public partial bool IsTutorial { get; set; }

    [Bound]
    public partial InGameType InGameType { get; set; }

    [Bound]
    public partial string? MyBattleUserId { get; set; }

    public partial ObservableList<IFriendData> FriendRequestDataCollection { get; }

    [Command(Published = true)]
    public partial void ExecuteBattleResultComplete();

    [Command]
    public partial void ExecuteShowBattleResultFriendRequestPopup();

    [Command]
    public partial void ExecuteShowBattleResultSkillFlashPopup();

    [Command]
    public partial void ExecuteShowBattleResultFragmentsClearPopup();

    [Command]
    public partial void ExecuteShowBattleResultFragmentsOpenPopup();

    [Command]
    public partial void ExecuteShowBattleResultNotOverwriteSkillFlashConfirmPopup();

    [Command]
    public partial void ExecuteShowBattleResultOverWriteSkillFlashConfirmPopup();

    [Command]
    public partial void ExecuteShowBattleResultScoreDetailPopup();

    [Command]
    public partial void ExecuteShowFriendMaxPopup();

    [Command]
    public partial void ExecuteShowSelectFriendCellCautionPopup();

    [Command]
    public partial void ExecuteShowFriendRequestBlurBg();

    [Command]
    public partial void ExecuteHideFriendRequestBlurBg();

    [Command]
    public partial void ExecuteShowFriendRequestFinishConfirmPopup();

    [Command]
    public partial void ExecuteAddFriendRequestList(IFriendData friend);

    [Command]
    public partial void ExecuteBattleResultStart();

    [Command(Published = true)]
    public partial void ExecuteSetupInGameType(InGameType type);
}
