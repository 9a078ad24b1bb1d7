namespace Velto;

/// <summary>A character who could sit in the chosen chair. The one who sits there now offers to leave it.</summary>
public class DeckCharacterCell : TableCell
{
    [Scene]
    SceneObject _thumbContainer,
        _removeIcon;

    readonly CharaThumbData _thumbData = new();
    IDeckEditDelegate _deckEditDelegate = null!;
    CharaThumb _thumbnail = null!;
    DeckEditCharacterCellData _data = null!;

    protected override void OnWake()
    {
        _thumbnail = CommonUIFactory.Instance.CreateCharaThumb(CharaThumbData.Size.SIZE_210, _thumbContainer);
        _thumbnail.Button?.DisableColor = Color.White; // the thumbnail greys itself, and twice would be black
        _thumbnail.Button?.OnClickHandler = () => _deckEditDelegate.TapCharacterListCell(_data);
        _thumbnail.Button?.OnLongClickHandler = () => _deckEditDelegate.ShowDetailPopup(_data.Character);
    }

    public void Setup(IDeckEditDelegate deckEditDelegate) => _deckEditDelegate = deckEditDelegate;

    public void UpdateData(DeckEditCharacterCellData characterData, Sortkey filterSortKey)
    {
        _data = characterData;
        _thumbData.SetValue(characterData.Character, CharaThumbData.Size.SIZE_210, CharaThumbData.ResolveTypeFromSortKey(filterSortKey));
        _thumbnail.UpdateData(_thumbData, null);
        var isSeatedHere = characterData.IsEditingCharacter;
        _removeIcon.Active = isSeatedHere;
        _thumbnail.SetOrganizedIcon(characterData.IsInstalled && !isSeatedHere);
        _thumbnail.IsActive = !isSeatedHere;
        _thumbnail.Button?.OfferRemoval(isSeatedHere);
    }
}
