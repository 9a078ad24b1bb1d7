namespace Velto;

/// <summary>Stands in for every screen that does not exist yet.</summary>
[Family(Loader = "OutGame", Order = 6)]
public partial class LaterViewModel : ContentViewModel;
