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
        StartRoutine(Update(viewModel, arg));

    // After a refusal everything that was written is still there.
    async Routine Update(OptionPhrasePopupViewModel popup, List<IUserPhraseData> phrases)
    {
        var work = WorkManager.OptionWork;
        if (!await Call((done, fail) => work.ExecuteUpdatePhrase(phrases, _ => done(), fail, OnMissionComplete)))
            return;
        Publish(new PhraseChangeEvent { Phrases = [.. work.PhraseList] });
        ClosePopup(popup);
    }
}
