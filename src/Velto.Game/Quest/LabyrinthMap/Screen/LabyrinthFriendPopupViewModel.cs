namespace Velto;

/// <summary>The friends who are on one floor of a labyrinth.</summary>
[Family(Loader = "LabyrinthMap", Order = 2)]
public partial class LabyrinthFriendPopupViewModel : GenericPopupViewModel
{
    public partial List<IFriendData>? FriendList { get; set; }
}
