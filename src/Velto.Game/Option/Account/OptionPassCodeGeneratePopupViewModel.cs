namespace Velto;

/// <summary>Gives out the code with which the account moves to another device.</summary>
[Family(Loader = "Option", Order = 2)]
public partial class OptionPassCodeGeneratePopupViewModel : GenericPopupViewModel
{
    [Bound]
    public partial string? UserId { get; set; }

    [Bound]
    public partial string? Password { get; set; }

    [Command]
    public partial void ExecuteApplied(Action<bool> arg);

    [Command]
    public partial void ExecuteUpdatePassword(string arg);
}
