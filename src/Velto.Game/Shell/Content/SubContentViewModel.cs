namespace Velto;

/// <summary>Base of the pages between which a content switches.</summary>
[Family(Loader = "OutGame", Order = 4)]
public partial class SubContentViewModel : ViewModel;
