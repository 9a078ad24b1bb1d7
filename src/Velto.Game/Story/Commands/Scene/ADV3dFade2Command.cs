namespace Velto;

/// <summary>Fades the screen to a colour.</summary>
public class ADV3dFade2Command : ADV3dTweenCommandBase
{
    protected override void __Execute() => AddTween(UI.Fade(Data.Color1, Data.duration1, 0, null));
}
