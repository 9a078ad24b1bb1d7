namespace Velto;

/// <summary>The player's stones, earned and bought.</summary>
public interface IUserStoneData
{
    int Current { get; }
    int Earned { get; }
    int Paid { get; }
}
