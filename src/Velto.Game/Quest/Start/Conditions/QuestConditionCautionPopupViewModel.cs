namespace Velto;

/// <summary>Tells what rank or strength the player lacks for a quest.</summary>
[Family(Loader = "Quest", Order = 3)]
public partial class QuestConditionCautionPopupViewModel : GenericPopupViewModel
{
    public partial QuestStartConditionData? StartCondition { get; set; }

    [Command]
    public partial void ExecuteGotoDeckView();
}
