namespace Velto;

/// <inheritdoc cref="IUserTrophyPhaseData"/>
public class UserTrophyPhaseData : IUserTrophyPhaseData
{
    public int Quantity { get; set; }
    public string Description { get; set; } = "";
    public bool IsPhaseClear { get; set; }
    public bool IsOpened { get; set; }
    public string Hint { get; set; } = "";
    public List<IReward>? Rewards { get; set; }

    public UserTrophyPhaseData() { }

    public UserTrophyPhaseData(IUserTrophyPhaseData? source)
    {
        if (source is null)
            return;
        Quantity = source.Quantity;
        Description = source.Description;
        IsPhaseClear = source.IsPhaseClear;
        IsOpened = source.IsOpened;
        Hint = source.Hint;
        Rewards = source.Rewards;
    }

    public bool IsOpenable => IsPhaseClear && !IsOpened;

    public override string ToString() =>
        $"[UserTrophyPhaseData: Quantity={Quantity}, Description={Description}, IsPhaseClear={IsPhaseClear}, "
        + $"IsOpened={IsOpened}, IsOpenable={IsOpenable}, Rewards={Rewards}]";
}
