namespace Velto;

/// <summary>Lets the player change the name.</summary>
[Family(Loader = "Profile", Order = 2)]
public partial class ChangeNamePopupViewModel : GenericPopupViewModel
{
    public partial string? UserName { get; set; }

    [Command]
    public partial void ExecuteChangeName(string arg);
}
