namespace Velto;

/// <inheritdoc cref="ChatHelpBattlePopupViewModel"/>
public class ChatHelpBattlePopupController : ChatHelpBattlePopupControllerBase
{
    protected override void ChangeChatQuestRescueInfoType(ChatHelpBattlePopupViewModel viewModel) =>
        viewModel.IsSubInfoType = !viewModel.IsSubInfoType;
}
