namespace Pallo.Entity;

/// <summary>What a room is like; none where nothing was said.</summary>
public interface IReadOnlyRoomOptions
{
    string? title { get; }
    string? description { get; }
    string[]? tags { get; }
    bool? hidden { get; }
    bool? locked { get; }
    int? maxSessions { get; }
}
