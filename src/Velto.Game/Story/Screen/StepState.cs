namespace Velto;

/// <summary>At END the words are complete and the next tap is invited.</summary>
public enum StepState
{
    READY,
    START,
    END,
}
