namespace Velto;

/// <summary>One chair of the party: who sits there, and what he is worth with all he carries.</summary>
public class DeckCharacterSlot : DeckSlot
{
    static readonly Color CURRENT_COLOR = Color.Bytes(148, 96, 23),
        DEFAULT_COLOR = Color.Bytes(109, 97, 83);

    [Scene]
    Image _slotNumber,
        _slotNumberBG,
        _slotBG;

    [Scene]
    Sprite _normalBGSprite,
        _currentBGSprite;

    [Scene]
    Label _totalPowerText;

    [Scene]
    SceneObject _emptyIcon;

    CharaThumb _thumbnail = null!;
    IDeckCharacterSlotDelegate? _deckCharacterSlotDelegate;

    /// <summary>None for an empty chair.</summary>
    public string? CharacterId { get; private set; }

    public void Setup(IDeckCharacterSlotDelegate? deckCharacterSlotDelegate, int slotIndex)
    {
        _deckCharacterSlotDelegate = deckCharacterSlotDelegate;
        SlotIndex = slotIndex;
        SetImage(_slotNumber, DeckShapes.BareNumber(slotIndex));
        _thumbnail = CommonUIFactory.Instance.CreateCharaThumb(CharaThumbData.Size.SIZE_210, _thumbnailAnchor);
        _thumbnail.Button?.OnClickHandler = OnSlotTap;
        _thumbnail.Button?.OnLongClickHandler = OnSlotLongTap;
        SetButtonClickHandler(OnSlotTap);
        UpdateData(null, Sortkey.LEVEL);
    }

    public void OnSlotTap() => _deckCharacterSlotDelegate?.OnSlotTap(SlotIndex);

    public void OnSlotLongTap() => _deckCharacterSlotDelegate?.OnSlotLongTap(SlotIndex);

    public void UpdateData(IUserDeckCharacterData? characterData, Sortkey sortKey)
    {
        var seated = characterData is { CharacterId.Length: > 0 } ? characterData : null;
        CharacterId = seated?.CharacterId;
        SetActive(_thumbnail, seated is not null);
        SetActive(_emptyIcon, seated is null);
        SetText(_totalPowerText, seated is null ? I18nHelper.Get("EMPTY_LABEL") : $"{seated.DeckCharacterTotalPower:N0}");
        if (seated is not null)
            _thumbnail.UpdateData(new(seated, CharaThumbData.Size.SIZE_210, sortKey), null);
    }

    public void UpdateLeader(bool isLeader) =>
        _thumbnail.SetTextIcon(isLeader ? CharaThumbnailTextIconType.LEADER : CharaThumbnailTextIconType.NULL);

    public void UpdateCurrentBG(bool enableCurrent)
    {
        SetImage(_slotBG, enableCurrent ? _currentBGSprite : _normalBGSprite);
        _slotNumberBG.Color = enableCurrent ? CURRENT_COLOR : DEFAULT_COLOR;
    }

    public override void SetSeType(VeltoButtonBase.SeType type)
    {
        base.SetSeType(type);
        _thumbnail.Live?.Button?.SetSeType(type);
    }
}
