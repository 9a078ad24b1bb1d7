namespace Velto;

/// <summary>What the player has gathered in an event; on a second page what his guild has.</summary>
public class QuestEventInfo : Component
{
    public enum InfoType
    {
        NORMAL,
        COLLECTIVE,
    }

    static readonly Color COLLECTIVE_COLOR = Color.Bytes(255, 119, 238);

    [Scene]
    SceneObject _normal,
        _collective,
        _exchangeItmeContainer;

    [Scene]
    Image _frame;

    [Scene(3)]
    Label[] _exchangeItemPossessionList;

    [Scene]
    Label _eventPoint,
        _totalKillText,
        _totalPointText,
        _pager;

    [Scene]
    VeltoRawImage _thumbnail;

    [Scene]
    VeltoButtonBase _switchButton;

    InfoType _currentInfoType = InfoType.NORMAL;

    public void Setup(EventTopData? eventTopData)
    {
        if (eventTopData is null)
            return;
        _eventPoint.Write(eventTopData.EventPoint);
        SetupExchangeData(eventTopData.ExchangeData);
        _switchButton.Object.Active = eventTopData.Type == EventType.COLLECTIVE;
        if (_switchButton.Object.Active)
        {
            _switchButton.OnClickHandler = ChangeInfo;
            SetupCollectiveData(eventTopData.UserAchievementData);
        }
        ShowPage();
    }

    public void SetupExchangeData(EventTopExchangeData? exchangeData)
    {
        var items = exchangeData?.ExchangeCollectionItems ?? [];
        for (var i = 0; i < _exchangeItemPossessionList.Length; i++)
        {
            _exchangeItemPossessionList[i].Object.Active = i < items.Count;
            if (i >= items.Count)
                continue;
            var place = new SceneObject("item", _exchangeItmeContainer) { Size = new(90) };
            CommonUIFactory.Instance.CreateItemThumb(
                new(items[i], ItemThumbData.ThumbSize.Size90, ItemThumbData.ThumbType.SIMPLE),
                place,
                null
            );
            _exchangeItemPossessionList[i].Write(items[i].Quantity);
        }
    }

    public void SetupCollectiveData(IUserEventAchievementData? data)
    {
        if (data is null)
            return;
        _frame.Color = COLLECTIVE_COLOR;
        _totalPointText.Write(data.TotalEventPoint);
        _totalKillText.Write(data.TotalKillCount);
        _thumbnail.UpdateImage(ABInfoResolver.GetCollectiveBoss(data.EventScheduleId), null);
    }

    public void ChangeInfo()
    {
        _currentInfoType = _currentInfoType == InfoType.NORMAL ? InfoType.COLLECTIVE : InfoType.NORMAL;
        ShowPage();
    }

    void ShowPage()
    {
        _normal.Active = _currentInfoType == InfoType.NORMAL;
        _collective.Active = _currentInfoType == InfoType.COLLECTIVE;
        _pager.Text = I18nHelper.Get("FRACTION", $"{(int)_currentInfoType + 1}", Enum.GetValues<InfoType>().Length);
    }
}
