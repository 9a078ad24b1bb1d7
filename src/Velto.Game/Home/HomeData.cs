namespace Velto;

/// <inheritdoc cref="IHomeData"/>
public class HomeData : IHomeData
{
    public int LastCharacterIndex { get; set; }
    public string LastAdvBgName { get; set; } = "";
    public long LastAccessDate { get; set; }
    public bool IsChallengeMissionWindowClose { get; set; }
}
