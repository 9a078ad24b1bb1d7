namespace Velto;

/// <summary>The weapons that have an evolution before them.</summary>
public class WeaponEvolutionGridListView : WeaponGridListView
{
    /// <summary>Whether the player has all that an evolution needs.</summary>
    public Func<IUserWeaponData, bool> IsReady { get; set; } = static weapon => weapon.CanEvolution;

    protected override void BeforeUpdate(WeaponCellView cell, int index) => ((WeaponEvolutionCellView)cell).IsReady = IsReady;
}
