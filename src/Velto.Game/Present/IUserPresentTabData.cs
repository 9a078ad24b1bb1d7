namespace Velto;

/// <summary>A page of one tab of the present box.</summary>
public interface IUserPresentTabData
{
    PresentTab TabType { get; }
    int Page { get; }
    List<IUserPresentData> Presents { get; }
}
