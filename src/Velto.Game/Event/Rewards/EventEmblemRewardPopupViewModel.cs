namespace Velto;

/// <summary>An emblem that the guild has won.</summary>
[Family(Loader = "Event", Order = 4)]
public partial class EventEmblemRewardPopupViewModel : GenericPopupViewModel
{
    public partial GuildEmblemCellData? Data { get; set; }
}
