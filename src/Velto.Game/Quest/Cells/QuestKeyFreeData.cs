namespace Velto;

/// <summary>Whether a quest needs no key now, and for how long.</summary>
public class QuestKeyFreeData
{
    public bool IsKeyFreeTime { get; set; }
    public string? KeyFreeRemainTime { get; set; }
}
