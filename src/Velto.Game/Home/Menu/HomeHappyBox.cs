namespace Velto;

/// <summary>The daily box on the home screen: buy one, open today's, or see when the next comes.</summary>
public class HomeHappyBox : Component
{
    public enum HappyBoxButtonType
    {
        NONE,
        BUY,
        RECIEVE,
        WAITING,
    }

    [Scene]
    VeltoButtonBase _buyButton;

    [Scene]
    HomeHappyBoxRecieve _recieveButton;

    [Scene]
    HomeHappyBoxWaiting _waitingButton;
    IUserHappyBoxData? _data;
    HappyBoxButtonType _buttonType;

    public Action? OnBuy,
        OnRecieve,
        OnShowHappyBox;

    public void Setup()
    {
        _buyButton.OnClickHandler = OnBuy;
        _recieveButton.OnClickHandler = () =>
        {
            OnRecieve?.Invoke();
            _recieveButton.Play();
        };
        _waitingButton.OnClickHandler = OnShowHappyBox;
    }

    public void UpdateData(IUserHappyBoxData? data)
    {
        _data = data;
        _recieveButton.UpdateData(data);
        _waitingButton.UpdateData(data);
        OnFrame();
    }

    protected override void OnFrame() =>
        SwitchButtonType(
            _data is null || HappyBoxUtils.IsExpired(_data) ? HappyBoxButtonType.BUY
            : HappyBoxUtils.ReceiveEnable(_data) ? HappyBoxButtonType.RECIEVE
            : HappyBoxButtonType.WAITING
        );

    public void SwitchButtonType(HappyBoxButtonType type)
    {
        if (type == _buttonType)
            return;
        _buttonType = type;
        _buyButton.Object.Active = type == HappyBoxButtonType.BUY;
        _recieveButton.Object.Active = type == HappyBoxButtonType.RECIEVE;
        _waitingButton.Object.Active = type == HappyBoxButtonType.WAITING;
    }
}
