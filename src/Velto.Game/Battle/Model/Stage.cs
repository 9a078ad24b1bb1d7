namespace Velto;

/// <summary>Where a battle takes place, and the waves of enemies that come there.</summary>
public class Stage
{
    /// <summary>Of the quest.</summary>
    public string Id { get; set; } = "";
    public string? FieldId { get; set; }
    public string? BgmId { get; set; }
    public Wave[] Waves { get; set; } = [];
}
