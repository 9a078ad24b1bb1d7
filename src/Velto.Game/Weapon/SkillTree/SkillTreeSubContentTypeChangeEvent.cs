namespace Velto;

/// <summary>The skill tree's screen is to show its other half.</summary>
public class SkillTreeSubContentTypeChangeEvent
{
    public SkillTreeSubContentType Type;
}
