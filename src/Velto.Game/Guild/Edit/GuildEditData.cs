namespace Velto;

/// <summary>A guild's name, emblem and rules while they are edited.</summary>
public class GuildEditData
{
    public string name = "";
    public string description = "";
    public string emblemId = "";
    public bool isAutoApprove;
    public List<GuildEmblemCellData> emblems = [];
    public bool isEditNameEnabled;
    public int taxRate;
    public EditMode editMode;

    public enum EditMode
    {
        CREATE,
        EDIT,
    }
}
