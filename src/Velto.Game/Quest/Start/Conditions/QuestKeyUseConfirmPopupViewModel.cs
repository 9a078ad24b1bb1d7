namespace Velto;

/// <summary>Asks before keys are spent on a quest.</summary>
[Family(Loader = "Quest", Order = 9)]
public partial class QuestKeyUseConfirmPopupViewModel : GenericPopupViewModel
{
    public partial QuestKeyItemUseData? KeyItem { get; set; }
    public partial QuestStartConditionConfirmData? ConfirmData { get; set; }

    [Command]
    public partial void ExecuteConfirmUseKey();
}
