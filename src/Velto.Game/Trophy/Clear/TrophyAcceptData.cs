namespace Velto;

/// <summary>The player takes a mission's reward.</summary>
public class TrophyAcceptData
{
    public TrophyCellData Data = null!;
    public Action? CallBack;
}
