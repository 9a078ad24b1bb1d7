namespace Velto;

/// <inheritdoc cref="IUserHappyBoxData"/>
public class UserHappyBoxData : HappyBoxData, IUserHappyBoxData
{
    public int CurrentDay { get; set; }
    public ITermData TermDate { get; set; } = null!;
    public DateTime LastReceivedDate { get; set; }
    public int Count { get; set; }
    public int Seed { get; set; }

    public UserHappyBoxData() { }

    public UserHappyBoxData(IHappyBoxData source)
        : base(source) { }
}
