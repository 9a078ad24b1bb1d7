namespace Velto;

/// <summary>Asks whether a page of an event may open.</summary>
public class EventCheckData
{
    public MapEventContentType eventContentType;
    public EventTopData eventTopData = null!;
    public Action<bool>? onValidate;
}
