/*
 * Carries the story's id and the back button's state to the view, and takes its reports back as
 * commands: progress while loading, then either a failure or the end, with true for a skipped
 * story.
 */
namespace Velto;

/// <summary>Shows a story between header and footer.</summary>
[Family(Loader = "ADV", Order = 1)]
public partial class ADVViewModel : ContentViewModel
{
    [Bound]
    public partial string? ADVId { get; set; }
    public partial Action? OnComplete { get; set; }
    public partial bool IsLoading { get; set; }

    [Bound]
    public partial bool IsBackButtonPressed { get; set; }

    [Command]
    public partial void ExecuteADVLoadComplete();

    [Command]
    public partial void ExecuteADVStoryComplete(bool arg);

    [Command]
    public partial void ExecuteADVLoadProgress(float arg);

    [Command]
    public partial void ExecuteADVLoadFailed();
}
