namespace Velto;

/// <summary>Takes the code of an account that moves here.</summary>
[Family(Loader = "Option", Order = 3)]
public partial class OptionPassCodeInputPopupViewModel : GenericPopupViewModel
{
    [Bound]
    public partial string? UserId { get; set; }

    [Bound]
    public partial string? Password { get; set; }

    [Command]
    public partial void ExecuteApplyUserMigration(string arg);

    [Command]
    public partial void ExecuteSetUserId(string arg);

    [Command]
    public partial void ExecuteSetPassword(string arg);
}
