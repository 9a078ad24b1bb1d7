namespace Velto;

/// <summary>One party, with its number and its seats.</summary>
public class DeckInfoPanel : Component
{
    [Scene]
    Label _titleTxt;

    [Scene(4)]
    DeckInfoCell[] _cellList;

    IDeckInfoPanelAction? _action;
    Attribute _advantageousAttribute;
    bool _isXBoostTime;

    int SeatCount => Math.Min(_cellList.Length, VeltoCommonSetting.deck.DECK_CHARACTER_MAX_COUNT);

    public void Setup(IDeckInfoPanelAction action, Attribute advantageousAttribute, bool isXBoostTime)
    {
        _action = action;
        _advantageousAttribute = advantageousAttribute;
        _isXBoostTime = isXBoostTime;
        foreach (var seat in Enumerable.Range(0, SeatCount))
        {
            _cellList[seat].Button.OnClickHandler = () => _action.OnTapCharaCell(seat);
            _cellList[seat].Button.OnLongClickHandler = () => _action.OnLongPressCharaCell(seat);
        }
    }

    public void UpdateData(IUserDeckData? data)
    {
        _titleTxt.Text = data is null ? I18nHelper.Get("PARTY") : $"{I18nHelper.Get("PARTY")} {data.DeckIndex + 1}";
        for (var seat = 0; seat < SeatCount; seat++)
        {
            var character = data?.CharacterList.GetSafeValue(seat);
            var isLeader = character is not null && character.CharacterId == data!.LeaderCharacterId;
            _cellList[seat].UpdateData(character, isLeader, _advantageousAttribute, _isXBoostTime);
        }
    }
}
