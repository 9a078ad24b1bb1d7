namespace Velto;

/// <summary>Steps within the tutorial's weapon growth.</summary>
public enum TutorialEnhanceProgress
{
    START,
    ENHANCE_CONFIRM,
    ENHNACE_ANIMATION,
    EVOLVE_TREE,
    EVOLVE_TREE_CONFIRM,
    EVOLVE_TREE_COMPLETED,
    END,
}
