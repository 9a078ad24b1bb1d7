namespace Velto;

/// <summary>One of the player's points, such as stamina or gold.</summary>
public interface IUserPointData
{
    PointType Type { get; }
    int Current { get; }
    int Min { get; }
    int Max { get; }
    long LastDecreased { get; }
    long LastRecovered { get; }
}
