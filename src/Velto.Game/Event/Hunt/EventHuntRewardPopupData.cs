namespace Velto;

/// <summary>Shows the rewards of a hunt.</summary>
public class EventHuntRewardPopupData
{
    public EventTopData EventTopData { get; set; } = null!;
    public Action? Callback { get; set; }
}
