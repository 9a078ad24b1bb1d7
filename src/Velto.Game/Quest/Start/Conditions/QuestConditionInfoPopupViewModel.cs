namespace Velto;

/// <summary>Tells what a quest asks for, and how often it can still be played.</summary>
[Family(Loader = "Quest", Order = 4)]
public partial class QuestConditionInfoPopupViewModel : GenericPopupViewModel
{
    public partial QuestStartConditionData? StartCondition { get; set; }
}
