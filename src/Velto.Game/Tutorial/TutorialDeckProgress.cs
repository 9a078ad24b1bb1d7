namespace Velto;

/// <summary>Steps within the tutorial's deck editing.</summary>
public enum TutorialDeckProgress
{
    START,
    RECOMMEND,
    AFTER_RECOMMEND,
    END,
}
