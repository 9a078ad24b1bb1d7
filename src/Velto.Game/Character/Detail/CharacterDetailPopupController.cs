namespace Velto;

/// <summary>Leads on to a character's limit break or to its quests.</summary>
public class CharacterDetailPopupController : CharacterDetailPopupControllerBase
{
    protected override void CharaDetailFooterButtonClicked(CharacterDetailPopupViewModel viewModel, OutGameContentsType arg)
    {
        if (viewModel.UserCharacter is not { } character || arg is not (OutGameContentsType.CharacterLimitBreak or OutGameContentsType.Map))
            return;
        if (arg == OutGameContentsType.Map)
        {
            OpenCharacterQuestListPopup(character);
            return;
        }
        ClosePopupProcess(viewModel);
        Publish(
            new ContentChangeEvent
            {
                content = arg,
                nextSubContentData = new CharacterLimitBreakSubcontentData { characterId = character.CharacterId },
            }
        );
    }

    void OpenCharacterQuestListPopup(IUserCharacterData character) =>
        PopupRequests.PublishPopup<QuestListPopupViewModel>(
            Kernel,
            (popup, frame) =>
            {
                frame.Title = I18nHelper.Get("QUEST_TITLE_CHARACTER");
                frame.ButtonType = PopupFooterButtonType.CLOSE;
                popup.Id = nameof(QuestListPopupViewModel);
                popup.QuestDataList = WorkManager.QuestWork.GetCharacterQuestsFromGroup(character.QuestGroupId);
                popup.CurrentListInfoType = QuestListInfoType.TitleAndLimitation;
            },
            stashCurrentPopup: true
        );
}
