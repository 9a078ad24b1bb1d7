namespace Velto;

/// <summary>Whether the current challenge was cleared when the missions were last shown.</summary>
public class ChallengeMissionLocalData
{
    public bool IsPhaseClear { get; set; }
}
