/*
 * Keeps a fighter's passive effects, timed statuses, jammings and debuffs in separate collections,
 * and decides what is taken in, what displaces what and what is removed. Timed effects enter
 * through AddActiveBuffStatus, sorted by category and range, passive ones through
 * AddPassiveBuffStatus, sorted by source and range. Running out takes two steps: GetExpireBuffs
 * only reports, and DeleteActiveBuff removes by id. Ids that went by displacement or early removal
 * are remembered, so that a later DeleteActiveBuff for them ends quietly. Lists derived from the
 * collections are cached, so a change to the timed ones must be followed by ClearBuffChache.
 */
using Actives = System.Collections.Generic.OrderedDictionary<Velto.SkillEffectType, Velto.BuffStatus>;
using DeckPassives = System.Collections.Generic.OrderedDictionary<Velto.SkillEffectType, Velto.ISkillEffectData>;
using SelfPassives = System.Collections.Generic.OrderedDictionary<
    Velto.SkillEffectType,
    System.Collections.Generic.List<Velto.ISkillEffectData>
>;

namespace Velto;

/// <summary>All that makes a fighter stronger or weaker: for a while, or for the whole battle.</summary>
/// <remarks>Here: what is kept. Further: Queries (what it adds up to), Time (in the back it stands still), Snapshot.</remarks>
public partial class BattleBuff(BattleCharacter battleCharacter)
{
    readonly BattleCharacter _battleCharacter = battleCharacter;

    // In the order in which they came: what is stored and restored must be added up, and draw, in the same order.
    SelfPassives _weaponSelfPassiveBuffs = [];
    /// <summary>
    /// One effect for each type, whereas the self passives keep a list for each type.
    /// </summary>
    DeckPassives _weaponDeckPassiveBuffs = [];
    SelfPassives _characterSelfPassiveBuffs = [];
    DeckPassives _characterDeckPassiveBuffs = [];
    /// <summary>
    /// Here, as in the other maps of this type, an effect is held at most once. The same effect can
    /// still stand in two maps at a time, because the range chooses the map.
    /// </summary>
    Actives _characterSelfActiveBuffs = [];
    Actives _characterOtherActiveBuffs = [];
    Actives _characterDeckActiveBuffs = [];
    /// <summary>
    /// A list, since debuffs of the same effect stand side by side and don't displace each other.
    /// </summary>
    List<BuffStatus> _debuffs = [];
    Actives _jammings = [];

    // What has gone by another way than by its time: a member who still asks for its end is not to be told off.
    HashSet<string> _deletedIdsByEffectType = [];

    // Asked for in every frame, so they are made anew only after a change.
    readonly HashSet<SkillEffectType> _heldEffects = [];
    /// <summary>
    /// False means that _heldEffects is out of date and must be filled again before it is read.
    /// </summary>
    bool _heldEffectsKnown;
    /// <summary>
    /// Null means not yet built since the last change.
    /// </summary>
    BuffStatus[]? _activeBuffs,
        _showBuffStatusCache,
        _activeSkillBuffStatusChache;

    /// <summary>
    /// These properties hand out the live collections. Whoever changes one directly must also clear
    /// the caches, and no id is remembered for what is removed that way.
    /// </summary>
    public SelfPassives WeaponSelfPassiveBuffs => _weaponSelfPassiveBuffs;
    public DeckPassives WeaponDeckPassiveBuffs => _weaponDeckPassiveBuffs;
    public SelfPassives CharacterSelfPassiveBuffs => _characterSelfPassiveBuffs;
    public DeckPassives CharacterDeckPassiveBuffs => _characterDeckPassiveBuffs;
    public Actives CharacterSelfActiveBuffs => _characterSelfActiveBuffs;
    public Actives CharacterOtherActiveBuffs => _characterOtherActiveBuffs;
    public Actives CharacterDeckActiveBuffs => _characterDeckActiveBuffs;
    public List<BuffStatus> Debuffs => _debuffs;
    public Actives Jammings => _jammings;

    // How often it has been tried: enemies grow used to an ailment.
    public int BlindCount { get; set; }
    /// <summary>
    /// Raised on each try by UpdateJammingAndBuffCleanseCount, even if a stronger status stays in
    /// place. The setters are needed by ApplySnapshot.
    /// </summary>
    public int PoisonCount { get; set; }
    public int ParalysisCount { get; set; }
    public int ConfusionCount { get; set; }
    public int CurseCount { get; set; }
    public int SpecialSealCount { get; set; }
    public int ChargeSkillSealCount { get; set; }
    public int FaintCount { get; set; }
    public int FrozenCount { get; set; }
    public int DizzyCount { get; set; }
    public int BurnCount { get; set; }
    public int CharmCount { get; set; }
    public int DeathSentenceCount { get; set; }
    /// <summary>
    /// Raised by DebuffIncrease, and only if at least one debuff is held at that moment.
    /// </summary>
    public int DebuffIncreaseCount { get; set; }
    public int BreakIncreaseCount { get; set; }

    /// <summary>What the fighter's own skills and weapons give for the whole battle.</summary>
    public SelfPassives[] PassiveBuffs => [_weaponSelfPassiveBuffs, _characterSelfPassiveBuffs];

    /// <summary>Everything that runs out, in the order in which it counts.</summary>
    public BuffStatus[] ActiveBuffs =>
        _activeBuffs ??= [
            .. _characterSelfActiveBuffs.Values,
            .. _characterOtherActiveBuffs.Values,
            .. _characterDeckActiveBuffs.Values,
            .. _jammings.Values,
            .. _debuffs,
        ];

    /// <summary>
    /// Null for any other range; AddActiveBuffStatus then reports the buff as not taken.
    /// </summary>
    Actives? MapOf(EffectRange range) =>
        range switch
        {
            EffectRange.ONE => _characterSelfActiveBuffs,
            EffectRange.ONE_DECK or EffectRange.DECK => _characterDeckActiveBuffs,
            EffectRange.ONE_PARTY or EffectRange.PARTY or EffectRange.ALL => _characterOtherActiveBuffs,
            _ => null,
        };

    /// <summary>
    /// Needed after changes to the times of a status as well, not only after adding or removing.
    /// The remembered ids aren't a cache and stay.
    /// </summary>
    public void ClearBuffChache()
    {
        _activeBuffs = null;
        _showBuffStatusCache = null;
        _activeSkillBuffStatusChache = null;
        _heldEffectsKnown = false;
    }

    // ---- what comes

    /// <returns>Whether it could be taken, even when something stronger then stays in its place.</returns>
    public bool AddActiveBuffStatus(BattleBuffSource source, EffectRange effectRange, IBuffStatus buffStatus)
    {
        // A dead fighter takes nothing, and the try isn't counted either.
        if (_battleCharacter.IsDead())
            return false;
        // Counts before storing, so the try is counted whatever becomes of the status.
        UpdateJammingAndBuffCleanseCount(buffStatus.Effect);
        // The category comes before the range: debuffs and jammings go to their own collections
        // for any range, and only the rest is sorted by MapOf.
        var isTaken = BattleUtility.GetSkillEffectCategory(buffStatus.Effect) switch
        {
            SkillEffectCategory.DEBUFF => SetActiveDebuffStatus(buffStatus),
            SkillEffectCategory.JAMMING => SetActiveBuffStatus(_jammings, buffStatus),
            _ => MapOf(effectRange) is { } map && SetActiveBuffStatus(map, buffStatus),
        };
        // Doesn't depend on isTaken: a sealing or stunning effect cancels the announced skill even
        // if a stronger one of its kind was already held. IsReserved must be asked first, since
        // EnemySkill is read without a null check.
        if (
            _battleCharacter.ReserveEnemySkillInfo is { } reserved
            && reserved.IsReserved()
            && Stops(buffStatus.Effect, reserved.EnemySkill!.SkillType)
        )
            reserved.Cancel();
        ClearBuffChache();
        return isTaken;
    }

    /// <summary>
    /// The two single seals stop only their own type: SPECIAL_SEAL leaves an announced CHARGE skill
    /// alone. The group below them stops a skill of any type.
    /// </summary>
    static bool Stops(SkillEffectType effect, SkillType announced) =>
        effect switch
        {
            SkillEffectType.SPECIAL_SEAL => announced == SkillType.SPECIAL,
            SkillEffectType.CHARGE_SKILL_SEAL => announced == SkillType.CHARGE,
            SkillEffectType.PARALYSIS or SkillEffectType.FAINT or SkillEffectType.FROZEN or SkillEffectType.CHARGE_AND_SPECIAL_SEAL => true,
            _ => false,
        };

    /// <summary>
    /// Effects without a case here leave the counts unchanged.
    /// </summary>
    void UpdateJammingAndBuffCleanseCount(SkillEffectType effect)
    {
        switch (effect)
        {
            case SkillEffectType.BLIND:
                BlindCount++;
                break;
            case SkillEffectType.POISON:
                PoisonCount++;
                break;
            case SkillEffectType.PARALYSIS:
                ParalysisCount++;
                break;
            case SkillEffectType.CONFUSION:
                ConfusionCount++;
                break;
            case SkillEffectType.CURSE:
                CurseCount++;
                break;
            case SkillEffectType.SPECIAL_SEAL:
                SpecialSealCount++;
                break;
            case SkillEffectType.CHARGE_SKILL_SEAL:
                ChargeSkillSealCount++;
                break;
            case SkillEffectType.FAINT:
                FaintCount++;
                break;
            case SkillEffectType.FROZEN:
                FrozenCount++;
                break;
            case SkillEffectType.DIZZY:
                DizzyCount++;
                break;
            case SkillEffectType.BURN:
                BurnCount++;
                break;
            case SkillEffectType.CHARM:
                CharmCount++;
                break;
            case SkillEffectType.DEATH_SENTENCE:
                DeathSentenceCount++;
                break;
            case SkillEffectType.BREAK_INCREASE:
                BreakIncreaseCount++;
                break;
        }
    }

    /// <summary>
    /// Returns true even if the held status stays, since true means that the status could be taken,
    /// not that it is now in force.
    /// </summary>
    bool SetActiveBuffStatus(Actives map, IBuffStatus status)
    {
        var held = map.GetValueOrDefault(status.Effect);
        // The measure is chosen by the held status. If its IntValueX is 5, a new 5 replaces it and
        // a new 4 doesn't; if its IntValueX is 0, ValueX is compared in the same way.
        if (IsUpdateActiveBuff(held, status))
        {
            // The end of the displaced status may still be asked for by its id, so
            // DeleteActiveBuff has to know that it is gone.
            if (held?.Id is { } id)
                _deletedIdsByEffectType.Add(id);
            // Stores a new object, so that later changes to its times don't reach the one the
            // caller holds. A replaced effect keeps its place in the order.
            map[status.Effect] = new BuffStatus(status);
        }
        // Done even if the held status stayed, as is the poison check below.
        if (status.Effect == SkillEffectType.REGENERATION)
            _battleCharacter.UpdateLastCheckRegenerationTime();
        if (status.Effect == SkillEffectType.POISON)
            _battleCharacter.UpdateLastCheckPoisonTime();
        return true;
    }

    /// <summary>
    /// No strength is compared and nothing is displaced, so there is no id to remember.
    /// </summary>
    bool SetActiveDebuffStatus(IBuffStatus status)
    {
        _debuffs.Add(new BuffStatus(status));
        return true;
    }

    /// <summary>Of two of a kind the stronger one stays; of equals the new one, which lasts longer.</summary>
    public bool IsUpdateActiveBuff(BuffStatus? oldBuff, IBuffStatus newBuff) =>
        oldBuff is null || (oldBuff.IntValueX != 0 ? newBuff.IntValueX >= oldBuff.IntValueX : newBuff.ValueX >= oldBuff.ValueX);

    /// <summary>
    /// Other pairs of source and range, CHARACTER_ACTIVE among them, are refused with false. Unlike
    /// AddActiveBuffStatus this doesn't ask whether the fighter is dead.
    /// </summary>
    public bool AddPassiveBuffStatus(BattleBuffSource source, EffectRange effectRange, ISkillEffectData skillEffectData)
    {
        ClearBuffChache();
        return (source, effectRange) switch
        {
            (BattleBuffSource.CHARACTER_PASSIVE, EffectRange.ONE) => SetPassiveBuffStatus(_characterSelfPassiveBuffs, skillEffectData),
            (BattleBuffSource.CHARACTER_PASSIVE, EffectRange.DECK) => SetPassiveBuffStatus(_characterDeckPassiveBuffs, skillEffectData),
            (BattleBuffSource.WEAPON_PASSIVE, EffectRange.ONE) => SetPassiveBuffStatus(_weaponSelfPassiveBuffs, skillEffectData),
            (BattleBuffSource.WEAPON_PASSIVE, EffectRange.DECK) => SetPassiveBuffStatus(_weaponDeckPassiveBuffs, skillEffectData),
            _ => false,
        };
    }

    /// <summary>
    /// Passive effects of the same type are all kept, whatever their strength.
    /// </summary>
    bool SetPassiveBuffStatus(SelfPassives map, ISkillEffectData effect)
    {
        Append(map, effect);
        if (effect.Effect == SkillEffectType.REGENERATION)
            _battleCharacter.UpdateLastCheckRegenerationTime();
        return true;
    }

    /// <summary>
    /// Also used when restoring and joining, and therefore only fills the map without touching the
    /// fighter.
    /// </summary>
    static void Append(SelfPassives map, ISkillEffectData effect)
    {
        if (map.TryGetValue(effect.Effect, out var effects))
            effects.Add(effect);
        else
            map[effect.Effect] = [effect];
    }

    // Of what comes from the comrades only the strongest counts.
    static bool SetPassiveBuffStatus(DeckPassives map, ISkillEffectData effect)
    {
        // Null both when nothing is held and when the held effect has no TriggerTrueValue; in
        // either case the new effect is taken.
        var held = map.GetValueOrDefault(effect.Effect)?.TriggerTrueValue;
        // Only a measure that the held effect uses is compared, and it must be exceeded: with
        // ValueX 10 and IntValueX 0 held, a new ValueX of 12 replaces it, 10 doesn't, and the new
        // IntValueX plays no part.
        if (
            held is null
            || effect.TriggerTrueValue is { } value
                && (held.ValueX != 0 && value.ValueX > held.ValueX || held.IntValueX != 0 && value.IntValueX > held.IntValueX)
        )
            map[effect.Effect] = effect;
        return true;
    }

    // ---- what goes

    public void MinusBuffStatus(SkillEffectType effectType)
    {
        // With false, lasting and once-only statuses go alike. DeleteDebuffStatus doesn't clear
        // the caches itself, so the call at the end is needed.
        DeleteBuffStatus(effectType, false);
        DeleteDebuffStatus(effectType);
        ClearBuffChache();
    }

    /// <summary>
    /// The ids must be noted before the removal, and in a loop of their own, because a list can't
    /// be changed while it is being walked through.
    /// </summary>
    void DeleteDebuffStatus(SkillEffectType effectType)
    {
        foreach (var debuff in _debuffs)
            if (debuff.Effect == effectType)
                Forget(debuff);
        _debuffs.RemoveAll(debuff => debuff.Effect == effectType);
    }

    /// <summary>
    /// Passive effects stay. The ids are noted first, while the statuses can still be reached.
    /// </summary>
    public void MinusAllBuffStatus()
    {
        foreach (var status in ActiveBuffs)
            Forget(status);
        _characterSelfActiveBuffs.Clear();
        _characterOtherActiveBuffs.Clear();
        _characterDeckActiveBuffs.Clear();
        _jammings.Clear();
        _debuffs.Clear();
        ClearBuffChache();
    }

    /// <summary>
    /// Looks through all maps, as the same effect may be held in several. Debuffs aren't covered;
    /// MinusBuffStatus handles them separately.
    /// </summary>
    void DeleteBuffStatus(SkillEffectType effectType, bool onlyOnce)
    {
        Delete(_characterSelfActiveBuffs);
        Delete(_characterOtherActiveBuffs);
        Delete(_characterDeckActiveBuffs);
        Delete(_jammings);

        void Delete(Actives map)
        {
            // Leaves the map alone if the effect isn't held, or if only once-only statuses are
            // wanted and this one is lasting.
            if (!map.TryGetValue(effectType, out var status) || onlyOnce && !status.Once)
                return;
            Forget(status);
            map.Remove(effectType);
            ClearBuffChache();
        }
    }

    /// <summary>
    /// A status without an id can't be asked for by id, so there is nothing to remember.
    /// </summary>
    void Forget(BuffStatus status)
    {
        if (status.Id is { } id)
            _deletedIdsByEffectType.Add(id);
    }

    /// <summary>What has run out: all members remove the same ones by the same command.</summary>
    public bool DeleteActiveBuff(string? buffId)
    {
        // An id that has already gone another way is no error, so it is answered with false and
        // not logged.
        if (buffId is null || _deletedIdsByEffectType.Contains(buffId))
            return false;
        // Stops at the first collection that holds the id. The id isn't remembered here, so a
        // second request for it reaches the error below.
        if (
            Delete(_characterSelfActiveBuffs)
            || Delete(_characterOtherActiveBuffs)
            || Delete(_characterDeckActiveBuffs)
            || Delete(_jammings)
            || _debuffs.RemoveAll(debuff => debuff.Id == buffId) > 0
        )
        {
            ClearBuffChache();
            return true;
        }
        // Reached only if the id is neither held nor remembered. The ids still held are listed for
        // comparison.
        Log.Error(
            $"[Buff_Id_Failed] buff id is not found ! delete buff_id is : {buffId} buffs : [ {string.Join(',', ActiveBuffs.Select(static buff => buff.Id).Where(static id => !string.IsNullOrEmpty(id)))}"
                + $" ] characterId : {_battleCharacter.Id} name : {_battleCharacter.Name}"
        );
        return false;

        // Returns right after the removal, so the shifted positions do no harm to the loop.
        bool Delete(Actives map)
        {
            for (var i = 0; i < map.Count; i++)
                if (map.GetAt(i).Value.Id == buffId)
                {
                    map.RemoveAt(i);
                    return true;
                }
            return false;
        }
    }

    /// <summary>Uses up what works only once.</summary>
    public void DeleteOncePassiveBuff(SkillEffectType effectType)
    {
        // RemoveAll runs first, and the key goes only if its list is then empty. A list with one
        // once-only and one lasting effect keeps the lasting one and its key.
        foreach (var map in PassiveBuffs)
            if (map.TryGetValue(effectType, out var effects) && effects.RemoveAll(static effect => effect.Once) > 0 && effects.Count == 0)
                map.Remove(effectType);
        _heldEffectsKnown = false;
    }

    /// <inheritdoc cref="DeleteOncePassiveBuff"/>
    public void DeleteOnceActiveBuff(SkillEffectType effectType) => DeleteBuffStatus(effectType, true);

    /// <summary>
    /// After this, a late request for one of these ids is looked up like any other and logged if it
    /// isn't found.
    /// </summary>
    public void ClearDeletedIds() => _deletedIdsByEffectType.Clear();

    /// <summary>
    /// Covers jammings and debuffs too, but not passive effects, which aren't part of ActiveBuffs.
    /// </summary>
    public bool ExistsActiveBuff(string buffId)
    {
        foreach (var status in ActiveBuffs)
            if (status.Id == buffId)
                return true;
        return false;
    }

    // ---- what has run out

    public bool IsWithoutEffectTime(IBuffStatus buff)
    {
        // An end of 0 means that it doesn't run out. For a fighter who isn't active, a status
        // standing still at 600 with its end at 1000 hasn't run out even at 1200; once StopTime
        // equals EndTime, the clock decides again. At exactly the end time it still holds.
        if (buff.EndTime == 0 || !_battleCharacter.IsActive && buff.StopTime < buff.EndTime)
            return false;
        return buff.EndTime < BattleDateTime.GetNow();
    }

    /// <summary>None when nothing has.</summary>
    public List<IBuffStatus>? GetExpireBuffs()
    {
        // The list is made only at the first hit, so callers must expect null. Nothing is removed
        // here.
        List<IBuffStatus>? expired = null;
        foreach (var status in ActiveBuffs)
            if (IsWithoutEffectTime(status))
                (expired ??= []).Add(status);
        return expired;
    }
}
