namespace Velto;

/// <summary>Opens the draw screen at a page.</summary>
public class GachaDetailContentData : ISubContentChangeData
{
    public string DisplayId { get; set; } = "";
}
