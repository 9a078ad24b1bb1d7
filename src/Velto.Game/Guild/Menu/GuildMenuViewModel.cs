namespace Velto;

/// <summary>What a player without a guild can do.</summary>
[Family(Loader = "Guild", Order = 3)]
public partial class GuildMenuViewModel : GuildContentViewModel;
