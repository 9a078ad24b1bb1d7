namespace Pallo.Entity;

/// <summary>One presence of a user at the service.</summary>
public interface IReadOnlyUserSession
{
    string? userId { get; }
    string? sessionId { get; }
}
