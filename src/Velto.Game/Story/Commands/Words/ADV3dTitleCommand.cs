namespace Velto;

/// <summary>Shows a title, which stays for its time whatever the player taps.</summary>
public class ADV3dTitleCommand : ADV3dCommandBase, IADV3dShowAndAutoWaitCommand
{
    Tween? _tween;

    public bool IsShowComplete { get; private set; }
    public HideContentNeed HideContentNeed => HideContentNeed.NEED;
    public ShowContentType ShowContentType => ShowContentType.OTHER;

    protected override void _Execute()
    {
        IsPlayingCommand = true;
        UI.Title.Show(ABInfoResolver.GetEventTitleInfo(Data.stringValue1).assetName, Data.duration1, OnShown);
    }

    void OnShown()
    {
        IsShowComplete = true;
        if (Commands.IsAutoMode)
            AfterAutoWait(ADV3dDefine.AUTO_CAPTION_END_DELAY, GoOn);
        else
            UI.ShowTapableIcon();
    }

    void GoOn()
    {
        if (Commands.IsAutoMode)
            Complete();
        else
            UI.ShowTapableIcon();
    }

    protected override void _Complete()
    {
        if (!IsShowComplete || _tween is not null)
            return;
        UI.HideTapableIcon();
        _tween = UI.Title.Hide(Data.floatValue1, EndPlaying);
    }
}
