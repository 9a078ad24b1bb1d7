namespace Velto;

/// <summary>What has happened to a weapon's skill tree, or in the popups that ask about it.</summary>
public enum SkillTreeActionType
{
    NONE,
    COMPLETE_CANCEL,
    COMPLETE,
    COMPLETED,
    RESET,
    AFTER_RESET,
    RESET_CANCEL,
}
