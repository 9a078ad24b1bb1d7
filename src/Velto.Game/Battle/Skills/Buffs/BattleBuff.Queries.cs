/*
 * Answers which buffs, debuffs and jammings work on a fighter now, without changing what he holds.
 * Passive effects come from weapon and character maps, and their conditions are checked anew at
 * each call through ValueNow; effects given by skills are read as they stand, singly or merged by
 * kind. IsContainEffectType serves as a quick gate before the lookups, but it doesn't know the
 * party's buffs, which are therefore asked for separately. The set of held effects and the two
 * cached arrays are kept between calls, so code that changes the collections must reset them.
 */
using Actives = System.Collections.Generic.OrderedDictionary<Velto.SkillEffectType, Velto.BuffStatus>;
using DeckPassives = System.Collections.Generic.OrderedDictionary<Velto.SkillEffectType, Velto.ISkillEffectData>;
using SelfPassives = System.Collections.Generic.OrderedDictionary<
    Velto.SkillEffectType,
    System.Collections.Generic.List<Velto.ISkillEffectData>
>;

namespace Velto;

public partial class BattleBuff
{
    /// <summary>
    /// Resistance is counted in whole points, so the limit is rounded up: 25.5 would become 26.
    /// </summary>
    static readonly int BuffResistLimit = (int)Math.Ceiling(VeltoConfig.INGAME_MAX_RESIST_VALUE * VeltoConfig.INGAME_BUFF_MAX_RATE);
    static readonly int DebuffResistLimit = (int)Math.Ceiling(VeltoConfig.INGAME_MAX_RESIST_VALUE * VeltoConfig.INGAME_DEBUFF_MAX_RATE);

    // ---- yes or no

    /// <summary>Also what is held and has no effect now, because its condition isn't met.</summary>
    public bool IsContainEffectType(SkillEffectType effectType)
    {
        // Built on the first question and then reused. Whatever adds or removes an effect has to
        // clear the flag, or the answer goes stale.
        if (!_heldEffectsKnown)
        {
            _heldEffects.Clear();
            _heldEffects.UnionWith(_weaponSelfPassiveBuffs.Keys);
            _heldEffects.UnionWith(_weaponDeckPassiveBuffs.Keys);
            _heldEffects.UnionWith(_characterSelfPassiveBuffs.Keys);
            _heldEffects.UnionWith(_characterDeckPassiveBuffs.Keys);
            foreach (var status in ActiveBuffs)
                _heldEffects.Add(status.Effect);
            _heldEffectsKnown = true;
        }
        return _heldEffects.Contains(effectType);
    }

    /// <summary>
    /// Looks at the three buff maps only; a fighter with nothing but debuffs or jammings gives
    /// false.
    /// </summary>
    public bool IsContainActiveSkillBuff() =>
        _characterSelfActiveBuffs.Count + _characterOtherActiveBuffs.Count + _characterDeckActiveBuffs.Count > 0;

    // ---- lasting effects, which may depend on a condition

    ISKillEffectValue? ValueNow(ISkillEffectData buff, SkillCategory skillCategory, BattleCharacter? target) =>
        buff.TriggerTrueValue is null ? null
        : BattleUtility.CheckTrigger(buff.Triggers, skillCategory, _battleCharacter, target, false) ? buff.TriggerTrueValue
        : buff.TriggerFalseValue;

    static BuffStatus Passive(SkillEffectType effect) => new() { Type = BuffType.PASSIVE, Effect = effect };

    /// <summary>
    /// Adds up the buffs of one source and one kind into a new status, leaving the data itself
    /// untouched. ValueNow gives the true value when the triggers are met and otherwise the false
    /// value, which may be missing; a buff without a true value never counts. If no buff has a
    /// value now, the result is null.
    /// </summary>
    public BuffStatus? GetMargePassiveBuffStatus(
        List<ISkillEffectData>? buffs,
        SkillCategory skillCategory,
        SkillEffectType skillEffectType,
        BattleCharacter? targetBattleCharacter
    )
    {
        BuffStatus? sum = null;
        var once = false;
        foreach (var buff in buffs ?? [])
        {
            // Stands before the skip on purpose: a once-only buff marks the sum even if its own
            // condition fails now, as long as another buff of the list supplies a value.
            once |= buff.Once && buff.TriggerTrueValue is not null;
            if (ValueNow(buff, skillCategory, targetBattleCharacter) is not { } value)
                continue;
            sum ??= Passive(skillEffectType);
            sum.ValueX += value.ValueX;
            sum.ValueY += value.ValueY;
            sum.IntValueX += value.IntValueX;
            sum.IntValueY += value.IntValueY;
        }
        if (sum is not null)
            sum.Once = once;
        return sum;
    }

    /// <summary>
    /// For the deck maps, which hold a single buff for each kind, so there is nothing to add up.
    /// Here Once comes straight from that buff.
    /// </summary>
    public BuffStatus? GetPassiveBuffStatus(
        ISkillEffectData? buff,
        SkillCategory skillCategory,
        SkillEffectType skillEffectType,
        BattleCharacter? targetBattleCharacter
    )
    {
        if (buff is null || ValueNow(buff, skillCategory, targetBattleCharacter) is not { } value)
            return null;
        var status = Passive(skillEffectType);
        status.ValueX = value.ValueX;
        status.ValueY = value.ValueY;
        status.IntValueX = value.IntValueX;
        status.IntValueY = value.IntValueY;
        status.Once = buff.Once;
        return status;
    }

    /// <summary>None when there are none.</summary>
    public List<BuffStatus>? GetPassiveBuffStatus(
        SkillCategory skillCategory,
        BattleCharacter? targetBattleCharacter,
        SkillEffectType skillEffectType
    )
    {
        // Holds at most one entry per source: weapon self, character self, weapon deck, character
        // deck and party. Buffs are added up within a source, never across sources.
        List<BuffStatus>? all = null;
        if (IsContainEffectType(skillEffectType))
        {
            Add(
                ref all,
                GetMargePassiveBuffStatus(
                    _weaponSelfPassiveBuffs.GetValueOrDefault(skillEffectType),
                    skillCategory,
                    skillEffectType,
                    targetBattleCharacter
                )
            );
            Add(
                ref all,
                GetMargePassiveBuffStatus(
                    _characterSelfPassiveBuffs.GetValueOrDefault(skillEffectType),
                    skillCategory,
                    skillEffectType,
                    targetBattleCharacter
                )
            );
            Add(
                ref all,
                GetPassiveBuffStatus(
                    _weaponDeckPassiveBuffs.GetValueOrDefault(skillEffectType),
                    skillCategory,
                    skillEffectType,
                    targetBattleCharacter
                )
            );
            Add(
                ref all,
                GetPassiveBuffStatus(
                    _characterDeckPassiveBuffs.GetValueOrDefault(skillEffectType),
                    skillCategory,
                    skillEffectType,
                    targetBattleCharacter
                )
            );
        }
        // Outside the gate, because the set of held effects covers only the fighter's own buffs.
        Add(ref all, _battleCharacter.BattleUser?.BattleParty?.GetBuffStatus(_battleCharacter, skillEffectType));
        return all;
    }

    /// <summary>
    /// Creates the list at the first status found, so a caller who finds nothing is left with null.
    /// </summary>
    static void Add(ref List<BuffStatus>? all, BuffStatus? status)
    {
        if (status is not null)
            (all ??= []).Add(status);
    }

    /// <summary>
    /// No target is known here, so the conditions are checked with null for it.
    /// </summary>
    public List<BuffStatus>? GetAllPassiveBuffStatus(SkillCategory skillCategory)
    {
        var all = new List<BuffStatus>();
        AddAllPassiveBuffStatus(all, skillCategory);
        return all.Count > 0 ? all : null;
    }

    /// <summary>
    /// The list already exists, so Add never replaces it; it is passed by ref only to suit that
    /// method.
    /// </summary>
    void AddAllPassiveBuffStatus(List<BuffStatus> all, SkillCategory skillCategory)
    {
        foreach (var (effect, buffs) in _weaponSelfPassiveBuffs)
            Add(ref all!, GetMargePassiveBuffStatus(buffs, skillCategory, effect, null));
        foreach (var (effect, buffs) in _characterSelfPassiveBuffs)
            Add(ref all!, GetMargePassiveBuffStatus(buffs, skillCategory, effect, null));
        foreach (var (effect, buff) in _weaponDeckPassiveBuffs)
            Add(ref all!, GetPassiveBuffStatus(buff, skillCategory, effect, null));
        foreach (var (effect, buff) in _characterDeckPassiveBuffs)
            Add(ref all!, GetPassiveBuffStatus(buff, skillCategory, effect, null));
        if (_battleCharacter.BattleUser?.BattleParty?.GetAllBuffStatusDic(_battleCharacter) is { } fromParty)
            all!.AddRange(fromParty.Values);
    }

    /// <summary>
    /// Adds up ValueX alone, fractions included, over the own sources and the party. Gives 0 when
    /// there is nothing.
    /// </summary>
    public double GetCharacterPassiveBuffValue(SkillEffectType effectType)
    {
        var sum = 0.0;
        if (GetPassiveBuffStatus(SkillCategory.BUFF, null, effectType) is { } all)
            foreach (var status in all)
                sum += status.ValueX;
        return sum;
    }

    // ---- what skills have given

    public List<BuffStatus>? GetActiveBuffStatus(SkillEffectType skillEffectType)
    {
        // The gate also knows passive effects, so passing it doesn't promise a find; the list may
        // still end as null.
        if (!IsContainEffectType(skillEffectType))
            return null;
        List<BuffStatus>? all = null;
        Add(ref all, _characterSelfActiveBuffs.GetValueOrDefault(skillEffectType));
        Add(ref all, _characterOtherActiveBuffs.GetValueOrDefault(skillEffectType));
        Add(ref all, _characterDeckActiveBuffs.GetValueOrDefault(skillEffectType));
        return all;
    }

    /// <summary>
    /// One map only, chosen by the range; null if that range has no map or the map lacks the
    /// effect.
    /// </summary>
    public BuffStatus? GetActiveBuffStatus(SkillEffectType effectType, EffectRange effectRange) =>
        MapOf(effectRange)?.GetValueOrDefault(effectType);

    /// <summary>
    /// A new list, but with the held statuses themselves, one by one and not merged.
    /// </summary>
    public List<BuffStatus>? GetAllActiveBuffStatus() =>
        IsContainActiveSkillBuff()
            ? [.. _characterSelfActiveBuffs.Values, .. _characterOtherActiveBuffs.Values, .. _characterDeckActiveBuffs.Values]
            : null;

    /// <summary>Adds up by kind. A single one may be as strong as it likes; several together have a limit.</summary>
    public void MergeActiveBuffStatus(Actives map, Actives merged)
    {
        foreach (var status in map.Values)
            Merge(status, merged, false);
    }

    /// <summary>
    /// Adds one status to the total of its kind. Only ValueX and IntValueX are summed; the other
    /// values stay as the first status brought them.
    /// </summary>
    static void Merge(BuffStatus status, Actives merged, bool isDebuff)
    {
        if (!merged.TryGetValue(status.Effect, out var sum))
        {
            // A copy, since later additions would otherwise change the status the fighter holds.
            // It isn't limited, so a single 0.6 stays 0.6 under a limit of 0.5.
            merged[status.Effect] = new BuffStatus(status);
            return;
        }
        sum.ValueX += status.ValueX;
        sum.IntValueX += status.IntValueX;
        var limit = isDebuff ? VeltoConfig.INGAME_DEBUFF_MAX_RATE : VeltoConfig.INGAME_BUFF_MAX_RATE;
        // The limit is a rate, so it fits ordinary effects directly: with 0.5, adding 0.3 and 0.4
        // gives 0.5. Speed is first scaled by its greatest value, and resistance is limited in
        // whole points through IntValueX.
        switch (status.Effect)
        {
            case SkillEffectType.SPEED_UP or SkillEffectType.SPEED_DOWN:
                sum.ValueX = Math.Min(sum.ValueX, VeltoConfig.INGAME_MAX_SPEED_VALUE * limit);
                break;
            // In patterns "and" binds tighter than "or", so the last two lines form one range that
            // stands beside the four single effects.
            case SkillEffectType.JAMMING_RESIST_UP
            or SkillEffectType.DEBUFF_RESIST_UP
            or SkillEffectType.JAMMING_RESIST_DOWN
            or SkillEffectType.DEBUFF_RESIST_DOWN
            or >= SkillEffectType.BLIND_RESIST_UP
            and <= SkillEffectType.CHARGE_AND_SPECIAL_SEAL_RESIST_UP:
                sum.IntValueX = Math.Min(sum.IntValueX, isDebuff ? DebuffResistLimit : BuffResistLimit);
                break;
            default:
                sum.ValueX = Math.Min(sum.ValueX, limit);
                break;
        }
        // The total lasts as long as its longest part: ends at 10 and 15 give 15. Start and end
        // move together, so they always belong to the same status.
        if (sum.EndTime < status.EndTime)
        {
            sum.StartTime = status.StartTime;
            sum.EndTime = status.EndTime;
        }
    }

    public Actives? GetMergedActiveBuffStatusDic()
    {
        if (!IsContainActiveSkillBuff())
            return null;
        // The map and its statuses are new at each call, so changing them leaves the fighter's
        // buffs alone.
        var merged = new Actives();
        MergeActiveBuffStatus(_characterSelfActiveBuffs, merged);
        MergeActiveBuffStatus(_characterOtherActiveBuffs, merged);
        MergeActiveBuffStatus(_characterDeckActiveBuffs, merged);
        return merged;
    }

    public ICollection<BuffStatus>? GetMergedActiveBuffStatus() => GetMergedActiveBuffStatusDic()?.Values;

    /// <summary>
    /// Debuffs are held in a list where one kind can occur several times; they are merged under the
    /// debuff limit.
    /// </summary>
    public Actives? GetMergedActiveDebuffStatusDic()
    {
        if (_debuffs.Count == 0)
            return null;
        var merged = new Actives();
        foreach (var debuff in _debuffs)
            Merge(debuff, merged, true);
        return merged;
    }

    public ICollection<BuffStatus>? GetMergedActiveDebuffStatus() => GetMergedActiveDebuffStatusDic()?.Values;

    /// <summary>
    /// Each debuff by itself, not merged. Unlike most queries here it gives an empty array, not
    /// null, when there is none.
    /// </summary>
    public BuffStatus[] GetActiveDebuffStatus(SkillEffectType effectType)
    {
        if (!IsContainEffectType(effectType))
            return [];
        var found = new List<BuffStatus>();
        foreach (var debuff in _debuffs)
            if (debuff.Effect == effectType)
                found.Add(debuff);
        return [.. found];
    }

    public ICollection<BuffStatus>? GetActiveJammings() => _jammings.Count > 0 ? _jammings.Values : null;

    /// <summary>
    /// This is the held map itself, not a copy, so whatever a caller changes in it changes the
    /// fighter's jammings.
    /// </summary>
    public Actives? GetActiveJammingsDic() => _jammings.Count > 0 ? _jammings : null;

    // ---- all together

    public BuffStatus[]? GetBuffStatus(SkillCategory skillCategory, BattleCharacter? targetBattleCharacter, SkillEffectType skillEffectType)
    {
        // Passive and active buffs only; debuffs and jammings have their own queries. Null when
        // both are missing.
        var passive = GetPassiveBuffStatus(skillCategory, targetBattleCharacter, skillEffectType);
        var active = GetActiveBuffStatus(skillEffectType);
        return passive is null && active is null ? null : [.. passive ?? [], .. active ?? []];
    }

    /// <summary>The whole points of all that is of one kind, each source by itself. Whoever wins KP asks in every frame, so it takes no memory.</summary>
    public int GetPoints(SkillEffectType effectType)
    {
        // Asked before the gate, which doesn't know the party's buffs, and cut to whole points
        // like each other source: 0.6 from each of two sources counts 0, not 1.
        var points = (int)(_battleCharacter.BattleUser.BattleParty?.GetBuffValue(_battleCharacter, effectType) ?? 0);
        if (!IsContainEffectType(effectType))
            return points;
        return points
            + GetActivePoints(effectType)
            + Own(_weaponSelfPassiveBuffs)
            + Own(_characterSelfPassiveBuffs)
            + Given(_weaponDeckPassiveBuffs)
            + Given(_characterDeckPassiveBuffs);

        // Cut only after adding, so two buffs of 0.6 in the same map give 1.
        int Own(SelfPassives map)
        {
            var sum = 0.0;
            if (map.TryGetValue(effectType, out var buffs))
                foreach (var buff in buffs)
                    sum += ValueNow(buff, SkillCategory.BUFF, null)?.ValueX ?? 0;
            return (int)sum;
        }
        int Given(DeckPassives map) =>
            map.TryGetValue(effectType, out var buff) ? (int)(ValueNow(buff, SkillCategory.BUFF, null)?.ValueX ?? 0) : 0;
    }

    /// <summary>Only of what skills have given.</summary>
    public int GetActivePoints(SkillEffectType effectType)
    {
        // Each status is cut by itself: two of 1.6 give 2, not 3.
        var points = 0;
        foreach (var status in ActiveBuffs)
            if (status.Effect == effectType)
                points += (int)status.ValueX;
        return points;
    }

    /// <summary>
    /// Skill buffs are listed singly while debuffs are merged by kind, so an effect can appear more
    /// than once. Passive conditions are checked without a target.
    /// </summary>
    public BuffStatus[]? GetAllBuffStatus(SkillCategory skillCategory)
    {
        var all = new List<BuffStatus>();
        AddAllPassiveBuffStatus(all, skillCategory);
        all.AddRange(_characterSelfActiveBuffs.Values);
        all.AddRange(_characterOtherActiveBuffs.Values);
        all.AddRange(_characterDeckActiveBuffs.Values);
        if (GetMergedActiveDebuffStatus() is { } debuffs)
            all.AddRange(debuffs);
        all.AddRange(_jammings.Values);
        return all.Count > 0 ? [.. all] : null;
    }

    /// <summary>For the icons beside the fighter, the oldest first.</summary>
    public BuffStatus[]? GetShowBuffStatus()
    {
        // Without active effects nothing is stored, so the next call looks again; once built, the
        // array stays until it is reset.
        if (_showBuffStatusCache is not null || ActiveBuffs.Length == 0)
            return _showBuffStatusCache;
        // The sort keeps equal start times in the order of joining: buffs, then debuffs, then
        // jammings.
        return _showBuffStatusCache = [
            .. (GetMergedActiveBuffStatus() ?? [])
                .Concat(GetMergedActiveDebuffStatus() ?? [])
                .Concat(_jammings.Values)
                .OrderBy(static status => status.StartTime),
        ];
    }

    /// <summary>The newest first: it is the first to be taken away.</summary>
    public BuffStatus[]? GetActiveSkillBuffStatus() =>
        _activeSkillBuffStatusChache ??= GetAllActiveBuffStatus() is { } all
            ? [.. all.OrderByDescending(static status => status.StartTime)]
            : null;
}
