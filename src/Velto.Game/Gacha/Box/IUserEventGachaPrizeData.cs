namespace Velto;

/// <summary>A prize of a box with the player's draws of it.</summary>
public interface IUserEventGachaPrizeData : IEventGachaPrizeData
{
    int Current { get; }
    int Remain { get; }
}
