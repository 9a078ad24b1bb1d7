namespace Velto;

/// <summary>A guild that the player can ask to join.</summary>
public class GuildSearchCellData : UserGuildData, IGuildCellData
{
    public CellType Type { get; set; }

    public GuildSearchCellData() { }

    public GuildSearchCellData(IUserGuildData source)
        : base(source) { }

    public enum CellType
    {
        NONE,
        PENDING,
        CANCEL,
    }
}
