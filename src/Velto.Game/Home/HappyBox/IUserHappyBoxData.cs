namespace Velto;

/// <summary>The player's days with a happy box.</summary>
public interface IUserHappyBoxData : IHappyBoxData
{
    int CurrentDay { get; }
    ITermData TermDate { get; }
    DateTime LastReceivedDate { get; }
    int Count { get; }
    int Seed { get; }
}
