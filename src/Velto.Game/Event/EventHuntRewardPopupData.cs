#nullable disable

namespace Velto;

/// <summary>Shows the rewards of a hunt.</summary>
public class EventHuntRewardPopupData
{
    public EventTopData EventTopData { get; set; }
    public Action Callback { get; set; }
}
