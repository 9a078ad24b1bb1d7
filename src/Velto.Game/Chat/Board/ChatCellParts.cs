namespace Velto;

/// <summary>One side of a message: the sender's face, his name, and a balloon. The player's own are mirrored.</summary>
public abstract class ChatCellParts : Component
{
    [Scene]
    protected Label _nameText,
        _messageText,
        _timeText;

    [Scene]
    protected SceneObject _thumbAnchor,
        _balloon,
        _tail;

    CharaThumb _thumb = null!; // made when there is first a face
    protected IChatBoardAction? _action;
    protected ChatMessageData? _data;

    public bool IsMine { get; set; }

    protected override void OnWake()
    {
        if (!IsMine)
            return;
        foreach (var part in Object.Children)
        {
            part.Anchor = Anchor.TopRight;
            part.Pivot = new(1, 1);
            part.Offset = part.Offset with { X = -part.Offset.X };
            if (part.Get<Label>() is { } text)
                text.Align = Alignment.Right;
        }
        _tail.Scale = _tail.Scale with { X = -1 };
        _tail.Pivot = new(0, 1);
    }

    public void UpdateName(string name) => _nameText.Text = name;

    public abstract void UpdateMessage(string? message);

    /// <summary>What the row needs for the message that was put in.</summary>
    public abstract float ContentHeight { get; }

    public virtual void UpdateData(ChatMessageData data, IChatBoardAction? action)
    {
        _data = data;
        _action = action;
        UpdateName(data.Name);
        UpdateThumb(data.IsSelf ? CreateSelfThumb(data) : CreateOtherThumb(data));
        UpdateMessage(data.Message);
    }

    /// <summary>The player's own face is that of today.</summary>
    public static CharaThumbData CreateSelfThumb(ChatMessageData data) =>
        GameState.Works.UserDeckDataManager.GetCurrentDeckData()?.LeaderCharacter is { } leader
            ? FaceOf(leader.AssetId, leader.LimitBreak, leader.Rarity)
            : CreateOtherThumb(data);

    public static CharaThumbData CreateOtherThumb(ChatMessageData data) =>
        FaceOf(data.LeaderAssetId, data.LimitBreakCount, data.LeaderRarity);

    static CharaThumbData FaceOf(string assetId, int limitBreak, Rarity rarity) =>
        new()
        {
            assetId = assetId,
            limitBreak = limitBreak,
            rare = rarity,
            size = CharaThumbData.Size.SIZE_140,
        };

    public void UpdateThumb(CharaThumbData data)
    {
        // A row is used again: it must not keep the face of somebody else.
        SetActiveThumb(data.assetId.Length > 0);
        if (data.assetId.Length == 0)
            return;
        if (_thumb == null)
        {
            _thumb = CommonUIFactory.Instance.CreateCharaThumb(CharaThumbData.Size.SIZE_140, _thumbAnchor);
            _thumb.Button?.OnClickHandler = OnClickThumbButton;
        }
        _thumb.UpdateData(data, null);
        _thumb.SetActiveAttributeIcon(false);
    }

    public void SetActiveThumb(bool active) => _thumbAnchor.Active = active;

    public void OnClickThumbButton()
    {
        if (_data is not null)
            _action?.OnShowProfile(_data);
    }
}
