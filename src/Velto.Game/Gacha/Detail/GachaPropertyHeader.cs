namespace Velto;

/// <summary>What the player can pay with, in place of the usual header: stones, solka, or what opens an event's boxes.</summary>
public class GachaPropertyHeader : Component
{
    public enum VIEW_TYPE
    {
        END,
        STONE,
        SPECIAL_TICKET,
        EVENT,
    }

    [Scene]
    VeltoButtonBase _shopButton;

    [Scene]
    Label _totalStoneText,
        _paidText,
        _endText;

    [Scene]
    SceneObject _stoneTrans,
        _endTrans,
        _eventTrans;

    [Scene(3)]
    EventGachaPropertyHeaderItem[] _eventProperties;

    public VeltoButtonBase ShopButton => _shopButton;

    public void UpdateProperty(int totalStone, int paidStone, int gold)
    {
        _totalStoneText.Text = $"{totalStone:N0}";
        _paidText.Text = $"{paidStone:N0}";
        _endText.Text = $"{gold:N0}";
    }

    /// <summary>The last comes first.</summary>
    public void UpdateEventProperties(List<IUserItemData> userItems)
    {
        userItems.Reverse();
        for (var i = 0; i < _eventProperties.Length; i++)
        {
            var place = _eventProperties[i];
            place.Object.Active = i < userItems.Count;
            if (place.Object.Active)
                place.Show(userItems[i]);
        }
    }

    public void SwitchView(VIEW_TYPE type)
    {
        _endTrans.Active = type == VIEW_TYPE.END;
        _stoneTrans.Active = type == VIEW_TYPE.STONE;
        _eventTrans.Active = type == VIEW_TYPE.EVENT;
    }
}
