namespace Velto;

/// <summary>Edits the phrases for the chat.</summary>
[Family(Loader = "Option", Order = 4)]
public partial class OptionPhrasePopupViewModel : GenericPopupViewModel
{
    public partial ObservableList<IUserPhraseData> PhraseList { get; }

    [Command]
    public partial void ExecuteUpdatePhrase(List<IUserPhraseData> arg);
}
