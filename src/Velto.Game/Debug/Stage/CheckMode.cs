namespace Velto.Tools;

/// <summary>The tools of the check scene.</summary>
public enum CheckMode
{
    NONE,
    STAGE_CHECK,
    SIMPLE_CHARA_CHECK,
}
