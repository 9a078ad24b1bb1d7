namespace Velto;

/// <summary>What follows from a phase's other values.</summary>
public interface IUserTrophyPhaseOptionalData
{
    bool IsOpenable { get; }
}
