namespace Velto;

/// <summary>Plays any effect by its id.</summary>
public class ADV3dEffect2Command : ADV3dCommandBase
{
    protected override void _Execute()
    {
        if (Data.stringValue1 != "")
            Play(Data.stringValue1);
    }

    protected void Play(string id) =>
        Effects.PlayCommandEffect2(ADV3dEffectData.Of(Data, ADV3dEffectCommand.EffectOf(Data, id, Data.floatValue1)));
}
