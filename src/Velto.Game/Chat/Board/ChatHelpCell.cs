namespace Velto;

/// <summary>A row with a call for help, which can be answered for two minutes.</summary>
public class ChatHelpCell : TableCell, IChatCellContentLayout
{
    [Scene]
    ChatHelpCellParts _otherParts,
        _myParts;
    Routine? _updateJoinButton;
    (ChatHelpCellParts Parts, ChatMessageData Data)? _shown;

    public ChatHelpCellParts GetParts(bool isSelf) => isSelf ? _myParts : _otherParts;

    ChatHelpCellParts TakeParts(bool isSelf)
    {
        _myParts.Object.Active = isSelf;
        _otherParts.Object.Active = !isSelf;
        return GetParts(isSelf);
    }

    public void SetActiveThumb(ChatMessageData data, bool active) => GetParts(data.IsSelf).SetActiveThumb(active);

    public float GetContentHeight(ChatMessageData data)
    {
        var parts = TakeParts(data.IsSelf);
        parts.UpdateMessage(data.Message);
        return parts.ContentHeight;
    }

    public ChatHelpCell UpdateData(ChatMessageData data, IChatBoardAction? action)
    {
        var parts = TakeParts(data.IsSelf);
        parts.UpdateData(data, action);
        _updateJoinButton?.Stop();
        _shown = (parts, data);
        return this;
    }

    // Not at once: the table switches its rows on after they are filled.
    protected override void OnFrame()
    {
        if (_shown is not { } shown)
            return;
        _shown = null;
        _updateJoinButton = Run(UpdateJoinButton(shown.Parts, shown.Data, null));
    }

    public static async Routine UpdateJoinButton(ChatHelpCellParts parts, ChatMessageData data, Action? onComplete)
    {
        var age = (float)(DateUtils.UtcNowDateTime() - data.Time).TotalSeconds;
        var remaining = data.IsSelf ? 0 : VeltoConfig.HELP_OPEN_INTERVAL_SEC - age;
        if (remaining > 0 && !data.ForceDisableJoinQuest)
            parts.EnableJoinButton();
        for (; remaining > 0 && !data.ForceDisableJoinQuest; remaining -= Clock.RealDelta)
            await Wait.Frame;
        parts.DisableJoinButton();
        onComplete?.Invoke();
    }
}
