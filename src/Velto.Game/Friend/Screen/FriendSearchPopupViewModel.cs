namespace Velto;

/// <summary>A player who was found.</summary>
[Family(Loader = "Friend", Order = 3)]
public partial class FriendSearchPopupViewModel : GenericPopupViewModel
{
    [Bound]
    public partial IFriendData? FriendData { get; set; }
}
