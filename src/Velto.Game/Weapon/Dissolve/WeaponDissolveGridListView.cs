namespace Velto;

/// <summary>The weapons of one position that can be given up.</summary>
public class WeaponDissolveGridListView : WeaponGridListView;
