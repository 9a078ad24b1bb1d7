namespace Velto;

/// <summary>Moves the hours of the guild's stronger rewards.</summary>
[Family(Loader = "Guild", Order = 11)]
public partial class GuildXBoostEditPopupViewModel : GenericPopupViewModel
{
    public partial List<DateTime>? XBoostTimes { get; set; }
    public partial bool IsEditEnabled { get; set; }
}
