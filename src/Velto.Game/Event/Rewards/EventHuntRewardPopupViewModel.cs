namespace Velto;

/// <summary>The grade with which the player ended a hunt, and what it brought.</summary>
[Family(Loader = "Event", Order = 2)]
public partial class EventHuntRewardPopupViewModel : GenericPopupViewModel
{
    public partial EventTopData? Data { get; set; }
    public partial HuntGrade FixedGrade { get; set; }
}
