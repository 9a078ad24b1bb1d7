namespace Velto;

/// <summary>The player's step of a stepwise offer, counted from 1.</summary>
public class StepCount
{
    public int LastStep { get; set; }
    public int Current { get; set; }
}
