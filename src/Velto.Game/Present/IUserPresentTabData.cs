namespace Velto;

/// <summary>One tab of the present box, as far as it was loaded.</summary>
public interface IUserPresentTabData
{
    PresentTab TabType { get; }

    /// <summary>The last page that was loaded; the presents are those of all pages up to it.</summary>
    int Page { get; }
    bool IsComplete { get; }

    /// <summary>What the presents were chosen by.</summary>
    PresentFilter? Filter { get; }
    List<IUserPresentData> Presents { get; }
}
