namespace Velto;

/// <summary>Hears when an hour was moved.</summary>
public interface IGuildTimeEditViewDelegate
{
    void OnChangeCount(GuildTimeEditView view, int count);
}
