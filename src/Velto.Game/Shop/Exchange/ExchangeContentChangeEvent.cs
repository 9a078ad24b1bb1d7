namespace Velto;

/// <summary>Switches between the usual offers and those of an event.</summary>
public class ExchangeContentChangeEvent
{
    public ExchangeContentType type;
    public string? eventScheduleId;
}
