namespace Velto;

/// <summary>The offers have changed.</summary>
public class ExchangeReloadDataEvent
{
    public ExchangeContentType type;
    public string? eventScheduleId;
}
