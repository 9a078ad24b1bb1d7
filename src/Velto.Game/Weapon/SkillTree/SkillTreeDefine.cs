namespace Velto;

/// <summary>Vocabulary and sounds of the skill tree.</summary>
public static class SkillTreeDefine
{
    public enum ParameterType
    {
        NONE,
        PHYSICAL_ATTACK,
        PHYSICAL_DEFENCE,
        MAGIC_ATTACK,
        MAGIC_DEFENCE,
        HP,
        SPEED,
        CRITICAL,
    }

    public enum NodeType
    {
        NONE,
        PARAMETER,
        SKILL,
    }

    public enum CameraMode
    {
        FAR,
        NEAR,
    }

    public const string SE_SKILLTREE_00 = "se_skilltree_00",
        SE_SKILLTREE_01 = "se_skilltree_01",
        SE_SKILLTREE_03 = "se_skilltree_03",
        SE_SKILLTREE_04 = "se_skilltree_04";
}
