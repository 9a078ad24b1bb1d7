namespace Velto;

/// <summary>What lists of weapons and characters are sorted by.</summary>
public interface IUserSortData : IUserNarrowingData
{
    int Level { get; }
    IParameterData Param { get; }
    int TotalPower { get; }
    long CreateTime { get; }
    int LimitBreak { get; }
    int BookNumber { get; }
}
