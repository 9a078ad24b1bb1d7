namespace Velto;

/// <summary>Sends a stamp.</summary>
public class StampSelectButton : Component
{
    [Scene]
    VeltoRawImage _stampImage;

    [Scene]
    VeltoButtonBase _button;

    IChatAction? _action;

    public string StampId { get; private set; } = "";

    protected override void OnWake() => _button.OnClickHandler = OnClick;

    public void Setup(IChatAction? action) => _action = action;

    public void UpdateStamp(string stampId)
    {
        StampId = stampId;
        _stampImage.UpdateStamp(stampId);
    }

    public void OnClick()
    {
        if (StampId.Length > 0)
            _action?.OnSelectStamp(StampId);
    }
}
