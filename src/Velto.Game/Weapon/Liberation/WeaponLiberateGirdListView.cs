namespace Velto;

/// <summary>The weapons that have grown as far as they can.</summary>
public class WeaponLiberateGirdListView : WeaponGridListView;
