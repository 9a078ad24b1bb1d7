/*
 * Turns the results of a skill into effects on its targets, with sizes and places that suit each
 * body. PlaySkillEffect groups the results by target, and PlayResult sends each one on by its
 * kind, delaying blows and status changes by their turn. The methods behind it resolve a template
 * name from the effect type, build a request with On for a place on the fighter or Before for one
 * towards the camera, and pass it to PlayEffect. SkillUse carries what the results of one use
 * share.
 */
using static Velto.CharaEffectUtil;
using static Velto.EffectDefine;
using static Velto.EffectPosition;
using static Velto.EffectPosition.EffectPosTypeWithChara;

namespace Velto;

/// <summary>Plays the effects of the battle world by what they mean, and knows their template, place and size.</summary>
/// <remarks>Here is what skills do to their targets. The other files hold the effects of fighters (Characters) and of drops (RewardBoxes).</remarks>
public partial class InGameEffectManager : Singleton<InGameEffectManager>
{
    static InGameWorldFacade World => InGameView.World;

    const float HIT_INTERVAL = 0.1f,
        STATUS_INTERVAL = 0.2f,
        SEAL_DELAY = 0.5f,
        MAX_BEAST_SCALE = 4,
        USUAL_HIT_DISTANCE = 12;

    // The player's own blows are larger, and lie before those of the others.
    const float MY_HIT_SCALE = 1.5f,
        OTHER_HIT_SCALE = 0.6f,
        MY_HIT_OFFSET = 0.6f,
        OTHER_HIT_OFFSET = 0.3f;

    /// <summary>Null outside a battle.</summary>
    public static new InGameEffectManager Instance => Expected!;

    /// <param name="fallbackId">Played in its place when its template isn't loaded.</param>
    public EffectBase? PlayEffect(EffectData data, string? fallbackId = null)
    {
        // Changes the id in the caller's data, and only if a fallback is given; without one the id
        // goes on unchecked.
        if (!string.IsNullOrEmpty(fallbackId) && !EffectPoolManager.Instance.ExistEffectTemplateAsset(data.id))
            data.id = fallbackId;
        return EffectViewManager.Instance.PlayEffect(data);
    }

    // ---- places and sizes

    public float GetEffectScale(InGameCharacter? chara)
    {
        // A null or uninitialised fighter gets 1. Humanoids take their scale from the skeleton
        // type, others from the enemy size, capped at 4, so that an enemy scale of 6 still gives
        // 4.
        if (chara.Live is not { IsCharacterInit: true, CreateInfo: var info })
            return 1;
        return CharacterDefine.IsHumanoidSkeleton(info.skeletonType)
            ? CharaSkillEffectManager.GetHumanoidEffectScale(info.skeletonType)
            : MathF.Min(CharacterDefine.GetEnemyScale(info.enemySize, isHumanoid: false), MAX_BEAST_SCALE);
    }

    public float GetCharaRadius(InGameCharacter? chara) => chara.Live is { IsCharacterInit: true } ? chara!.Content!.Radius : 1;

    /// <summary>
    /// Turns the fighter's local centre into a world point. Without an initialised fighter it is
    /// (0, 1, 0) in the world, wherever the fighter may stand.
    /// </summary>
    public Vector3 GetWorldCenterPosition(InGameCharacter? chara) =>
        chara.Live is { IsCharacterInit: true } ? chara!.Object.ToWorld(PlacesOf(chara).Get(CENTER)) : Vector3.UnitY;

    static EffectPosition PlacesOf(InGameCharacter chara) => chara.Object.GetOrAdd<EffectPosition>();

    /// <summary>A request for an effect on the fighter, in its size.</summary>
    EffectData On(InGameCharacter chara, EffectPosTypeWithChara anchor, string? id, bool isMute = false) =>
        new(chara.Object)
        {
            id = id,
            position = PlacesOf(chara).Get(anchor),
            scaleFactor = GetEffectScale(chara),
            isMute = isMute,
        };

    /// <summary>The same between the fighter and the camera, so that its body doesn't hide the effect.</summary>
    EffectData Before(InGameCharacter chara, Vector3 point, float distance, string? id) =>
        new(chara.Object)
        {
            id = id,
            position = PlacesOf(chara).Get(EffectPosTypeWithCamera.TARGET_FRONT, World.GetActiveCameraPosition(), point, distance),
            isWorldPosition = true,
            scaleFactor = GetEffectScale(chara),
        };

    EffectData Before(InGameCharacter chara, string id) => Before(chara, GetWorldCenterPosition(chara), GetCharaRadius(chara), id);

    // ---- a whole skill

    public EffectLv ResolveEffectLevel(bool isPlayer, SkillType skillType, Rarity rarity, int charaLv) =>
        isPlayer ? ResolvePlayerEffectLevel(skillType, rarity) : ResolveEnemyEffectLevel(skillType, charaLv);

    /// <summary>Of the small blows of a crowded battle the player sees those that concern him or his enemy.</summary>
    public bool IsShowableVisualEffect(InGameCharacter executeChara, InGameCharacter? targetChara, SkillType skillType)
    {
        if (executeChara.BelongUser.IsMyUser || skillType is SkillType.CHARGE or SkillType.SPECIAL)
            return true;
        if (targetChara == null)
            return false;
        // The rest is shown when it hits the player's active character, or when his current target
        // gives or takes it. An ally's ordinary blow on another enemy stays hidden.
        var myTarget = InGameCharaUtil.GetMyTargetCharacter();
        return targetChara == World.GetMyActiveCharacter() || myTarget is not null && (targetChara == myTarget || executeChara == myTarget);
    }

    /// <summary>What is the same for all results of one use of a skill.</summary>
    sealed record SkillUse(SkillVisualEffectData Data, EffectLv Level, SkillDependence Dependence)
    {
        /// <summary>
        /// The last effect type shown on each spot, by SpotId. One dictionary serves the whole
        /// skill, because fighters who share a spot fall into different target groups.
        /// </summary>
        public Dictionary<string, SkillEffectType> ShownSpots { get; } = [];
    }

    public void PlaySkillEffect(SkillVisualEffectData data)
    {
        if (data is not { skillResults: [_, ..] results, skillData: { } skill })
            return;
        var rarity = ResolveSkillRarity(skill.SkillType, skill.Rarity, data.charaRarity);
        var level = ResolveEffectLevel(data.isPlayer, skill.SkillType, rarity, data.charaLv);
        var use = new SkillUse(data, level, ResolveDamageSkillDependence(skill.SkillEffects, skill.SkillId));
        // Grouped by target so that turn starts at 0 for each: two fighters struck by the same
        // skill show their first blows at the same moment, not one after the other.
        foreach (var group in results.GroupBy(static result => result.TargetId))
        {
            var target = World.GetInGameCharacter(group.Key);
            if (target.Live?.BelongUser.Live is null || !IsShowableVisualEffect(data.executeChara, target, skill.SkillType))
                continue;
            var turn = 0;
            foreach (var result in group)
                if (Shows(result, target!) && PlayResult(use, result, target!, turn))
                    turn++;
        }
    }

    /// <summary>
    /// Only results on a character and with a real effect type count. A fighter off the field
    /// passes for REVIVE and CLEANSE alone.
    /// </summary>
    static bool Shows(ISkillResult result, InGameCharacter target) =>
        result is { TargetType: BattleTargetType.BATTLE_CHARACTR, SkillEffectType: not SkillEffectType.NONE and var type }
        && (target.IsOnField || type is SkillEffectType.REVIVE or SkillEffectType.CLEANSE);

    /// <param name="turn">How many effects on this target come before.</param>
    /// <returns>Whether the next one has to wait for it.</returns>
    bool PlayResult(SkillUse use, ISkillResult result, InGameCharacter target, int turn)
    {
        var type = result.SkillEffectType;
        var category = BattleUtility.GetSkillEffectCategory(type);
        if (category == SkillEffectCategory.DAMAGE)
            return PlayDamage(use, result, target, turn);
        // A status effect is shown only if the result added a status of this same type; otherwise
        // control falls to the checks below.
        if (IsRequireChangeStatusEffect(category) && result.AddActiveSkillBuffStatus?.Any(status => status.Effect == type) == true)
        {
            After(turn * STATUS_INTERVAL, () => PlayStatusChange(use, type, category, target));
            // Only a buff makes the next effect wait. Buff, debuff, buff have turns 0, 1 and 1 and
            // start at 0, 0.2 and 0.2 seconds.
            return category == SkillEffectCategory.BUFF;
        }
        if (type == SkillEffectType.REVIVE)
            PlayRevivalEffect(type, target, use.ShownSpots);
        else if (type == SkillEffectType.CLEANSE)
            PlayStatusClearEffect(type, target, use.ShownSpots);
        else if (type == SkillEffectType.HEAL)
            PlayHealEffect(type, use.Level, target);
        return false;
    }

    /// <summary>
    /// The sign of ConversionHp decides: above 0 with absorption shows healing, 0 or more otherwise
    /// ends here, below 0 is a blow. The reflection effect comes before this test and is shown
    /// whatever the amount.
    /// </summary>
    bool PlayDamage(SkillUse use, ISkillResult result, InGameCharacter target, int turn)
    {
        var data = use.Data;
        var type = result.SkillEffectType;
        if (result.IsReflection)
            PlayReflectEffect(SkillEffectType.REFLECT_DAMAGE, target, isLoop: false);
        if (result is { ConversionHp: > 0, IsAbsorption: true })
        {
            After(turn * STATUS_INTERVAL, () => PlayHealEffect(type, use.Level, target));
            return true;
        }
        if (result.ConversionHp >= 0)
            return false;
        // Ahead of the disableHitEffect test, so a guard still shows when the hit itself is
        // switched off.
        if (result.IsDefense)
            PlayDefenseEffect(target, isSuccess: true);
        if (data.disableHitEffect)
            return false;
        var attribute = ResolveSkillAttribute(data.skillData!.Attribute, data.charaAttr);
        var isMine = data.executeChara.BelongUser.IsMyUser;
        var isMany = SkillResultUtility.IsManyDamageSkill(data.skillData);
        After(turn * HIT_INTERVAL, () => PlayHitEffect(type, use.Level, attribute, use.Dependence, target, isMine, isMany));
        return true;
    }

    /// <summary>
    /// The name lookup for seals is only a test here; PlaySealEffect repeats it after its own wait,
    /// so a seal of turn 1 appears after 0.2 + 0.5 = 0.7 seconds.
    /// </summary>
    void PlayStatusChange(SkillUse use, SkillEffectType type, SkillEffectCategory category, InGameCharacter target)
    {
        var skillType = use.Data.skillData!.SkillType;
        if (category == SkillEffectCategory.BUFF)
            PlayStatusUpEffect(type, skillType, use.Level, target);
        else if (category == SkillEffectCategory.DEBUFF || Sickens(type))
            PlayStatusDownEffect(type, skillType, use.Level, target);
        else if (TryGetSealAssetName(type, out _))
            Run(PlaySealEffect(type, target));
    }

    static bool Sickens(SkillEffectType type) =>
        type
            is SkillEffectType.BLIND
                or SkillEffectType.POISON
                or SkillEffectType.PARALYSIS
                or SkillEffectType.CONFUSION
                or SkillEffectType.CURSE
                or SkillEffectType.BREAK_INCREASE;

    void After(float seconds, Action play) => DelayedCall.Execute(seconds, play, this);

    // ---- blows

    public void PlayHitEffect(
        SkillEffectType effectType,
        EffectLv efLv,
        Attribute attr,
        SkillDependence dependence,
        InGameCharacter? target,
        bool isMyTrigger,
        bool isManyDamageSkill
    )
    {
        // Checked again here because PlayDamage calls this after a delay, in which the fighter may
        // have gone.
        if (target.Live is not { IsCharacterInit: true } chara)
            return;
        if (!TryGetHitAssetName(effectType, efLv, attr, out var id))
        {
            Log.Error($"SkillEffectType = {effectType} EffectLevel = {efLv} Attribute = {attr}");
            return;
        }
        // The sound is played here, by level and attribute, and PlayHit mutes the effect so that
        // the blow isn't heard twice.
        InGameAudioManager.Instance.PlayHitSE(efLv, attr);
        // The camera backs away from large enemies; the blow must not shrink with that.
        var distance = Vector3.Distance(World.GetActiveCameraPosition(), chara.WorldPosition);
        // At a distance of 18 the size is 18 / 12 = 1.5; at 6 it would be 0.5 and is raised to 1.
        PlayHit(chara, id, isMyTrigger, isManyDamageSkill, MathF.Max(1, distance / USUAL_HIT_DISTANCE));
    }

    /// <summary>
    /// Shows a blow with the caller's template, without the hit sound and the growth with distance
    /// of PlayHitEffect. An executor who can't be found counts as not the player's.
    /// </summary>
    public void ShowSpecialSkillHitEffect(SkillResultData data, ISkillResult result, string? assetId)
    {
        if (string.IsNullOrEmpty(assetId) || World.GetInGameCharacter(result.TargetId).Live is not { } target)
            return;
        var isMine = World.GetInGameCharacter(data.executeBattleCharaId).Live is { BelongUser.IsMyUser: true };
        PlayHit(target, assetId, isMine, SkillResultUtility.IsManyDamageSkill(data.skillData));
    }

    void PlayHit(InGameCharacter target, string id, bool isMine, bool isOneOfMany, float size = 1)
    {
        var point = GetWorldCenterPosition(target);
        var radius = GetCharaRadius(target);
        // Scatters blows that would pile up on one point: those of many-hit skills, and blows on
        // enemies that aren't the player's. The point moves sideways by up to the radius and up by
        // up to half the height, never down. The player's single blow stays in the centre.
        if (isOneOfMany || !isMine && !target.IsPlayerCharacter)
            point += new Vector3(GameRandom.Range(-radius, radius), GameRandom.Range(0, target.Height / 2), 0);
        var data = Before(target, point, radius + (isMine ? MY_HIT_OFFSET : OTHER_HIT_OFFSET), id);
        // Replaces the scale that Before took from the fighter: a size of 1.5 gives 2.25 for the
        // player's blow and 0.9 for another's.
        data.scaleFactor = size * (isMine ? MY_HIT_SCALE : OTHER_HIT_SCALE);
        data.isMute = true;
        PlayEffect(data, FALLBACK_EF_HIT);
    }

    // ---- changes of status

    public void PlayStatusUpEffect(SkillEffectType effectType, SkillType skillType, EffectLv efLv, InGameCharacter? target)
    {
        if (target == null)
            return;
        // The fallback covers a template that isn't loaded; a type without a name is only logged
        // and shows nothing.
        if (TryGetStatusUpAssetName(effectType, efLv, out var id))
            PlayEffect(On(target, FOOT, id), FALLBACK_EF_STATUS_UP);
        else
            LogNameless("バフ", $"{effectType} SkillType : {skillType} EffectLevel : {efLv}");
    }

    public void PlayStatusDownEffect(SkillEffectType effectType, SkillType skillType, EffectLv efLv, InGameCharacter? target)
    {
        if (target == null)
            return;
        if (TryGetStatusDownAssetName(effectType, efLv, out var id))
            PlayEffect(On(target, FOOT, id), FALLBACK_EF_STATUS_DOWN);
        else
            LogNameless("デバフ", $"{effectType} SkillType : {skillType} EffectLevel : {efLv}");
    }

    public void PlayHealEffect(SkillEffectType effectType, EffectLv efLv, InGameCharacter? target)
    {
        // The fallback stands in twice, for a type without a name and for a template that isn't
        // loaded, so a nameless heal still shows and isn't logged.
        if (target != null)
            PlayEffect(On(target, FOOT, TryGetHealAssetName(effectType, efLv, out var id) ? id : FALLBACK_EF_HEAL), FALLBACK_EF_HEAL);
    }

    public void PlayRegenerationEffect(SkillEffectType effectType, InGameCharacter target)
    {
        if (TryGetHealAssetName(effectType, EffectLv.NONE, out var id))
            PlayEffect(On(target, FOOT, id));
        else
            LogNameless("リジェネ", effectType);
    }

    /// <param name="shownSpots">What this skill has shown on each spot: characters who take turns there share it.</param>
    public void PlayStatusClearEffect(SkillEffectType effectType, InGameCharacter target, Dictionary<string, SkillEffectType> shownSpots)
    {
        // The name is looked up first, as IsFirstOnSpot marks the spot and must not do so for an
        // effect that isn't shown.
        if (!TryGetStatusClearAssetName(effectType, out var id))
            LogNameless("状態異常回復", effectType);
        else if (IsFirstOnSpot(effectType, target, shownSpots))
            PlayEffect(On(target, OVER_HEAD, id));
    }

    /// <inheritdoc cref="PlayStatusClearEffect"/>
    public void PlayRevivalEffect(SkillEffectType effectType, InGameCharacter target, Dictionary<string, SkillEffectType> shownSpots)
    {
        if (!TryGetRevivalAssetName(effectType, out var id))
            LogNameless("復活", effectType);
        else if (IsFirstOnSpot(effectType, target, shownSpots))
        {
            PlayEffect(On(target, FOOT, id));
            // Sets off the revival itself, so a nameless type or a spot already served skips it
            // along with the effect.
            target.ExecuteRevive();
        }
    }

    /// <summary>
    /// Asks and records in one step, so call it only when about to play. Only the last type is kept
    /// for a spot: after REVIVE and then CLEANSE, a second REVIVE counts as first again.
    /// </summary>
    static bool IsFirstOnSpot(SkillEffectType effectType, InGameCharacter target, Dictionary<string, SkillEffectType> shownSpots)
    {
        if (shownSpots.TryGetValue(target.SpotId, out var shown) && shown == effectType)
            return false;
        shownSpots[target.SpotId] = effectType;
        return true;
    }

    public EffectBase? PlayReflectEffect(SkillEffectType effectType, InGameCharacter target, bool isLoop)
    {
        if (TryGetReflectAssetName(effectType, isLoop, out var id))
            return PlayEffect(Before(target, id));
        LogNameless("反射", effectType);
        return null;
    }

    public async Routine PlaySealEffect(SkillEffectType effectType, InGameCharacter? target)
    {
        // The fighter may vanish during the wait, so the null test has to follow it.
        await Wait.Seconds(SEAL_DELAY);
        if (target == null)
            return;
        if (TryGetSealAssetName(effectType, out var id))
            PlayEffect(Before(target, id));
        else
            LogNameless("◯◯禁止", effectType);
    }

    static void LogNameless(string kind, object detail) =>
        Log.Error(LogUtils.Effect($"{kind}エフェクトの名前解決ができませんでした. SkillEffectType : {detail}"));
}
