namespace Velto;

/// <inheritdoc cref="ISkillTree"/>
public class SkillTree : ISkillTree
{
    public int TreeNodeId { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
    public int Size { get; set; }
    public IParameterData? EffectParam { get; set; }
    public ISkillData? Skill { get; set; }
    public bool IsLearning { get; set; }

    public SkillTree() { }

    public SkillTree(ISkillTree? source)
    {
        if (source is null)
            return;
        TreeNodeId = source.TreeNodeId;
        X = source.X;
        Y = source.Y;
        Size = source.Size;
        EffectParam = new ParameterData(source.EffectParam);
        IsLearning = source.IsLearning;
    }
}
