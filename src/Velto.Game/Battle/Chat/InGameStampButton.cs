namespace Velto;

/// <summary>A stamp in the chat's panel.</summary>
public class InGameStampButton : InGameChatItemButton
{
    [Scene]
    InGameStampRawImage _rawImage;

    [Scene]
    VeltoIndicator _indicator;

    [Scene]
    SceneObject _failIndicator;

    /// <summary>None while the button is free.</summary>
    public string? StampId
    {
        get;
        set
        {
            field = value;
            _indicator.Object.Active = true;
        }
    }

    public void OnThumbLoaded(ImageLoaderInfo? info)
    {
        HideIndicator();
        _failIndicator.Active = info is null;
        _rawImage.Object.Active = info is not null;
        if (info is not null)
            _rawImage.UpdateImage(info);
    }

    public void HideIndicator() => _indicator.Object.Active = false;
}
