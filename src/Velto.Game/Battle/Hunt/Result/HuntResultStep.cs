namespace Velto;

/// <summary>How far the page of a hunt's score has come.</summary>
public enum HuntResultStep
{
    NONE,
    STEP1,
    STEP2,
    STEP3,
}
