namespace Velto.ADV3d;

/// <summary>Plays an effect by id or number with switch 1, else ends the effect of its key; switch 2 fades that out.</summary>
public class EffectCommand : ADV3dEffect2Command
{
    protected override void _Execute()
    {
        if (!Data.flg1)
            Effects.HideCommandEffect(Data.pattern1, Data.flg2);
        else if ((Data.stringValue1 != "" ? Data.stringValue1 : ADV3dUtil.ResolveEffectKey(Data.pattern2)) is { } id)
            Play(id);
        else
            Log.Error($"Effectが見つかりません {Data.stringValue1} / ");
    }
}
