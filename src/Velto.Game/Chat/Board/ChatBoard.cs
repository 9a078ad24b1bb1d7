namespace Velto;

/// <summary>What was said in one place, the newest at the bottom.</summary>
/// <remarks>It reads the list live, and shows at most one change a frame, however many messages come.</remarks>
public class ChatBoard : Component, ICellSource, IChatBoardAction
{
    const float WIDTH = 1080;

    [Scene]
    VeltoVerticalList _tableView;

    [Scene]
    Label _noMessage;

    readonly Dictionary<ChatMessageType, IChatCellContentLayout> _measures = [];

    // Measuring a text costs more than all the rest, and what was said stays as it is.
    readonly Dictionary<ChatMessageData, float> _heights = [];
    ChatMessageList? _list;
    IChatBoardAction? _action;
    bool _isChanged;

    /// <summary>The screen around it says itself why there is nothing to read.</summary>
    public bool IsMute { get; set; }

    /// <summary>The text while there is nothing to read.</summary>
    public string EmptyText
    {
        set => _noMessage.Text = value;
    }

    protected override void OnWake() => _tableView.Source = this;

    public void Setup(IChatBoardAction action) => _action = action;

    public virtual void UpdateList(ChatMessageList? list)
    {
        if (_list != list || _heights.Count > 2 * list?.Count)
            _heights.Clear();
        _list = list;
        _isChanged = true;
        _noMessage.Object.Active = !IsMute && list is not { Count: > 0 };
    }

    protected override void OnLateFrame()
    {
        if (!_isChanged)
            return;
        _isChanged = false;
        _tableView.ReloadNow();
        ScrollToRecent();
    }

    public void ScrollToRecent() => _tableView.Position = _tableView.Reach;

    // ---- taps

    public virtual void OnShowProfile(ChatMessageData data) => _action?.OnShowProfile(data);

    public virtual void OnJoinQuest(ChatMessageData data) => _action?.OnJoinQuest(data);

    public virtual void OnJoinGroupChat(ChatMessageData data) => _action?.OnJoinGroupChat(data);

    // ---- rows

    public virtual int CellCount(TableView table) => _list?.Count ?? 0;

    public virtual Vector2 CellSize(TableView table, int index)
    {
        if (_list is null || index >= _list.Count)
            return default;
        var message = _list[index];
        if (!_heights.TryGetValue(message, out var height))
            _heights[message] = height = MeasureOf(message.MessageType).GetContentHeight(message);
        return new(WIDTH, height);
    }

    IChatCellContentLayout MeasureOf(ChatMessageType type)
    {
        if (_measures.TryGetValue(type, out var measure))
            return measure;
        TableCell cell = type switch
        {
            ChatMessageType.INVITE => Template.For<ChatInviteCell>().Create(Object),
            >= ChatMessageType.HELP_FRIEND and <= ChatMessageType.HELP_GUILD => Template.For<ChatHelpCell>().Create(Object),
            ChatMessageType.TIME => Template.For<ChatTimeCell>().Create(Object),
            _ => Template.For<ChatBaseCell>().Create(Object),
        };
        cell.Object.Active = false;
        return _measures[type] = (IChatCellContentLayout)cell;
    }

    public virtual TableCell? CellAt(TableView table, int index)
    {
        if (_list is null || index >= _list.Count)
        {
            Log.Error("data is null");
            return null;
        }
        var message = _list[index];
        return message.MessageType switch
        {
            ChatMessageType.INVITE => table.Reuse<ChatInviteCell>().UpdateData(message, this),
            >= ChatMessageType.HELP_FRIEND and <= ChatMessageType.HELP_GUILD => table.Reuse<ChatHelpCell>().UpdateData(message, this),
            ChatMessageType.TIME => table.Reuse<ChatTimeCell>().UpdateData(message),
            _ => table.Reuse<ChatBaseCell>().UpdateData(message, this),
        };
    }
}
