namespace Velto;

/// <summary>Opens the result of a draw.</summary>
public class GachaResultContentData : ISubContentChangeData
{
    public string GachaDisplayId { get; set; } = "";
    public GachaDisplayData GachaDisplayData { get; set; } = null!;
    public GachaLabelType FixedLabel { get; set; }
    public IGachaDrawResultData drawResult = null!;
}
