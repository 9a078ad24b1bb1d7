namespace Velto;

/// <inheritdoc cref="IUserPresentTabData"/>
public class UserPresentTabData : IUserPresentTabData
{
    public PresentTab TabType { get; set; }
    public int Page { get; set; }
    public bool IsComplete { get; set; }
    public PresentFilter? Filter { get; set; }
    public List<IUserPresentData> Presents { get; set; } = [];

    public override string ToString() => $"[UserPresentTabData: TabType={TabType}, Page={Page}, Presents={Presents?.Count}]";
}
