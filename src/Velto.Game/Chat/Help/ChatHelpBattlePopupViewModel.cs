namespace Velto;

/// <summary>The battle behind a call for help, and whether to join it.</summary>
[Family(Loader = "Chat", Order = 15)]
public partial class ChatHelpBattlePopupViewModel : GenericPopupViewModel
{
    public partial ChatHelpBattleData? BattleData { get; set; }

    /// <summary>The player has chosen to join.</summary>
    public partial bool IsConfirm { get; set; }

    [Bound]
    public partial bool IsSubInfoType { get; set; }

    [Command]
    public partial void ExecuteChangeChatQuestRescueInfoType();
}
