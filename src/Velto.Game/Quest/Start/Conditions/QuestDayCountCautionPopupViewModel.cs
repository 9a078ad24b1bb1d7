namespace Velto;

/// <summary>Tells that a quest has been played as often as it can be.</summary>
[Family(Loader = "Quest", Order = 10)]
public partial class QuestDayCountCautionPopupViewModel : GenericPopupViewModel
{
    public partial QuestStartConditionData? StartCondition { get; set; }
}
