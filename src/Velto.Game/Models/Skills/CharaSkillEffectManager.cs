/*
 * Turns one use of a chain or charge skill into sounds and effects, passing them on to
 * EffectViewManager. ExecuteChainSkill and ExecuteChargeSkill end quietly when the character or
 * the setting isn't live. Sounds follow isSEPlayable and effects isShowableEffect, each without
 * regard to the other. The skill's dependence then chooses between the effects listed in the
 * setting, which may start after a delay, and the aria at the character's feet.
 */
namespace Velto;

/// <summary>Plays the sounds and effects that go with the motion of a chain or charge skill. It lives and ends with a battle's scene.</summary>
public class CharaSkillEffectManager : Singleton<CharaSkillEffectManager>
{
    /// <summary>
    /// Compared with the zero-based gear, so the fourth gear and later ones count as final.
    /// </summary>
    const int FINAL_GEAR = 3;
    const float MAX_ENEMY_SCALE = 3;

    static EffectViewManager Effects => EffectViewManager.Instance;

    /// <summary>Null outside a battle.</summary>
    public static new CharaSkillEffectManager? Instance => Expected;

    public void ExecuteChainSkill(ChainSkillEffectData data)
    {
        if (data.executeChara.Live is not { } chara || data.setting.Live is not { } setting)
            return;
        // Comes before the checks below, so the last gear's effect shows for spells and physical
        // skills alike and needs no entry in the setting.
        if (data.isShowableEffect)
            PlayChainSkillGearEffect(chara, data.currentGear);
        if (data.isSEPlayable)
            Effects.PlaySEList(setting.motionSeGroupList?.ElementAtOrDefault(data.currentGear)?.seDataList);
        if (!Enum.IsDefined(data.dep))
            Log.Error($"スキルのパラメータ依存が不正です. SkillDependence = {data.dep}");
        else if (EffectDefine.IsMagic(data.dep))
        {
            // Nested rather than joined to the condition above: otherwise a hidden spell would
            // fall through to the next branch and could be reported for a gear list it doesn't
            // need.
            if (data.isShowableEffect)
                PlayMagicAria(chara, data.isEnemy, data.effectScale);
        }
        else if (setting.mosg?.ElementAtOrDefault(data.currentGear) is not { } gear)
            Log.Error($"MotionEffectSettings is null : CurrentGear = {data.currentGear}");
        else if (data.isShowableEffect)
            foreach (var mosg in gear.list ?? [])
                PlayMotionEffect(mosg, chara, data.attr, data.modelScale, data.isQuick, setting.quickShortTime);
    }

    public void ExecuteChargeSkill(ChargeSkillEffectData data)
    {
        if (data.executeChara.Live is not { } chara || data.setting.Live is not { } setting)
            return;
        if (data.isSEPlayable)
            Effects.PlaySEList(setting.motionSeDataList);
        // Only the sounds come before this check; with another trigger no effect is played.
        if (data.animTrigger is not (WeaponAnimType.SKILL or WeaponAnimType.ATTACK2))
        {
            Log.Error($"アニメーショントリガーの指定が不正です. AnimationTrigger = {data.animTrigger}");
            return;
        }
        var attacks = data.animTrigger == WeaponAnimType.ATTACK2;
        var isMagic = EffectDefine.IsMagic(data.dep);
        // "&&" binds before "||", so an undefined dependence stops attacks only; a SKILL motion
        // goes on without a valid one.
        if (!data.isShowableEffect || attacks && !Enum.IsDefined(data.dep))
            return;
        // The scale is multiplied here but the offset isn't, since PlayChargeSkillAura multiplies
        // the offset by modelScale itself.
        PlayChargeSkillAura(chara, setting.charaAuraOffset, setting.charaAuraScale * data.modelScale, data.modelScale);
        // Beside the aura, a physical attack shows the setting's effects, a magic attack the aria,
        // and a SKILL motion both.
        if (!attacks || !isMagic)
            foreach (var mosg in setting.mosg ?? [])
                PlayMotionEffect(mosg, chara, data.attr, data.modelScale);
        if (!attacks || isMagic)
            PlayMagicAria(chara, data.isEnemy, data.effectScale);
    }

    /// <summary>
    /// A quick chain shortens the wait: a delay of 0.5 with quickShortTime 0.2 waits 0.3 seconds.
    /// Charge skills leave the defaults, so their delay stays as set.
    /// </summary>
    public void PlayMotionEffect(
        MotionEffectSetting mosg,
        SceneObject executeChara,
        Attribute attr,
        float modelScale,
        bool isQuick = false,
        float quickShortTime = 0
    ) =>
        DelayedCall.Execute(
            mosg.delay - (isQuick ? quickShortTime : 0),
            () => Effects.PlayEffect(mosg, executeChara, attr, modelScale),
            this
        );

    public void PlayChainSkillGearEffect(SceneObject? executeChara, int gear)
    {
        if (gear >= FINAL_GEAR)
            Effects.PlayEffect(new(executeChara) { id = EffectDefine.EF_CHAIN_SKILL_FINAL, withTemplateSE = false });
    }

    public void PlayMagicAria(SceneObject? executeChara, bool isEnemy, float effectScale) =>
        PlayAtFeet(executeChara, isEnemy ? EffectDefine.EF_SKILLMOVE_11 : EffectDefine.EF_SKILLMOVE_01, default, effectScale);

    public void PlayChargeSkillAura(SceneObject? executeChara, Vector3 offset, float effectScale, float modelScale) =>
        PlayAtFeet(executeChara, EffectDefine.EF_SKILLMOVE_00, offset * modelScale, effectScale);

    /// <summary>
    /// The offset is added to the foot position as it is now, so callers scale it beforehand. These
    /// effects are muted.
    /// </summary>
    static void PlayAtFeet(SceneObject? chara, string id, Vector3 offset, float scale)
    {
        if (chara == null)
            return;
        Effects.PlayEffect(
            new(chara)
            {
                id = id,
                position = chara.GetOrAdd<EffectPosition>().Get(EffectPosition.EffectPosTypeWithChara.FOOT) + offset,
                scaleFactor = scale,
                isMute = true,
            }
        );
    }

    /// <summary>
    /// Enemies go by their size, humanoid or not, and are capped: 4.5 becomes 3. Players go by
    /// skeleton, and a null executor gives 1.
    /// </summary>
    public static float GetEffectScale(CharaCreateInfo? executor) =>
        executor is { IsEnemy: true }
            ? MathF.Min(CharacterDefine.GetEnemyScale(executor.enemySize, isHumanoid: false), MAX_ENEMY_SCALE)
            : GetHumanoidEffectScale(executor?.skeletonType);

    public static float GetHumanoidEffectScale(string? skeletonType) =>
        skeletonType switch
        {
            CharacterDefine.SKELETON_IRVANTHE => 0.8f,
            CharacterDefine.SKELETON_ZOO => 1.3f,
            CharacterDefine.SKELETON_GIANT => 1.4f,
            _ => 1,
        };
}
