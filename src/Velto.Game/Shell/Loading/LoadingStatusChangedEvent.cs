namespace Velto;

/// <summary>What the loading screen says under its gauge.</summary>
public class LoadingStatusChangedEvent
{
    public string? CurrentStatusMessage { get; set; }
}
