/*
 * Turns a fighter's buffs into plain snapshot entries and back, and adds the buffs of other
 * fighters to this one at a part of their strength. Empty collections are written as null and null
 * is read as empty, so GetBattleSnapshotBuff and ApplySnapshot mirror each other. A passive effect
 * is written as skill id, level and effect index and looked up again on restore; a timed one is
 * copied field by field. ApplySnapshot replaces the collections, while MargeBattleBuff adds to
 * those already held, except for the deck passives. Both end with ClearBuffChache, because the
 * cached lists would otherwise still show the former state.
 */
using Actives = System.Collections.Generic.OrderedDictionary<Velto.SkillEffectType, Velto.BuffStatus>;
using DeckPassives = System.Collections.Generic.OrderedDictionary<Velto.SkillEffectType, Velto.ISkillEffectData>;
using SelfPassives = System.Collections.Generic.OrderedDictionary<
    Velto.SkillEffectType,
    System.Collections.Generic.List<Velto.ISkillEffectData>
>;

namespace Velto;

// Storing and restoring, and joining several fighters' buffs into one. What lasts travels as a place in the game's data, what runs out by its values.
public partial class BattleBuff
{
    /// <summary>
    /// A value added here needs its counterpart in ApplySnapshot, or it is lost on restore. The
    /// arrays are built anew at each call, so buffs that come or go later don't alter a snapshot
    /// already taken.
    /// </summary>
    public BattleSnapshotBuff GetBattleSnapshotBuff() =>
        new()
        {
            BlindCount = BlindCount,
            PoisonCount = PoisonCount,
            ParalysisCount = ParalysisCount,
            ConfusionCount = ConfusionCount,
            CurseCount = CurseCount,
            SpecialSealCount = SpecialSealCount,
            ChargeSkillSealCount = ChargeSkillSealCount,
            FaintCount = FaintCount,
            FrozenCount = FrozenCount,
            DizzyCount = DizzyCount,
            BurnCount = BurnCount,
            CharmCount = CharmCount,
            DeathSentenceCount = DeathSentenceCount,
            DebuffIncreaseCount = DebuffIncreaseCount,
            BuffCleanseCount = BreakIncreaseCount, // it has no place of its own, and this one is free
            WeaponSelfPassiveBuffs = GetBattleSnapshotPassiveBuffArray(_weaponSelfPassiveBuffs),
            WeaponDeckPassiveBuffs = GetBattleSnapshotPassiveBuffArray(_weaponDeckPassiveBuffs),
            CharacterSelfPassiveBuffs = GetBattleSnapshotPassiveBuffArray(_characterSelfPassiveBuffs),
            CharacterDeckPassiveBuffs = GetBattleSnapshotPassiveBuffArray(_characterDeckPassiveBuffs),
            CharacterSelfActiveBuffs = GetBattleSnapshotActiveBuffArray(_characterSelfActiveBuffs),
            CharacterOtherActiveBuffs = GetBattleSnapshotActiveBuffArray(_characterOtherActiveBuffs),
            CharacterDeckActiveBuffs = GetBattleSnapshotActiveBuffArray(_characterDeckActiveBuffs),
            DeletedIdsByEffectType = _deletedIdsByEffectType.Count > 0 ? [.. _deletedIdsByEffectType] : null,
            Debuffs = _debuffs.Count > 0 ? [.. _debuffs.Select(CreateBattleSnapshotActiveBuffFromBuffStatus)] : null,
            Jammings = GetBattleSnapshotActiveBuffArray(_jammings),
        };

    /// <summary>
    /// Flattens the lists effect by effect: if one effect holds a and b and the next holds c, the
    /// array is a, b, c. SetPassiveBuff groups them again by effect, so the order within each list
    /// survives.
    /// </summary>
    static BattleSnapshotPassiveBuff[]? GetBattleSnapshotPassiveBuffArray(SelfPassives buffs) =>
        buffs.Count > 0 ? [.. buffs.Values.SelectMany(static same => same).Select(Store)] : null;

    static BattleSnapshotPassiveBuff[]? GetBattleSnapshotPassiveBuffArray(DeckPassives buffs) =>
        buffs.Count > 0 ? [.. buffs.Values.Select(Store)] : null;

    /// <summary>
    /// The strength of the effect isn't written. It comes back from the master data by skill id,
    /// level and index; Effect is written too, but the lookup on restore doesn't read it.
    /// </summary>
    static BattleSnapshotPassiveBuff Store(ISkillEffectData effect) =>
        new()
        {
            SkillId = effect.SkillId,
            SkillLevel = effect.SkillLevel,
            SkillEffectIndex = effect.SkillEffectIndex,
            Effect = (int)effect.Effect,
        };

    static BattleSnapshotActiveBuff[]? GetBattleSnapshotActiveBuffArray(Actives buffs) =>
        buffs.Count > 0 ? [.. buffs.Values.Select(CreateBattleSnapshotActiveBuffFromBuffStatus)] : null;

    /// <summary>
    /// Type is left out, since GetBuffStatus gives every restored entry the type ACTIVE.
    /// </summary>
    static BattleSnapshotActiveBuff CreateBattleSnapshotActiveBuffFromBuffStatus(BuffStatus status) =>
        new()
        {
            Id = status.Id,
            Effect = (int)status.Effect,
            EndTime = status.EndTime,
            StartTime = status.StartTime,
            StopTime = status.StopTime,
            ValueX = status.ValueX,
            ValueY = status.ValueY,
            IntValueX = status.IntValueX,
            IntValueY = status.IntValueY,
            Once = status.Once,
        };

    /// <summary>
    /// Replaces the whole state rather than adding to it. A null snapshot leaves everything as it
    /// is and doesn't clear it.
    /// </summary>
    public void ApplySnapshot(BattleSnapshotBuff? snapshot)
    {
        if (snapshot is null)
            return;
        BlindCount = snapshot.BlindCount;
        PoisonCount = snapshot.PoisonCount;
        ParalysisCount = snapshot.ParalysisCount;
        ConfusionCount = snapshot.ConfusionCount;
        CurseCount = snapshot.CurseCount;
        SpecialSealCount = snapshot.SpecialSealCount;
        ChargeSkillSealCount = snapshot.ChargeSkillSealCount;
        FaintCount = snapshot.FaintCount;
        FrozenCount = snapshot.FrozenCount;
        DizzyCount = snapshot.DizzyCount;
        BurnCount = snapshot.BurnCount;
        CharmCount = snapshot.CharmCount;
        DeathSentenceCount = snapshot.DeathSentenceCount;
        DebuffIncreaseCount = snapshot.DebuffIncreaseCount;
        // Must read the same field that GetBattleSnapshotBuff uses for this count, whatever that
        // field is called.
        BreakIncreaseCount = snapshot.BuffCleanseCount;
        // From here on new collections are assigned instead of refilling the old ones, so a
        // reference taken earlier from one of the public properties no longer shows this fighter's
        // buffs.
        _weaponSelfPassiveBuffs = SetPassiveBuff(snapshot.WeaponSelfPassiveBuffs);
        _characterSelfPassiveBuffs = SetPassiveBuff(snapshot.CharacterSelfPassiveBuffs);
        _weaponDeckPassiveBuffs = SetPassiveDeckBuff(snapshot.WeaponDeckPassiveBuffs);
        _characterDeckPassiveBuffs = SetPassiveDeckBuff(snapshot.CharacterDeckPassiveBuffs);
        _characterSelfActiveBuffs = SetActiveBuff(snapshot.CharacterSelfActiveBuffs);
        _characterDeckActiveBuffs = SetActiveBuff(snapshot.CharacterDeckActiveBuffs);
        _characterOtherActiveBuffs = SetActiveBuff(snapshot.CharacterOtherActiveBuffs);
        // What ended while this member was away must end here too: nobody will send its end again.
        _deletedIdsByEffectType = [.. snapshot.DeletedIdsByEffectType ?? []];
        _jammings = SetActiveBuff(snapshot.Jammings);
        // Debuffs stay a list because several of the same effect may be held at once; a map by
        // effect would keep only one of them. OfType drops the nulls that come from null entries.
        _debuffs = [.. (snapshot.Debuffs ?? []).Select(GetBuffStatus).OfType<BuffStatus>()];
        ClearBuffChache();
    }

    static BuffStatus? GetBuffStatus(BattleSnapshotActiveBuff? entry) =>
        entry is null
            ? null
            : new()
            {
                Id = entry.Id,
                Effect = (SkillEffectType)entry.Effect,
                Type = BuffType.ACTIVE,
                EndTime = entry.EndTime,
                StartTime = entry.StartTime,
                StopTime = entry.StopTime,
                ValueX = entry.ValueX,
                ValueY = entry.ValueY,
                IntValueX = entry.IntValueX,
                IntValueY = entry.IntValueY,
                Once = entry.Once,
            };

    /// <summary>
    /// Null entries are skipped. If two entries had the same effect, the later would overwrite the
    /// earlier and keep its place in the order.
    /// </summary>
    static Actives SetActiveBuff(BattleSnapshotActiveBuff[]? entries)
    {
        var map = new Actives();
        foreach (var entry in entries ?? [])
            if (GetBuffStatus(entry) is { } status)
                map[status.Effect] = status;
        return map;
    }

    // Effects that this version of the game doesn't know are left out.
    static ISkillEffectData? GetSkillEffectDataForSnapshot(BattleSnapshotPassiveBuff? entry) =>
        entry is null
            ? null
            : GameState.Utility.GetSkillDataFromMaster(entry.SkillId, entry.SkillLevel)?.SkillEffects.GetSafeValue(entry.SkillEffectIndex);

    /// <summary>
    /// Entries whose skill or effect index isn't found are skipped, so the restored lists can be
    /// shorter than the stored ones. The timers of the fighter aren't touched, as Append only fills
    /// the map.
    /// </summary>
    static SelfPassives SetPassiveBuff(BattleSnapshotPassiveBuff[]? entries)
    {
        var map = new SelfPassives();
        foreach (var entry in entries ?? [])
            if (GetSkillEffectDataForSnapshot(entry) is { } effect)
                Append(map, effect);
        return map;
    }

    /// <summary>
    /// Sets entries without comparing strength, unlike SetPassiveBuffStatus: the stored map held
    /// one effect of each type, so the choice was already made.
    /// </summary>
    static DeckPassives SetPassiveDeckBuff(BattleSnapshotPassiveBuff[]? entries)
    {
        var map = new DeckPassives();
        foreach (var entry in entries ?? [])
            if (GetSkillEffectDataForSnapshot(entry) is { } effect)
                map[effect.Effect] = effect;
        return map;
    }

    // ---- joining: each of the four fighters of a player gives a quarter of what he has

    public void MargeBattleBuff(BattleBuff? battleBuff)
    {
        // Without a fighter to join, nothing changes, not even the caches.
        if (battleBuff is null)
            return;
        // The deck passives are taken over whole and by reference, not as a quarter. Both fighters
        // then share one map, and each further call replaces the map of the call before.
        _weaponDeckPassiveBuffs = battleBuff._weaponDeckPassiveBuffs;
        _characterDeckPassiveBuffs = battleBuff._characterDeckPassiveBuffs;
        // The return values can be ignored, because the second argument is changed in place.
        MargePassiveBuff(battleBuff._weaponSelfPassiveBuffs, _weaponSelfPassiveBuffs);
        MargePassiveBuff(battleBuff._characterSelfPassiveBuffs, _characterSelfPassiveBuffs);
        MargeActiveBuff(battleBuff._characterSelfActiveBuffs, _characterSelfActiveBuffs);
        MargeActiveBuff(battleBuff._characterOtherActiveBuffs, _characterOtherActiveBuffs);
        MargeActiveBuff(battleBuff._characterDeckActiveBuffs, _characterDeckActiveBuffs);
        ClearBuffChache();
    }

    static double Quarter(double value) => value / VeltoConfig.INGAME_USER_COUNT;

    /// <summary>
    /// Rounds up, so a small value doesn't vanish: with four fighters 1 gives 1 and 10 gives 3, and
    /// four shares of 10 add up to 12. The cast to double is needed, as whole-number division would
    /// cut off the fraction before Ceiling sees it.
    /// </summary>
    static int Quarter(int value) => (int)Math.Ceiling(value / (double)VeltoConfig.INGAME_USER_COUNT);

    /// <summary>
    /// Works on a new object, so the values of the source effect, which may belong to the master
    /// data, stay untouched. Null stays null.
    /// </summary>
    static SKillEffectValue? Quarter(ISKillEffectValue? value) =>
        value is null
            ? null
            : new(value)
            {
                ValueX = Quarter(value.ValueX),
                ValueY = Quarter(value.ValueY),
                IntValueX = Quarter(value.IntValueX),
                IntValueY = Quarter(value.IntValueY),
            };

    /// <summary>
    /// Quartered effects are appended and not summed: if four fighters each bring one of the same
    /// type, the list grows by four entries.
    /// </summary>
    static SelfPassives MargePassiveBuff(SelfPassives margeBuff, SelfPassives baseBuff)
    {
        foreach (var effect in margeBuff.Values.SelectMany(static same => same))
            Append(
                baseBuff,
                new SkillEffectData(effect)
                {
                    TriggerTrueValue = Quarter(effect.TriggerTrueValue),
                    TriggerFalseValue = Quarter(effect.TriggerFalseValue),
                }
            );
        return baseBuff;
    }

    /// <summary>
    /// Sums by effect, in place. Joining two fighters with ValueX 20 and 40 into an empty map, at a
    /// quarter each, gives 5 + 10 = 15.
    /// </summary>
    static Actives MargeActiveBuff(Actives margeBuff, Actives baseBuff)
    {
        foreach (var status in margeBuff.Values)
        {
            // The new entry starts at zero, so that the first fighter also adds only a quarter. It
            // is a new object because the sums below would otherwise change the source fighter's
            // own status. An entry that was already held keeps its full value and grows.
            if (!baseBuff.TryGetValue(status.Effect, out var sum))
                baseBuff[status.Effect] = sum = new BuffStatus(status)
                {
                    ValueX = 0,
                    ValueY = 0,
                    IntValueX = 0,
                    IntValueY = 0,
                };
            sum.ValueX += Quarter(status.ValueX);
            sum.ValueY += Quarter(status.ValueY);
            sum.IntValueX += Quarter(status.IntValueX);
            sum.IntValueY += Quarter(status.IntValueY);
        }
        return baseBuff;
    }
}
