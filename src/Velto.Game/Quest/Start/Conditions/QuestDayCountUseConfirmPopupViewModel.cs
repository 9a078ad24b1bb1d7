namespace Velto;

/// <summary>Asks before one of a limited number of tries is spent.</summary>
[Family(Loader = "Quest", Order = 12)]
public partial class QuestDayCountUseConfirmPopupViewModel : GenericPopupViewModel
{
    public partial QuestStartConditionConfirmData? ConfirmData { get; set; }
    public partial IUserHuntOutGameData? UserHuntData { get; set; }
    public partial QuestStartConditionData? StartCondition { get; set; }

    [Command]
    public partial void ExecuteConfirmQuestDayCountUse();
}
