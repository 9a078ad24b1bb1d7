namespace Velto;

/// <summary>Runs what was typed into a search box.</summary>
public interface IGuildSearchContainerDelegate
{
    void OnSearch(GuildSearchType type, string searchString);
}
