namespace Velto;

/// <summary>One who strikes, as a cut-in shows him.</summary>
public class LabyrinthSpCutinInfo
{
    public int CharaIndex { get; set; }
    public string CharaId { get; set; } = "";
    public string? SkillName { get; set; }
}
