namespace Velto;

/// <summary>Ends the effect of a key; switch 1 fades it out.</summary>
public class ADV3dHideEffectCommand : ADV3dCommandBase
{
    protected override void _Execute() => Effects.HideCommandEffect(Data.pattern1, Data.flg1);
}
