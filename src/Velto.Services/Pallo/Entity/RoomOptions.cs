namespace Pallo.Entity;

public sealed partial class RoomOptions : IReadOnlyRoomOptions
{
    string? IReadOnlyRoomOptions.title => HasTitle ? Title : null;
    string? IReadOnlyRoomOptions.description => HasDescription ? Description : null;
    IReadOnlyList<string> IReadOnlyRoomOptions.tags => Tags;
    bool? IReadOnlyRoomOptions.hidden => HasHidden ? Hidden : null;
    bool? IReadOnlyRoomOptions.locked => HasLocked ? Locked : null;
    int? IReadOnlyRoomOptions.maxSessions => HasMaxSessions ? MaxSessions : null;

    /// <summary>Takes over everything, also what is not set there; tags only when there are some.</summary>
    public void CopyFrom(RoomOptions? options)
    {
        if (options is null)
            return;
        string[] tags = [.. options.Tags.Count > 0 ? options.Tags : Tags];
        ClearTitle();
        ClearDescription();
        ClearHidden();
        ClearLocked();
        ClearMaxSessions();
        MergeFrom(options);
        Tags.Clear();
        Tags.Add(tags);
    }
}
