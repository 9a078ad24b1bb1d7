namespace Velto;

/// <summary>Hears when another tab comes and when it has come.</summary>
public interface IGuildTabDelegate
{
    void OnChangeTabStart(int index, GuildSubContentBase target);
    void OnChangeTabEnd(int index, GuildSubContentBase target);
}
