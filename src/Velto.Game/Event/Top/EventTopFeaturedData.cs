namespace Velto;

/// <summary>Something that an event shows off, and its place.</summary>
public class EventTopFeaturedData
{
    public IEventScheduleFeatureData Featured { get; set; }
    public int DisplayOrder { get; set; }

    public EventTopFeaturedData(IEventScheduleFeatureData featured, int displayOrder)
    {
        Featured = featured;
        DisplayOrder = displayOrder;
    }
}
