namespace Velto;

/// <summary>The weapons that have an evolution before them.</summary>
public class WeaponEvolutionGridListView : WeaponGridListView;
