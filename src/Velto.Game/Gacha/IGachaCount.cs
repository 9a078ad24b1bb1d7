namespace Velto;

/// <summary>How often the player has drawn: ever and today.</summary>
public interface IGachaCount
{
    int Total { get; }
    int Daily { get; }
}
