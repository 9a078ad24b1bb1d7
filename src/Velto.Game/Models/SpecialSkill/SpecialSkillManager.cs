using static Velto.EffectDefine;

namespace Velto;

/// <summary>Plays all that happens around the motion of a special skill, and says when its blows land and when it is over.</summary>
/// <remarks>The motion, the darkened stage and the name on the screen are the caller's. The auras are in SpecialSkillManager.Auras.cs.</remarks>
public partial class SpecialSkillManager : Singleton<SpecialSkillManager>
{
    const float CrackSize = 800;
    const int LipsAtStart = 4;

    static EffectViewManager Effects => EffectViewManager.Instance;

    /// <summary>There is none outside a battle.</summary>
    public static new SpecialSkillManager Instance => Expected!;

    WorldSpecialCamera? _specialCamera;

    /// <summary>Made when it is asked for; it lasts until the end of the player's next special skill.</summary>
    public WorldSpecialCamera SpecialCamera =>
        _specialCamera = _specialCamera.Live ?? new SceneObject(nameof(WorldSpecialCamera), Object).Add<WorldSpecialCamera>();

    /// <summary>Where the greatest bosses crack the screen; the battle sets it.</summary>
    public SceneObject? InterfaceRoot { get; set; }

    /// <summary>A boss wants the battle's own camera shaken, after the delay that is in it.</summary>
    public event Action<ShakeInfo>? WorldShakeRequested;

    /// <summary>Whatever is missing, at least one blow is reported, and then the end.</summary>
    public void Execute(SpecialSkillEffectData data)
    {
        if (data.executeChara.Live is not { } chara || data.setting.Live is not { } setting)
        {
            if (data.executeChara == null)
                Log.Error("Invalid argument : 必殺技実行対象がnullなので必殺技を実行できません");
            data.onHitEffect?.Invoke(0, null);
            data.onComplete?.Invoke();
            return;
        }
        PlaySounds(data, setting);
        if (!data.isCameraOff && data.faceCtrl.Live is { } face)
        {
            face.ChangeFace(setting.faceType);
            Speak(face, LipsAtStart);
        }
        foreach (var (i, hit) in setting.hitEffectList.Index())
            After(hit.delay, () => data.onHitEffect?.Invoke(i, SpecialSkillUtils.ResolveHitEffect(hit, data.skillAttr)));
        After(
            MathF.Min(setting.camDuration, setting.duration),
            () =>
            {
                if (setting.hitEffectList.Count == 0)
                    data.onHitEffect?.Invoke(0, null);
                OnEndSpecialSkill(chara, data.isSelf);
            }
        );
        if (setting.camAnimClip.Live is { } clip && data is { isSelf: true, isCameraOff: false } && Object.ActiveInTree)
            StartCamera(data, chara, setting, clip);
        if (data.isShowableEffect)
            StartEffects(data, chara, setting);
        After(
            setting.duration,
            () =>
            {
                HideWeaponAura(chara);
                HideSPSpaceAura();
                data.onComplete?.Invoke();
            }
        );
    }

    void OnEndSpecialSkill(SceneObject tr, bool isSelf)
    {
        HideWeaponAura(tr);
        if (isSelf)
            DestroyCamera(); // the end of somebody else's skill must not cut into the player's own
    }

    // A tween goes on while its target is switched off, so a character is never left waiting for the end of its skill.
    void After(float seconds, Action step)
    {
        if (seconds <= 0)
            step();
        else
            Tween.Property(this, static _ => 0f, static (_, _) => { }, 1, seconds, Ease.Linear, float.Lerp).OnDone(step);
    }

    // ---- sounds

    void PlaySounds(SpecialSkillEffectData data, SpecialSkillSetting setting)
    {
        if (data.isSelf)
            VeltoAudioManager.Instance.PlaySE(SEAudioDefine.INGAME_SP_START_AURA_00, false);
        Effects.PlaySEList(setting.motionSeDataList);
        if (data.isDisableVoice || !data.isSelf || data.voiceCharaId is not { Length: > 0 } speaker)
            return;
        if (setting is { motionVoiceDataList: [], motionSeDataList: [_, ..] sounds })
            After(sounds.Max(static sound => sound.delay), () => Shout(SpecialSkillVoice.ATTACK_STRONG_2));
        foreach (var shout in setting.motionVoiceDataList)
            After(
                shout.delay,
                () =>
                {
                    Shout(shout.voice);
                    if (shout is { delay: > 0, lipCount: > 0 })
                        Speak(data.faceCtrl, shout.lipCount);
                }
            );

        void Shout(SpecialSkillVoice voice) => VoiceManager.Instance?.Play(speaker, (int)voice, null);
    }

    static void Speak(HumanoidCharaFaceController? face, int count) =>
        face.Live?.SyncLip(count, SyncLipType.NORMAL, CharacterDefine.Mouth.NORMAL);

    // ---- camera

    void StartCamera(SpecialSkillEffectData data, SceneObject chara, SpecialSkillSetting setting, Motion clip)
    {
        var camera = SpecialCamera;
        // By the rarity that the clip was made for: the rarest may be playing a stand-in.
        SpecialSkillAttachCameraUtil.ApplySpecialSkillCameraTransform(
            camera.Object,
            chara,
            data.skeletonType,
            setting is SSRSpecialSkillSetting ? Rarity.SSR : Rarity.R
        );
        camera.IsMayaCamera = setting.isMayaCamera;
        camera.Execute();
        if (setting.isCamChaseSklWaist)
            camera.AttachSklWaist(chara.SearchRecursively(CharacterDefine.SKL_WAIST, isActive: true));
        PlayCamAnimationClip(clip);
        if (data.isShowableEffect && setting is SSRSpecialSkillSetting { isMayaCamera: true })
            foreach (var shake in setting.camShakeInfoList)
                camera.ShakeSpecialCamera(shake);
    }

    void PlayCamAnimationClip(Motion clip)
    {
        SpecialCamera.GetAnimator().Play(0, clip);
        SpecialCamera.Steer();
    }

    void DestroyCamera()
    {
        _specialCamera?.Object.Destroy();
        _specialCamera = null;
    }

    // ---- effects

    void StartEffects(SpecialSkillEffectData data, SceneObject chara, SpecialSkillSetting setting)
    {
        var own = setting as SSRSpecialSkillSetting;
        if (setting.camAnimClip != null)
        {
            StartPlayerSSRCharaCommonEffect(chara, own, data.attr);
            StartPlayerCharaCommonEffect(data, chara, setting);
        }
        else
        {
            StartHumanoidBossCommonEffect(chara, own, data.attr, data.skeletonType);
            StartExBossCommonEffect(setting as ExBossSpecialSkillSetting, data.attr);
            StartEnemyBossCommonEffect(data, chara, setting);
        }
        // An enemy's too: nothing else would end one that loops.
        After(setting.endPlayerAura, () => HideSpAura(chara));
        // What stands behind a player for the film's camera would hide him from the battle's, which looks over his shoulder.
        var isSeenFromBehind = data.isCameraOff && setting.camAnimClip != null;
        foreach (var mosg in setting.settings)
            if (mosg is null)
                Log.Error($"<b>{setting.Name}</b> is Null MotionSetting Existed.");
            else if (!isSeenFromBehind || mosg.position.Z >= 0)
                StartMotionEffect(mosg, chara, data.skillAttr, data.modelScale);
    }

    void StartMotionEffect(MotionEffectSetting mosg, SceneObject executeChara, Attribute attr, float modelScale) =>
        After(mosg.delay, () => Effects.PlayEffect(mosg, executeChara, attr, modelScale));

    // ---- auras, shakes and cracks that belong to a kind of fighter

    void StartPlayerSSRCharaCommonEffect(SceneObject player, SSRSpecialSkillSetting? ssrSpsg, Attribute attribute) =>
        StartOwnWeaponAura(player, ssrSpsg, attribute, CharacterDefine.SKELETON_HUMAN);

    void StartHumanoidBossCommonEffect(SceneObject enemy, SSRSpecialSkillSetting? ssrSpsg, Attribute attribute, string? skeletonType) =>
        StartOwnWeaponAura(enemy, ssrSpsg, attribute, skeletonType);

    void StartOwnWeaponAura(SceneObject chara, SSRSpecialSkillSetting? ssrSpsg, Attribute attribute, string? skeletonType)
    {
        if (ssrSpsg is { isShowWeaponAura: true })
            After(
                ssrSpsg.startWeaponAura,
                () => ShowWeaponAura(chara, SpecialSkillUtils.ResolveSSRWeapon(ssrSpsg.weaponCategory), attribute, skeletonType)
            );
    }

    void StartEnemyBossCommonEffect(SpecialSkillEffectData data, SceneObject enemy, SpecialSkillSetting setting)
    {
        var strikes = SpecialSkillUtils.ResolveSpecialType(data.skillEffectData, data.rarity == Rarity.SSR) == WeaponAnimType.SPECIAL1;
        After(setting.startPlayerAura, () => ShowEnemyCharaSpAura(enemy, data.attr, strikes, data.modelScale));
    }

    void StartPlayerCharaCommonEffect(SpecialSkillEffectData data, SceneObject chara, SpecialSkillSetting setting)
    {
        if (data.rarity != Rarity.SSR && SpecialSkillUtils.ResolveWeapon(setting.Name) is { Length: > 0 } weaponKey)
            ShowWeaponAura(chara, weaponKey, data.attr, data.skeletonType);
        ShowSPSpaceAura(chara);
        After(
            setting.startPlayerAura,
            () =>
                ShowPlayerCharaSpAura(
                    chara,
                    data.rarity,
                    setting.playerAuraLocalPositionOffset,
                    setting.playerAuraScale,
                    setting.isAuraFollowTarget
                )
        );
    }

    void StartExBossCommonEffect(ExBossSpecialSkillSetting? spsg, Attribute attr)
    {
        if (spsg is null)
            return;
        foreach (var shake in spsg.camShakeInfoList)
            WorldShakeRequested?.Invoke(shake);
        foreach (var (i, delay) in spsg.interfaceBreakTiming.Index())
            PlayInterfaceBreakEffect(EffectColorUtils.GetAttrEffectTemplateName(EF_INTERFACE_BREAK, attr, EffectLv.LV_1 + i), delay);
    }

    public void PlayInterfaceBreakEffect(string? assetId, float delay) =>
        After(delay, () => Effects.PlayEffectOnUI(InterfaceRoot, assetId, CrackSize, isMute: true));

    /// <summary>One blow on a target, in front of its body as seen from <paramref name="cameraPosition"/>.</summary>
    public static void PlayMotionHitEffect(SceneObject? tr, MotionHitEffectData hitEffectData, Attribute attr, Vector3 cameraPosition)
    {
        if (tr == null)
            return;
        var places = tr.GetOrAdd<EffectPosition>();
        var anchor = tr.ToWorld(places.Get(EffectPosition.EffectPosTypeWithChara.CENTER));
        var (radius, height) = places.Controller is { IsInit: true } model ? (model.Radius, model.Height) : (0, 0);
        if (hitEffectData.isRandomPosition)
            anchor += new Vector3(Chance.Between(-radius, radius), Chance.Between(-height, height) / 2, 0);
        Effects.PlayEffect(
            new(tr)
            {
                id = SpecialSkillUtils.ResolveHitEffect(hitEffectData, attr),
                isWorldPosition = true,
                position = places.Get(EffectPosition.EffectPosTypeWithCamera.TARGET_FRONT, cameraPosition, anchor, radius + 1),
            }
        );
    }
}
