namespace Velto;

/// <summary>The one door through which effects are played. What can't be played is answered with null.</summary>
public class EffectViewManager : Singleton<EffectViewManager>
{
    /// <summary>Made when it is first asked for.</summary>
    public static new EffectViewManager Instance =>
        Singleton<EffectViewManager>.Instance.Live
        ?? new SceneObject($"_Singleton {typeof(EffectViewManager).FullName}", Engine.Current.Root).Add<EffectViewManager>();

    public static bool HasInstance() => Singleton<EffectViewManager>.Instance != null;

    public ICameraHelper? CameraHelper { get; set; }
    public bool IsDisableEffect { get; set; }
    public bool IsEnableTapEffect { get; set; }

    public EffectBase? PlayEffect(EffectData data)
    {
        if (IsDisableEffect || string.IsNullOrEmpty(data.id) || data.parentTF.Live is not { ActiveInTree: true })
            return null;
        if (EffectPoolManager.Instance.Live?.LoadEffect(data.id, data.pooled) is not { } effect)
            return null;
        effect.SetUp(data);
        effect.Play();
        if (!data.isMute && data.withTemplateSE)
            PlaySEList(effect.SEDataList);
        return effect;
    }

    /// <summary>An effect of a character's motion, in its size and colour and on its bones.</summary>
    public EffectBase? PlayEffect(MotionEffectSetting setting, SceneObject? parent, Attribute attr, float modelScale)
    {
        if (IsDisableEffect || parent == null)
            return null;
        var data = new EffectData(parent)
        {
            id = setting.isApplyAttributeColor ? EffectColorUtils.GetAttrEffectTemplateName(setting.id, attr, setting.efLv) : setting.id,
            position = setting.position * modelScale,
            rotation = setting.rotation,
            scaleFactor = setting.scale * modelScale,
            duration = setting.duration,
            frameRate = setting.frameRate,
            isMute = setting.isMute,
            withTemplateSE = setting.SEDataList is not [_, ..],
        };
        var effect = PlayEffect(data);
        if (effect is not null && setting.clip != null)
        {
            effect.Object.GetOrAdd<EffectAnimation>().PlayAnimation(setting.clip);
            return effect;
        }
        if (effect is not null && (setting.isSkl || setting.isSklChild))
        {
            var bone =
                (
                    string.IsNullOrEmpty(setting.followTargetTFName)
                        ? null
                        : parent.SearchRecursively(setting.followTargetTFName, isActive: true)
                ) ?? parent.SearchRecursively(CharacterDefine.SKL_WAIST, isActive: true);
            if (setting.isSkl)
                effect.Object.GetOrAdd<EffectFollowTarget>().Setup(bone, data.position, isWithoutY: false);
            else if (bone is not null)
                effect.Object.Parent = bone;
        }
        if (!setting.isMute)
            PlaySEList(setting.SEDataList);
        return effect;
    }

    public EffectBase? PlayEffectOnUI(
        SceneObject? parentTF,
        string? assetId,
        float scaleFactor,
        float duration = -1,
        bool isMute = false
    ) => PlayEffectOnUI(parentTF, assetId, default, scaleFactor, duration, isMute);

    /// <param name="rotation">In degrees.</param>
    public EffectBase? PlayEffectOnUI(
        SceneObject? parentTF,
        string? assetId,
        Vector3 rotation,
        float scaleFactor,
        float duration = -1,
        bool isMute = false
    ) =>
        PlayEffect(
            new(parentTF)
            {
                id = assetId,
                rotation = Turn.Degrees(rotation),
                scaleFactor = scaleFactor,
                duration = duration,
                isMute = isMute,
            }
        );

    public void PlaySEList<T>(IEnumerable<T?>? list)
        where T : CoreSEData
    {
        foreach (var sound in list ?? [])
            if (sound is not null)
                VeltoAudioManager.Instance.PlaySE(sound.seId, sound.delay, null);
    }
}
