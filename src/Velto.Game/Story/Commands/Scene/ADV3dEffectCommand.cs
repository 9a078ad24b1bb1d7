namespace Velto;

/// <summary>Plays one of the effects that version 0 knows by name. Its duration is the effect's frame rate.</summary>
public class ADV3dEffectCommand : ADV3dCommandBase
{
    protected override void _Execute()
    {
        if (ABInfoResolver.GetADVCommandEffectName(Data.Effect.ToString()) is { } loaded)
            Effects.PlayCommandEffect(Data, EffectOf(Data, Data.stringValue1 != "" ? Data.stringValue1 : loaded, Data.duration1));
        else
            Log.Error("invalid effect type NONE");
    }

    internal static EffectData EffectOf(ADV3dCommandData data, string id, float frameRate) =>
        new()
        {
            id = id,
            frameRate = frameRate,
            color = data.Color1,
            position = data.Position1,
            rotation = Turn.Degrees(data.Angle1),
            withTemplateSE = false,
        };
}
