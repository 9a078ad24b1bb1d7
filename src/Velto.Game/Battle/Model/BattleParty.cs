namespace Velto;

/// <summary>One side of a battle: the players, or the enemies of one wave.</summary>
/// <remarks>Here: who belongs to it, and its combo. Further: CrossWait, PassiveBuffs, Snapshot.</remarks>
public partial class BattleParty
{
    readonly List<BattleUser> _battleUsers;

    // Asked for many times a frame, changed a few times a wave.
    BattleUser[]? _activeUsers;
    BattleCharacter[]? _activeCharacters;
    int _comboCount;
    long _lastAttackTime;
    bool _isExpireComboExec;
    bool? _isEnemy;

    public BattleParty(string id, List<BattleUser> battleUsers, int waveIndex)
    {
        Id = id;
        _battleUsers = battleUsers;
        WaveIndex = waveIndex;
        foreach (var user in battleUsers)
        {
            Listen(user);
            if (user.IsMyUser)
                user.OnAutoCancel += () => OnAutoCancel?.Invoke();
        }
    }

    public string Id { get; set; }
    public int WaveIndex { get; set; }
    public BattleData BattleData { get; set; } = null!;
    public BattlePartyScore BattlePartyScore { get; set; } = new();

    /// <summary>The flag tells that the death came with a stored state.</summary>
    public event Action<BattleCharacter, bool>? OnDeadCharacter;
    public event Action<BattleCharacter>? OnCanNotActCharacter;
    public event Action<BattleUser, BattleCharacter, bool>? OnCharacterChange;

    /// <summary>Of the player himself.</summary>
    public event Action? OnAutoCancel;

    public BattleParty SetBattleData(BattleData battleData)
    {
        BattleData = battleData;
        return this;
    }

    void Listen(BattleUser user)
    {
        foreach (var character in user.BattleCharacters ?? [])
        {
            character.OnDead += (dead, isSnapshotApply) => OnDeadCharacter?.Invoke(dead, isSnapshotApply);
            character.OnCanNotAct += helpless => OnCanNotActCharacter?.Invoke(helpless);
        }
        user.OnCharacterChanged += (changed, character, isAuto) => OnCharacterChange?.Invoke(changed, character, isAuto);
    }

    /// <summary>A player who comes later takes the place of a helper, or one that is empty. A helper may sit where somebody is only expected.</summary>
    public void AddBattleUser(BattleUser? addBattleUser)
    {
        if (addBattleUser is null)
        {
            Log.Error("Add BattleUser is null");
            return;
        }
        // They may come in another order than they will stand.
        var place = _battleUsers.FindIndex(user => user.PartyIndex >= addBattleUser.PartyIndex);
        if (place < 0)
            place = _battleUsers.Count;
        if (_battleUsers.GetSafeValue(place) is { } there && there.PartyIndex == addBattleUser.PartyIndex)
        {
            if (!there.IsHelper && !addBattleUser.IsHelper)
            {
                Log.Error($"Add BattleUser is false partyIndex is {addBattleUser.PartyIndex}");
                return;
            }
            foreach (var character in there.BattleCharacters)
            {
                MinusBuffStatus(character);
                // Whoever comes in now can't know that he waited to strike with the others.
                CancelCrossWait(character);
            }
            _battleUsers.RemoveAt(place);
            // Whoever was after the one is after the other now.
            foreach (var foe in BattleData?.GetEnemyParty()?.BattleUsers.Where(foe => foe.TargettingBattleUser == there) ?? [])
            {
                foe.SetTargettingBattleUser(addBattleUser);
                foreach (var character in foe.BattleCharacters)
                    character.SetTargettingBattleCharacter(addBattleUser.ActiveBattleCharacter);
            }
        }
        _battleUsers.Insert(place, addBattleUser.SetBattleParty(this));
        Listen(addBattleUser);
        UsersChanged();
    }

    // ---- users, in their order

    public List<BattleUser> BattleUsers => _battleUsers;
    public BattleUser[] ActiveBattleUsers => _activeUsers ??= [.. _battleUsers.Where(static user => user.IsActive)];

    public BattleUser? GetActiveBattleUser(string battleUserId) => Find(ActiveBattleUsers, battleUserId);

    public BattleUser? GetBattleUser(string battleUserId)
    {
        for (var i = 0; i < _battleUsers.Count; i++)
            if (_battleUsers[i].Id == battleUserId)
                return _battleUsers[i];
        return null;
    }

    public BattleUser? GetBattleUserByBattleCharacterId(string battleCharacterId)
    {
        foreach (var user in ActiveBattleUsers)
            if (user.IsContainCharacter(battleCharacterId))
                return user;
        return null;
    }

    public IEnumerable<BattleUser> GetAliveUsers() => ActiveBattleUsers.Where(static user => user.IsAlive);

    public IEnumerable<BattleUser> GetHelperUsers() => _battleUsers.Where(static user => user.IsHelper);

    static BattleUser? Find(BattleUser[] users, string id)
    {
        foreach (var user in users)
            if (user.Id == id)
                return user;
        return null;
    }

    internal void UsersChanged()
    {
        _activeUsers = null;
        _activeCharacters = null;
    }

    // ---- characters, by user and then in the user's order

    public BattleCharacter? GetBattleCharacter(string? battleCharacterId)
    {
        if (battleCharacterId is null)
            return null;
        for (var i = 0; i < _battleUsers.Count; i++)
            if (_battleUsers[i].GetCharacter(battleCharacterId) is { } character)
                return character;
        return null;
    }

    public IEnumerable<BattleCharacter> GetBattleCharacters(bool all) =>
        (all ? _battleUsers.ToArray() : ActiveBattleUsers).SelectMany(static user => user.BattleCharacters ?? []);

    /// <summary>Those in front.</summary>
    public BattleCharacter[] GetActiveBattleCharacters() =>
        _activeCharacters ??= [
            .. ActiveBattleUsers.Select(static user => user.ActiveBattleCharacter).Where(static character => character is not null),
        ];

    public IEnumerable<BattleCharacter> GetAliveCharacters() => GetBattleCharacters(false).Where(static character => character.IsAlive());

    public IEnumerable<BattleCharacter> GetDeadCharacters() => GetBattleCharacters(false).Where(static character => character.IsDead());

    public IEnumerable<BattleCharacter> GetAliveCharactersByAttribute(Attribute attr, bool all) =>
        GetBattleCharacters(all).Where(character => !character.IsDead() && character.Attribute == attr);

    public IEnumerable<BattleCharacter> GetHelperCharacters() => GetHelperUsers().SelectMany(static user => user.BattleCharacters);

    // ---- which side it is

    public bool IsEnemy() => _isEnemy ??= BattleUtility.IsEnemyParty(Id);

    public bool IsPlayer() => !IsEnemy();

    public bool IsAlive() => !IsDead();

    public bool IsDead()
    {
        foreach (var user in ActiveBattleUsers)
            if (user.IsAlive)
                return false;
        return true;
    }

    public BattleParty GetOtherBattleParty() => IsEnemy() ? BattleData.Party : BattleData.GetEnemyParty();

    // ---- hits in a row

    public int ComboCount => _comboCount;

    public int GetComboCount() => Math.Clamp(_comboCount, 0, VeltoConfig.INGAME_MAX_COMBO_COUNT);

    /// <summary>What the combo adds to the SP that hits bring.</summary>
    public double ComboSpRate => GetComboCount() * VeltoConfig.INGAME_GAIN_SP_BASE_RATE;
    public long LastAttackTime => _lastAttackTime;

    /// <summary>How much time is left for the next hit, from 1 to 0 and below.</summary>
    public float ComboTimeLeftRatio =>
        _lastAttackTime == 0
            ? 0
            : 1 - (float)(BattleDateTime.GetNow() - _lastAttackTime) / (VeltoConfig.INGAME_COMBO_DURATION_MILLI_SEC * 10_000f);

    bool IsComboOver =>
        BattleDateTime.AddMilliSeconds(_lastAttackTime, VeltoConfig.INGAME_COMBO_DURATION_MILLI_SEC) < BattleDateTime.GetNow();

    // Whoever was out of reach hears of many blows at once, and late by his clock. So the host alone says when a combo of several
    // players is over, or each would count another one, and deal other damage with it.
    bool IsComboShared => IsPlayer() && _battleUsers.Exists(static user => user is { IsHelper: false, IsMyUser: false });

    public void AddComboCount(int addCount)
    {
        if (addCount == 0)
            return;
        if (IsComboOver && !IsComboShared)
            _comboCount = 0;
        _isExpireComboExec = false; // should the word of its end be lost, it is said again
        _comboCount = (int)Math.Clamp((long)_comboCount + addCount, 0, int.MaxValue);
        if (IsPlayer())
            BattlePartyScore.SetComboCount(GetComboCount());
        _lastAttackTime = BattleDateTime.GetNow();
    }

    /// <summary>True once for each combo that has run out; the command that ends it for everybody follows.</summary>
    public bool CheckExpireCombo()
    {
        if (_isExpireComboExec || _comboCount == 0 || !IsComboOver)
            return false;
        _isExpireComboExec = true;
        return true;
    }

    public void ExpireCombo()
    {
        _isExpireComboExec = false;
        _comboCount = 0;
    }
}
