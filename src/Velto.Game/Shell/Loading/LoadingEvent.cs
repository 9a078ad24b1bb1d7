namespace Velto;

/// <summary>Covers the whole screen with the loading screen, or takes it away.</summary>
public class LoadingEvent
{
    public LoadingActionType actionType;
    public LoadingType type;
    public bool withTips;
    public TipsCategory tipsCategory;

    /// <summary>The screen is fully covered, or fully free again.</summary>
    public Action? onTransitionCompleted;

    /// <summary>The gauge follows <see cref="GenericProgressEvent"/> in place of the downloads.</summary>
    public bool isGenericProgress;
    public string? messageText;
}
