namespace Velto;

/// <summary>Which story the story screen plays, and what comes after it.</summary>
public class ADVInitSubContentData : ISubContentChangeData
{
    public string advId = "";
    public Action? onADVComplete;
}
