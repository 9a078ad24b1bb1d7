namespace Velto;

/// <inheritdoc cref="IUserStoneData"/>
public class UserStoneData : IUserStoneData
{
    public int Current { get; set; }
    public int Earned { get; set; }
    public int Paid { get; set; }

    public UserStoneData() { }

    public UserStoneData(IUserStoneData? source)
    {
        if (source is null)
            return;
        Current = source.Current;
        Earned = source.Earned;
        Paid = source.Paid;
    }

    public override string ToString() => $"[UserStoneData: Current={Current}, Earned={Earned}, Paid={Paid}]";
}
