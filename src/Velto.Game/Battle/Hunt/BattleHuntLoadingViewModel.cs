namespace Velto;

/// <summary>The lobby in which the players of a hunt gather.</summary>
[Family(Loader = "Battle", Order = 22)]
public partial class BattleHuntLoadingViewModel : ViewModel
{
    [Bound]
    public partial bool IsActive { get; set; }

    [Bound]
    public partial IUserPhraseData[]? PhraseDataList { get; set; }

    [Bound]
    public partial int RemainingSec { get; set; }

    [Bound]
    public partial LoadingViewModel? LoadingVM { get; set; }

    [Bound]
    public partial ObservableList<InGameHuntLoadingCharaCreateInfo> CharaCreateInfos { get; }

    [Bound]
    public partial ObservableList<ChatMessageData> OnPublishMessageData { get; }

    [Command]
    public partial void ExecuteHuntLoadingSendPhrase(string phrase);

    [Command]
    public partial void ExecuteHuntLoadingComplete();
}
