namespace Velto;

/// <summary>Stamps and phrases between the players of a battle.</summary>
[Family(Loader = "Battle", Order = 4)]
public partial class BattleChatViewModel : ViewModel
{
    [Bound]
    public partial bool IsEnable { get; set; }

    [Bound]
    public partial string[]? PhraseList { get; set; }

    /// <summary>Each message is added and at once removed.</summary>
    [Bound]
    public partial ObservableList<ChatMessageData> OnPublishBattleMessageData { get; }

    [Bound]
    public partial ObservableList<string> BattleStamps { get; }

    [Command]
    public partial void ExecuteSendBattleStamp(string stampId);

    [Command]
    public partial void ExecuteSendPhrase(string phrase);

    [Command]
    public partial void ExecuteBattleStampLoaded();
}
