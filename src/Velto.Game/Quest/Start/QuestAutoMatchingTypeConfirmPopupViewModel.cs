namespace Velto;

/// <summary>Explains who may join a battle of that kind.</summary>
[Family(Loader = "Quest", Order = 13)]
public partial class QuestAutoMatchingTypeConfirmPopupViewModel : GenericPopupViewModel
{
    public partial AutoMatchingType AutoMatchingType { get; set; }

    [Command]
    public partial void ExecuteCheckHiddenPopup(bool arg);
}
