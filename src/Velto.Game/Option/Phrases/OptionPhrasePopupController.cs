namespace Velto;

/// <summary>Sends the phrases that were changed, and tells the chat.</summary>
public class OptionPhrasePopupController : OptionPhrasePopupControllerBase
{
    protected override void InitializeOptionPhrasePopup(OptionPhrasePopupViewModel viewModel)
    {
        base.InitializeOptionPhrasePopup(viewModel);
        WorkManager.OptionWork.Init();
        foreach (var phrase in WorkManager.OptionWork.PhraseList)
            viewModel.PhraseList.Add(phrase);
    }

    protected override void UpdatePhrase(OptionPhrasePopupViewModel viewModel, List<IUserPhraseData> arg) =>
        WorkManager.OptionWork.ExecuteUpdatePhrase(
            arg,
            _ => Publish(new PhraseChangeEvent { Phrases = [.. WorkManager.OptionWork.PhraseList] }),
            OnApiError,
            OnMissionComplete
        );
}
