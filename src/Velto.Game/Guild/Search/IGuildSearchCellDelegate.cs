namespace Velto;

/// <summary>Asks to join the guild of a row, or takes that back.</summary>
public interface IGuildSearchCellDelegate
{
    void OnPending(GuildSearchCellData data);
    void OnCancel(GuildSearchCellData data);
}
