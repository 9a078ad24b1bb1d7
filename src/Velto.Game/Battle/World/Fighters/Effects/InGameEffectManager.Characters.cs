/*
 * Plays the effects tied to one fighter, as single moments or as loops that last until stopped.
 * The play methods mostly build a request with On, adjust its colour, scale or place, and hand it
 * to PlayEffect; ailments are then also fastened to the fighter's head or waist. Loops go through
 * PlayLoop, which refuses a second copy of one that still plays and records the new one in
 * _charaLoopEffect by battle character id. The stop methods find them there, and a loop that ends
 * by itself takes itself off the list.
 */
using static Velto.EffectDefine;
using static Velto.EffectPosition;
using static Velto.EffectPosition.EffectPosTypeWithChara;

namespace Velto;

// The effects that belong to a fighter and not to a skill's result: ailments, guard, death and auras.
public partial class InGameEffectManager
{
    public static readonly Color BROKEN_GUARD_COLOR = new(1, 0, 0);
    static readonly Color BREAK_COLOR = new(1.8f, 0, 1);
    static readonly Vector3 HUMAN_AURA_PLACE = new(0, -0.35f, 0),
        SPEED_LINES_PLACE = new(0, 0, 25);
    const float FAINT_SECONDS = 3,
        SKILL_FLASH_SCALE = 2,
        WARNING_AURA_SCALE = 1.5f, // wide enough to burn around the body, not inside it
        SHOCK_WAVE_SHARE = 0.4f,
        SHOCK_WAVE_MIN_SCALE = 2,
        SHOCK_WAVE_FRAME_RATE = 10;

    // By battle character id.
    readonly Dictionary<string, List<EffectBase>> _charaLoopEffect = [];

    static bool IsUnheard(InGameCharacter chara, bool isNoLot = false) => !InGameCharaUtil.IsPlayableSE(chara, isNoLot);

    // ---- ailments

    public EffectBase? PlayPoisonEffect(InGameCharacter chara) => PlayAilment(chara, SkillEffectType.POISON, OVER_HEAD, IsUnheard(chara));

    public EffectBase? PlayParalysisEffect(InGameCharacter chara) =>
        PlayAilment(chara, SkillEffectType.PARALYSIS, CENTER, IsUnheard(chara));

    public EffectBase? PlayBlindEffect(InGameCharacter chara) => PlayAilment(chara, SkillEffectType.BLIND, OVER_HEAD, IsUnheard(chara));

    public EffectBase? PlayConfusionEffect(InGameCharacter chara) =>
        PlayAilment(chara, SkillEffectType.CONFUSION, OVER_HEAD, IsUnheard(chara));

    public EffectBase? PlayCurseEffect(InGameCharacter chara) => PlayAilment(chara, SkillEffectType.CURSE, CENTER, IsUnheard(chara));

    public EffectBase? PlaySpecialSealEffect(InGameCharacter chara) =>
        PlayAilment(chara, SkillEffectType.SPECIAL_SEAL, CENTER, IsUnheard(chara));

    public EffectBase? PlayChargeSealEffect(InGameCharacter chara) => PlayAilment(chara, SkillEffectType.CHARGE_SKILL_SEAL, CENTER);

    public EffectBase? PlayFaintEffect(InGameCharacter chara) => PlayAilment(chara, SkillEffectType.FAINT, CENTER);

    public EffectBase? PlayFrozenEffect(InGameCharacter chara) => PlayAilment(chara, SkillEffectType.FROZEN, FOOT);

    public EffectBase? PlayBurnEffect(InGameCharacter chara) => PlayAilment(chara, SkillEffectType.BURN, CENTER_BACK);

    public EffectBase? PlayCharmEffect(InGameCharacter chara) => PlayAilment(chara, SkillEffectType.CHARM, OVER_HEAD);

    /// <summary>
    /// Doesn't enter the effect in _charaLoopEffect, so the stop methods below don't reach it on
    /// their own; the caller has to keep the returned effect in order to end it.
    /// </summary>
    EffectBase? PlayAilment(InGameCharacter chara, SkillEffectType type, EffectPosTypeWithChara anchor, bool isMute = false)
    {
        CharaEffectUtil.TryGetStatusButAssetName(type, out var id);
        var data = On(chara, anchor, id, isMute);
        // Nobody keeps the stars of a faint, so they must end by themselves.
        data.duration = type == SkillEffectType.FAINT ? FAINT_SECONDS : -1;
        var effect = PlayEffect(data);
        // The effect follows the body from here on: OVER_HEAD rides on the head, CENTER and
        // CENTER_BACK on the waist. FOOT effects, such as the frozen one, stay where On put them,
        // and so do the effects of a fighter without EffectBones.
        if (effect is not null && anchor != FOOT)
            chara.Object.Get<EffectBones>()?.Carry(effect, onHead: anchor == OVER_HEAD);
        return effect;
    }

    // ---- single moments

    public void PlayDefenseEffect(InGameCharacter chara, bool isSuccess)
    {
        // The sound is chosen and played here, so the effect is asked for mute and adds none of
        // its own.
        chara.PlaySE(isSuccess ? SEAudioDefine.INGAME_GUARD_SUCCESS : SEAudioDefine.INGAME_HIT_WATER_01);
        var data = On(chara, CENTER, isSuccess ? EF_GUARD_00 : EF_GUARD_10, isMute: true);
        data.color = isSuccess ? Color.White : BROKEN_GUARD_COLOR;
        PlayEffect(data);
    }

    public void PlayMobEnemyDeadEffect(InGameCharacter chara) => PlayEffect(On(chara, FOOT, EF_DEAD_00, IsUnheard(chara, isNoLot: true)));

    public void PlayCharaChangeEffect(InGameCharacter chara) => PlayEffect(On(chara, FOOT, EF_CHARACHANGE_00, IsUnheard(chara)));

    public void PlayBreakEffect(InGameCharacter chara)
    {
        var data = On(chara, FOOT, EF_BREAK, isMute: true);
        data.color = BREAK_COLOR;
        PlayEffect(data);
    }

    public void PlaySkillFlashEffect(InGameCharacter? chara)
    {
        if (chara == null)
            return;
        var data = On(chara, FOOT, EF_SKILL_FLASH_KIRA, isMute: true);
        // Replaces the fighter's own scale, so the flash is asked for equally large on small and
        // large fighters.
        data.scaleFactor = SKILL_FLASH_SCALE;
        PlayEffect(data);
    }

    public void PlayContinueEffect(InGameCharacter chara)
    {
        chara.PlaySE(SEAudioDefine.INGAME_SHINE_30, isEnforcePlay: true);
        PlayEffect(On(chara, FOOT, EF_ALIVE_00, isMute: true));
    }

    public EffectBase? PlayStrategyChangeEffect(InGameCharacter chara, BattleAiType aiType)
    {
        var id = aiType switch
        {
            BattleAiType.ATTACK => EF_STRATEGY_CHANGE_0,
            BattleAiType.DEFENSE => EF_STRATEGY_CHANGE_1,
            BattleAiType.SPEED => EF_STRATEGY_CHANGE_2,
            _ => null,
        };
        return PlayEffect(On(chara, FOOT, id, IsUnheard(chara)));
    }

    /// <summary>Only where it is the player who is about to be hit.</summary>
    public void PlayPreEnemyAttack(InGameCharacter? chara)
    {
        // Holds only for an enemy whose owner has the player's user id as its target. IsEnemy
        // comes first because it also rules out null before BelongUser is read.
        if (IsEnemy(chara) && chara.BelongUser.TargetUserId == World.GetMyUser().Live?.Id)
            PlayEffect(On(chara, FOOT, EF_MONSTER_MOVE, isMute: true));
    }

    public void PlayBossSpShockWave(InGameCharacter? chara)
    {
        if (!IsEnemy(chara))
            return;
        var data = On(chara, FOOT, EF_BOSS_SP_HIT, isMute: true);
        // Takes 0.4 of the fighter's scale but at least 2: a scale of 4 gives 1.6 and becomes 2, a
        // scale of 6 gives 2.4.
        data.scaleFactor = MathF.Max(SHOCK_WAVE_MIN_SCALE, data.scaleFactor * SHOCK_WAVE_SHARE);
        data.frameRate = SHOCK_WAVE_FRAME_RATE;
        PlayEffect(data);
    }

    /// <summary>The lines that rush at the camera while the greatest bosses roar.</summary>
    public EffectBase? PlayExBossAppearEffect(float duration) =>
        PlayEffect(
            new(World.GetActiveCamera()?.Object)
            {
                id = EF_CAMERA_LINE_01,
                position = SPEED_LINES_PLACE,
                rotation = Turn.Degrees(0, 180, 0),
                duration = duration,
                isMute = true,
            }
        );

    /// <summary>
    /// Also false for null or a fighter that is no longer live, so a false answer doesn't prove a
    /// player's character. The attribute lets callers use the fighter without a null check after a
    /// true answer.
    /// </summary>
    static bool IsEnemy([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] InGameCharacter? chara) =>
        chara.Live is { IsPlayerCharacter: false };

    // ---- what lasts until it is stopped

    public void PlayLoopDefenseEffect(InGameCharacter? chara)
    {
        if (chara != null)
            PlayLoop(chara, On(chara, CENTER, EF_GUARD_01, isMute: true));
    }

    public void PlaySpRegeneEffect(InGameCharacter? chara)
    {
        if (chara != null)
            PlayLoop(chara, On(chara, CENTER, EF_SKILLMOVE_02));
    }

    public void PlayHumanBossAura(InGameCharacter? chara)
    {
        if (!IsEnemy(chara) || !CharacterDefine.IsHumanoidSkeleton(chara.CreateInfo.skeletonType))
            return;
        var data = On(
            chara,
            FOOT,
            EffectColorUtils.GetAttrEffectTemplateName(EF_HUMANBOSS_AURA, chara.CharaAttr, EffectLv.NONE),
            isMute: true
        );
        data.position = HUMAN_AURA_PLACE;
        PlayLoop(chara, data);
    }

    public void PlayBossPowerupEffect(InGameCharacter? chara, int lv)
    {
        if (!IsEnemy(chara))
            return;
        var data = On(chara, FOOT, EF_BOSS_AURA + (lv == 0 ? "1" : "0"), isMute: true);
        // Puts the aura at the fighter's own origin instead of the foot anchor that On looked up.
        data.position = default;
        PlayLoop(chara, data);
    }

    /// <summary>
    /// The effect id comes from the caller and must start with EF_EXBOSS_SPRESERVE, or
    /// StopExBossSpReserveEffect won't find it.
    /// </summary>
    public void PlayExBossSpReserveEffect(InGameCharacter? chara, string effectId, float duration, ExBossSpSkillReserveSetting setting)
    {
        if (chara == null)
            return;
        var data = new EffectData(chara.Object)
        {
            id = effectId,
            duration = duration,
            scaleFactor = GetEffectScale(chara) * WARNING_AURA_SCALE,
            isMute = true,
        };
        // An unset bone name gives null, and the effect then follows the waist with the same
        // offset.
        var bone = string.IsNullOrEmpty(setting.followTargetTFName)
            ? null
            : chara.Object.SearchRecursively(setting.followTargetTFName, isActive: true);
        // PlayLoop returns null for a duplicate, so one that already plays keeps the target and
        // offset it was given first.
        PlayLoop(chara, data)
            ?.Object.GetOrAdd<EffectFollowTarget>()
            .Setup(bone ?? chara.Content?.SklWaist, setting.offset, isWithoutY: false);
    }

    /// <summary>
    /// Null means that nothing new was started, either because the same id still plays on this
    /// fighter or because PlayEffect gave none.
    /// </summary>
    EffectBase? PlayLoop(InGameCharacter chara, EffectData data)
    {
        if (IsDuplicateCharaLoopEffect(chara.BattleCharaId, data.id))
            return null;
        var effect = PlayEffect(data);
        AddCharaLoopEffect(chara.BattleCharaId, effect);
        return effect;
    }

    /// <summary>
    /// Looks at the first effect with this exact id; one that is recorded but no longer playing
    /// doesn't block a new one.
    /// </summary>
    public bool IsDuplicateCharaLoopEffect(string battleCharaId, string? effectId)
    {
        if (FindLoop(battleCharaId, effectId) is not { IsPlaying: true })
            return false;
        // No fault: a boss is shown anew at several points of a wave, and asks for its aura each time.
        Log.Info($"Play duplicate loop effect : EffectID = {effectId}");
        return true;
    }

    /// <summary>
    /// A null effect is ignored, so the result of PlayEffect can be handed in unchecked. The
    /// complete handler set here replaces an earlier one; a caller who sets his own afterwards
    /// leaves the entry in the list when the effect ends.
    /// </summary>
    public void AddCharaLoopEffect(string battleCharaId, EffectBase? effect)
    {
        if (effect == null)
            return;
        if (!_charaLoopEffect.TryGetValue(battleCharaId, out var loops))
            _charaLoopEffect[battleCharaId] = loops = [];
        loops.Add(effect);
        // Once it has ended the pool may hand it to somebody else, who must not be stopped in its place.
        effect.complete = () => loops.Remove(effect);
    }

    public EffectBase? GetDefenseLoopEffect(string battleCharaId) => FindLoop(battleCharaId, EF_GUARD_01);

    public void StopDefenseLoopEffect(string battleCharaId) => StopLoops(battleCharaId, EF_GUARD_01);

    public void StopSpRegeneLoopEffect(string battleCharaId) => StopLoops(battleCharaId, EF_SKILLMOVE_02);

    public void StopExBossSpReserveEffect(string battleCharaId) => StopLoops(battleCharaId, EF_EXBOSS_SPRESERVE);

    public void StopAllCharaLoopEffect(string battleCharaId) => StopLoops(battleCharaId, idStart: "");

    EffectBase? FindLoop(string battleCharaId, string? effectId) =>
        _charaLoopEffect.GetValueOrDefault(battleCharaId)?.Find(effect => !effect.IsDestroyed && effect.Id == effectId);

    /// <summary>
    /// Compares the start of the id, where FindLoop wants the whole of it, so variants with a
    /// longer name stop together. A fighter without a record is left alone.
    /// </summary>
    void StopLoops(string battleCharaId, string idStart)
    {
        if (!_charaLoopEffect.TryGetValue(battleCharaId, out var loops))
            return;
        // Backwards, because RemoveAt moves later entries down and a forward pass would skip one.
        for (var i = loops.Count - 1; i >= 0; i--)
        {
            if (!loops[i].Id.StartsWith(idStart, StringComparison.Ordinal))
                continue;
            loops[i].Stop();
            loops.RemoveAt(i);
        }
    }
}
