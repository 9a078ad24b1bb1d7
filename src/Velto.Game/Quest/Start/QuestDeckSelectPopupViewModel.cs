namespace Velto;

/// <summary>The last step before a battle: with which party, and who may join.</summary>
[Family(Loader = "Quest", Order = 11)]
public partial class QuestDeckSelectPopupViewModel : GenericPopupViewModel
{
    public partial IQuestData? QuestData { get; set; }
    public partial int Stamina { get; set; }
    public partial int ConsumeStamina { get; set; }
    public partial int CurrentDeckIndex { get; set; }
    public partial AutoMatchingType AutoMatchingType { get; set; }
    public partial BattleJoinType BattleJoinType { get; set; }
    public partial QuestStartRequestEvent? StartRequest { get; set; }
    public partial string? BattleId { get; set; }
    public partial IEventScheduleData? EventScheduleData { get; set; }
    public partial bool IsXBoostTime { get; set; }
    public partial ObservableList<IUserDeckData> DeckDataList { get; }

    /// <param name="arg">To the right.</param>
    [Command]
    public partial void ExecuteChangeCurrentDeck(bool arg);

    [Command]
    public partial void ExecuteChangeAutoMatchingType(AutoMatchingType arg);

    public IUserDeckData? CurrentDeck => DeckDataList.FirstOrDefault(deck => deck.DeckIndex == CurrentDeckIndex);
}
