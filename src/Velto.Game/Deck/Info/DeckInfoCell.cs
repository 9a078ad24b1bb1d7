namespace Velto;

/// <summary>One seat of a party: who sits there, how strong, and whether the quest suits them.</summary>
public class DeckInfoCell : Component
{
    public static readonly Color XBOOST_TEXT_COLOR_TOP = Color.Bytes(162, 217, 255),
        XBOOST_TEXT_COLOR_BOTTOM = Color.Bytes(223, 155, 255);

    [Scene]
    SceneObject _charaThumbAnchor,
        _mampContainer;

    [Scene]
    Image _emptyImg,
        _xBoostImg;

    [Scene]
    Label _totalPowerTxt;

    [Scene]
    VeltoButtonBase _button;

    [Scene]
    Template<QuestDeckSelectMamp> _mampTemplate;

    CharaThumb? _charaThumb;
    QuestDeckSelectMamp? _mamp;

    public CharaThumb CharaThumbnail =>
        _charaThumb.Live ?? (_charaThumb = CommonUIFactory.Instance.CreateCharaThumb(CharaThumbData.Size.SIZE_210, _charaThumbAnchor));
    public VeltoButtonBase Button => _button;

    public static void ShowAsBoosted(Label number) =>
        Gradient.Get(number.Object).UpdateGradient(Gradient.DIRECTION.VERTICAL, [XBOOST_TEXT_COLOR_TOP, XBOOST_TEXT_COLOR_BOTTOM]);

    public void UpdateData(IUserDeckCharacterData? data, bool isLeader, Attribute advantageousAttribute, bool isXBoostTime)
    {
        var isTaken = !string.IsNullOrEmpty(data?.CharacterId);
        _charaThumbAnchor.Active = _mampContainer.Active = isTaken;
        _emptyImg.Object.Active = !isTaken;
        _xBoostImg.Object.Active = isTaken && isXBoostTime;
        if (!isTaken)
        {
            _totalPowerTxt.Text = I18nHelper.Get("EMPTY_LABEL");
            return;
        }
        CharaThumbnail.UpdateData(new(data!, CharaThumbData.Size.NONE, CharaThumbData.Mode.LEVEL), null);
        CharaThumbnail.SetTextIcon(isLeader ? CharaThumbnailTextIconType.LEADER : CharaThumbnailTextIconType.NULL);
        _totalPowerTxt.Write(data!.DeckCharacterTotalPower);
        if (isXBoostTime)
            ShowAsBoosted(_totalPowerTxt);
        if (_mamp == null)
            _mamp = _mampTemplate.Create(_mampContainer);
        _mamp.SetAttribute(data.Attribute, advantageousAttribute);
    }
}
