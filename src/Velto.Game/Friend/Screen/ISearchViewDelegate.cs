namespace Velto;

/// <summary>Who looks for another player by ID.</summary>
public interface ISearchViewDelegate
{
    void OnSearch(int userId);

    /// <summary>The player's own ID is on the clipboard now.</summary>
    void OnCopy();
}
