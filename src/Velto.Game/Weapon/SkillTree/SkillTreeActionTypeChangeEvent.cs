namespace Velto;

/// <summary>Tells the tree what the popups over it have done.</summary>
public class SkillTreeActionTypeChangeEvent
{
    public SkillTreeActionType Type;
}
