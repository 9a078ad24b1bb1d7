namespace Velto;

/// <summary>The player's place in a stepwise offer.</summary>
public interface IUserStepGachaSetGroupData
{
    int CurrentStep { get; }
    int TotalStep { get; }
}
