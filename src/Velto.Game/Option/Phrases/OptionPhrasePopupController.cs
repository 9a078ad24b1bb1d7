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

    protected override void UpdatePhrase(OptionPhrasePopupViewModel viewModel, List<IUserPhraseData> arg) => StartRoutine(Send(arg));

    async Routine Send(List<IUserPhraseData> phrases)
    {
        var work = WorkManager.OptionWork;
        var (isSent, _) = await Ask<List<IUserPhraseData>>(
            (done, fail) => work.ExecuteUpdatePhrase(phrases, done, fail, OnMissionComplete)
        );
        if (isSent)
            Publish(new PhraseChangeEvent { Phrases = [.. work.PhraseList] });
    }
}
