namespace Velto;

/// <summary>The guild screen: the frame around its pages.</summary>
[Family(Loader = "Guild", Order = 1)]
public partial class GuildViewModel : ContentViewModel
{
    [Bound]
    public partial string? Title { get; set; }

    [Bound]
    public partial bool IsActiveTitle { get; set; }
}
