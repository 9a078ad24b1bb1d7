namespace Velto;

/// <summary>A tab and the page behind it.</summary>
public class GuildTabData(string name, GuildSubContentBase? view)
{
    public string name = name;
    public GuildSubContentBase? view = view;
}
