namespace Velto;

/// <summary>One gear of a fighter's chain: its skill and the skill's level.</summary>
public class ChainSkillData(ISkillData? iData, int level)
{
    // A gear whose skill is unknown keeps its place, so that the others don't move up.
    public ISkillData SkillData { get; } = iData ?? new SkillData();
    public int level { get; } = iData is null ? 1 : level;
}
