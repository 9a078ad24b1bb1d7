namespace Velto;

/// <summary>A guild about to be founded, and what that costs.</summary>
[Family(Loader = "Guild", Order = 8)]
public partial class GuildCreateConfirmPopupViewModel : GenericPopupViewModel
{
    public partial IGuildData? Guild { get; set; }
}
