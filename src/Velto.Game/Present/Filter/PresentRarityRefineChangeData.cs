namespace Velto;

/// <summary>A rarity was taken into the list or out of it.</summary>
public class PresentRarityRefineChangeData
{
    public Rarity presentRarityType;
    public bool IsSelected;
}
