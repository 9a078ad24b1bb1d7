namespace Velto;

/// <summary>A node of a weapon's skill tree.</summary>
public interface ISkillTree
{
    int TreeNodeId { get; }
    int X { get; }
    int Y { get; }
    int Size { get; }
    IParameterData? EffectParam { get; }
    ISkillData? Skill { get; }
    bool IsLearning { get; }
}
