namespace Velto;

/// <summary>Fades the screen to a colour. It waits its delay twice, and scripts are timed for that.</summary>
public class ADV3dFadeCommand : ADV3dTweenCommandBase
{
    protected override void __Execute() => AddTween(UI.Fade(Data.Color1, Data.duration1, Data.delay, null));
}
