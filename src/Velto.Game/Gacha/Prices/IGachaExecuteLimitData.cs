namespace Velto;

/// <summary>How often a draw may be made; 0 is no limit.</summary>
public interface IGachaExecuteLimitData
{
    int Daily { get; }
    int Total { get; }
}
