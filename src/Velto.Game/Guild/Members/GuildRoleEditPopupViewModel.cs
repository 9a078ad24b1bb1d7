namespace Velto;

/// <summary>Picks another role for a member.</summary>
[Family(Loader = "Guild", Order = 13)]
public partial class GuildRoleEditPopupViewModel : GenericPopupViewModel
{
    public partial bool IsActiveLeader { get; set; }
    public partial bool IsActiveSubLeader { get; set; }
    public partial bool IsActiveMember { get; set; }
    public partial GuildRole Role { get; set; }
}
