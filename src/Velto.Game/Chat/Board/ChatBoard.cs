namespace Velto;

/// <summary>What was said in one place, the newest at the bottom.</summary>
/// <remarks>It follows the list by itself, and shows at most one change a frame, however many messages come. Who reads older ones keeps his place.</remarks>
public class ChatBoard : Component, ICellSource, IChatBoardAction
{
    const float WIDTH = 1080,
        NEAR_END = 60;

    [Scene]
    VeltoVerticalList _tableView;

    [Scene]
    Label _noMessage;

    readonly Dictionary<ChatMessageType, IChatCellContentLayout> _measures = [];

    // Measuring a text costs more than all the rest, and what was said stays as it is.
    readonly Dictionary<ChatMessageData, float> _heights = [];

    // As the table has them; the list may have changed since.
    readonly List<ChatMessageData> _rows = [];
    ChatMessageList? _list;
    IChatBoardAction? _action;
    bool _isChanged;
    int _version;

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
        if (_list != list)
            _rows.Clear();
        _list = list;
        _isChanged = true;
    }

    protected override void OnLateFrame()
    {
        var version = _list?.Version ?? 0;
        if (!_isChanged && version == _version)
            return;
        _isChanged = false;
        _version = version;
        if (_heights.Count > 2 * _list?.Count)
            _heights.Clear();
        _noMessage.Object.Active = !IsMute && _list is not { Count: > 0 };
        // Who has come to the end wants to follow.
        var isAtEnd = _rows.Count == 0 || _tableView.Reach.Y - _tableView.Position.Y < NEAR_END;
        var (read, below) = ReadingPlace();
        var hasSpoken = _list?.GetLatestMessage() is { IsSelf: true } latest && !_rows.Exists(row => IsSame(row, latest));
        _rows.Clear();
        for (var i = 0; i < _list?.Count; i++)
            _rows.Add(_list[i]);
        _tableView.ReloadNow();
        if (isAtEnd || hasSpoken)
            ScrollToRecent();
        else
            ScrollTo(_tableView.TopOf(_rows.FindIndex(message => IsSame(message, read))) + below);
    }

    // As a rule nothing moves: what is new stands below.
    void ScrollTo(float y)
    {
        if (MathF.Abs(y - _tableView.Position.Y) < 0.5f)
            return;
        var speed = _tableView.Velocity;
        _tableView.Position = new(0, y);
        _tableView.Velocity = speed;
    }

    /// <summary>The uppermost message in view that is still in the list, and how far its upper edge lies above the view.</summary>
    (ChatMessageData? Message, float Below) ReadingPlace()
    {
        var (first, end) = _tableView.Visible;
        for (var i = first; i < Math.Min(end, _rows.Count); i++)
            if (_rows[i].MessageType != ChatMessageType.TIME && _list!.Any(message => IsSame(message, _rows[i])))
                return (_rows[i], _tableView.Position.Y - _tableView.TopOf(i));
        return default;
    }

    // The service may have sent it once more.
    static bool IsSame(ChatMessageData one, ChatMessageData? other) =>
        ReferenceEquals(one, other) || one.MessageId != 0 && one.MessageId == other?.MessageId;

    public void ScrollToRecent() => _tableView.Position = _tableView.Reach;

    // ---- taps

    public virtual void OnShowProfile(ChatMessageData data) => _action?.OnShowProfile(data);

    public virtual void OnJoinQuest(ChatMessageData data) => _action?.OnJoinQuest(data);

    public virtual void OnJoinGroupChat(ChatMessageData data) => _action?.OnJoinGroupChat(data);

    // ---- rows

    public virtual int CellCount(TableView table) => _rows.Count;

    public virtual Vector2 CellSize(TableView table, int index)
    {
        if (index >= _rows.Count)
            return default;
        var message = _rows[index];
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
        if (index >= _rows.Count)
        {
            Log.Error("data is null");
            return null;
        }
        var message = _rows[index];
        return message.MessageType switch
        {
            ChatMessageType.INVITE => table.Reuse<ChatInviteCell>().UpdateData(message, this),
            >= ChatMessageType.HELP_FRIEND and <= ChatMessageType.HELP_GUILD => table.Reuse<ChatHelpCell>().UpdateData(message, this),
            ChatMessageType.TIME => table.Reuse<ChatTimeCell>().UpdateData(message),
            _ => table.Reuse<ChatBaseCell>().UpdateData(message, this),
        };
    }
}
