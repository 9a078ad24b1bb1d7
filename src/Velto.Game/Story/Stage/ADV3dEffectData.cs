namespace Velto;

/// <summary>An effect of a script, with the key by which a later command hides it.</summary>
public class ADV3dEffectData
{
    public int key = -1;
    public EffectData? efData;

    /// <summary>Seconds until it fades by itself; 0 is never.</summary>
    public float hideDelay;
    public float hideDuration;
    public Vector3 scale = Vector3.One;

    /// <summary>As every kind of effect command gives it.</summary>
    public static ADV3dEffectData Of(ADV3dCommandData command, EffectData? effect) =>
        new()
        {
            key = command.pattern1,
            efData = effect,
            hideDelay = command.floatValue2,
            hideDuration = command.floatValue3,
            scale = command.Vec3Value1,
        };
}
