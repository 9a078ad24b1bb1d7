namespace Velto;

/// <summary>The step of the continue question: the offer, or the second thought before giving up or paying.</summary>
public enum ContinueRemindType
{
    NONE,
    RETIRE,
    CONTINUE,
}
