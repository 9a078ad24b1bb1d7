namespace Velto;

/// <summary>The stock of a tab has changed.</summary>
public class ItemUpdateEvent
{
    public ItemSubContentType type;
}
