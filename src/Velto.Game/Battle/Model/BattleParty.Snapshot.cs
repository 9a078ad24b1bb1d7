namespace Velto;

public partial class BattleParty
{
    public BattleSnapshotParty GetBattleSnapshotParty() =>
        new()
        {
            Id = Id,
            ComboCount = _comboCount,
            LastAttackTime = _lastAttackTime,
            PassiveBuffs = Store(_characterOtherPassiveBuffs),
            AllPassiveBuffs = Store(_allCharacterOtherPassiveBuffs),
            Users = [.. _battleUsers.Select(static user => user.GetBattleSnapshotUser())],
            Score = BattlePartyScore.GetSnapshot(),
            CrossCharacterIdList = CrossWaitCount > 0 ? CrossWaitCharacterIds : null,
            CrossWaitParentCharacterId = CrossWaitParentBattleCharacter?.Id,
            CrossWaitEndTime = _crossWaitEndTime,
        };

    public void ApplySnapshot(BattleSnapshotParty snapshot)
    {
        _comboCount = snapshot.ComboCount;
        _lastAttackTime = snapshot.LastAttackTime;
        if (snapshot.Users is { Length: > 0 } stored && _battleUsers.Count > 0)
        {
            var users = stored
                .Select(
                    (entry, index) =>
                    {
                        if (GetBattleUser(entry.Id) is not { } user)
                            return _battleUsers.GetSafeValue(index);
                        user.ApplySnapshot(entry);
                        return user;
                    }
                )
                .Where(static user => user is not null)
                .ToList();
            _battleUsers.Clear();
            _battleUsers.AddRange(users!);
            UsersChanged();
        }
        _characterOtherPassiveBuffs = SetPassiveBuff(snapshot.PassiveBuffs);
        _allCharacterOtherPassiveBuffs = SetPassiveBuff(snapshot.AllPassiveBuffs);
        CrossWaitEnd();
        if (snapshot.CrossWaitParentCharacterId is not null)
        {
            CrossWaitParentBattleCharacter = GetBattleCharacter(snapshot.CrossWaitParentCharacterId);
            foreach (var id in snapshot.CrossCharacterIdList ?? [])
            {
                _isCrossWaitLocalSet.Add(id);
                if (GetBattleCharacter(id) is { } character)
                    _crossCharacterMap[id] = character;
            }
            _crossWaitEndTime = snapshot.CrossWaitEndTime;
        }
        BattlePartyScore.ApplySnapshot(snapshot.Score);
    }

    static BattleSnapshotPassiveBuff[] Store(OrderedDictionary<string, List<ISkillEffectData>> buffs) =>
        [
            .. buffs.SelectMany(static giver =>
                giver.Value.Select(effect => new BattleSnapshotPassiveBuff
                {
                    ExecBattleCharacterId = giver.Key,
                    SkillId = effect.SkillId,
                    SkillLevel = effect.SkillLevel,
                    SkillEffectIndex = effect.SkillEffectIndex,
                    Effect = (int)effect.Effect,
                })
            ),
        ];

    /// <summary>Effects that this version of the game doesn't know are left out.</summary>
    public OrderedDictionary<string, List<ISkillEffectData>> SetPassiveBuff(BattleSnapshotPassiveBuff[]? buffs)
    {
        var table = new OrderedDictionary<string, List<ISkillEffectData>>();
        foreach (var buff in buffs ?? [])
            if (
                GameState.Utility.GetSkillDataFromMaster(buff.SkillId, buff.SkillLevel)?.SkillEffects.GetSafeValue(buff.SkillEffectIndex) is
                { } effect
            )
                AddPassiveBuff(buff.ExecBattleCharacterId, effect, table);
        return table;
    }
}
