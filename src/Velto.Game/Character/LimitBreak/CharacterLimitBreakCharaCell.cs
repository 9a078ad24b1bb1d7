namespace Velto;

/// <summary>A character in the list; it has a badge when the player can pay for its next step.</summary>
public class CharacterLimitBreakCharaCell : TableCell
{
    [Scene]
    SceneObject _thumbAnchor;

    [Scene]
    Template<CellTargetingImage> _targetingImgTemplate;

    readonly CharaThumbData _thumbData = new();
    CharaThumb _thumb = null!;
    CellTargetingImage? _targetingImg;
    Action<CharacterLimitBreakCharaCell>? _onCellClicked,
        _onCellLongClicked;

    public CharacterLimitBreakCharacterData Data { get; private set; } = null!;
    public CellTargetingImage TargetingImg => _targetingImg.Live ?? (_targetingImg = _targetingImgTemplate.Create(Object));

    public bool IsSelected
    {
        get;
        set
        {
            field = value;
            if (value)
                TargetingImg.HideAndShow(Object);
            else
                _targetingImg.Live?.Hide();
        }
    }

    protected override void OnWake()
    {
        _thumb = CommonUIFactory.Instance.CreateCharaThumb(CharaThumbData.Size.SIZE_210, _thumbAnchor);
        _thumb.Button?.SetSeType(VeltoButtonBase.SeType.SELECT);
        _thumb.Button?.OnClickHandler = () => _onCellClicked?.Invoke(this);
        _thumb.Button?.OnLongClickHandler = () => _onCellLongClicked?.Invoke(this);
    }

    public void UpdateData(CharacterLimitBreakCharacterData data, Sortkey sortkey, Action<CharacterLimitBreakCharaCell>? onUpdated)
    {
        Data = data;
        _thumbData.SetValue(data.CharaData, CharaThumbData.Size.SIZE_210, CharaThumbData.ResolveTypeFromSortKey(sortkey));
        _thumb.UpdateData(_thumbData, null);
        onUpdated?.Invoke(this);
        _thumb.SetTextIcon(data.CanLimitBreak ? CharaThumbnailTextIconType.LIMITBREAK : CharaThumbnailTextIconType.NULL);
    }

    public void SetClickDelegate(Action<CharacterLimitBreakCharaCell>? onClicked, Action<CharacterLimitBreakCharaCell>? onLongClicked)
    {
        _onCellClicked = onClicked;
        _onCellLongClicked = onLongClicked;
    }
}
