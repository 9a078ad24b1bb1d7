namespace Velto;

/// <summary>One side's participant with his characters: a player, a helper, or an enemy.</summary>
public class BattleUser
{
    long _swapActiveEndTime,
        _swapActiveStartTime;
    int _characterChangeCooldownTime = VeltoConfig.INGAME_SWAP_ACTIVE_CHARACTER_COOLDOWN_TIME;
    ChargeConnectBattleCharacter? _connectBattleCharacter;
    bool? _isEnemy;

    /// <summary>The user, the character that came to the front, and whether auto play brought it there.</summary>
    public event Action<BattleUser, BattleCharacter, bool>? OnCharacterChanged;
    public event Action? OnAutoCancel;

    public int PartyIndex { get; set; }
    public string Id { get; set; } = "";
    public string Name { get; set; } = "";
    public int Rank { get; set; }
    public BattleCharacter[] BattleCharacters { get; set; } = [];

    /// <summary>The one in front.</summary>
    public BattleCharacter ActiveBattleCharacter
    {
        get;
        private set
        {
            field = value;
            BattleParty?.UsersChanged();
        }
    } = null!;
    public BattleParty BattleParty { get; private set; } = null!;
    public BattleUser? TargettingBattleUser { get; private set; }
    public BattleUserStatus BattleUserStatus { get; private set; }

    public bool IsMyUser { get; set; }
    public bool IsAuto { get; private set; }
    public bool IsHelper { get; set; }
    public bool IsGuildMember { get; set; }
    public bool IsFriend { get; set; }
    public bool IsXBoost { get; set; }
    public bool IsLevelSync { get; set; }
    public bool IsSkillFlash { get; set; }

    /// <summary>Is being asked whether to go on after a defeat.</summary>
    public bool IsContinue { get; set; }
    public int ContinueCount { get; set; }
    public int BattleScore { get; private set; }
    public Dictionary<WarpMaterialEffectType, double> WarpMaterialInfo { get; set; } = [];

    public BattleUser SetBattleParty(BattleParty party)
    {
        BattleParty = party;
        return this;
    }

    public void SetCharacterChangeCooldownTime(int milliseconds) => _characterChangeCooldownTime = milliseconds;

    public void SetActiveBattleCharacter(BattleCharacter character) => ActiveBattleCharacter = character;

    public void SetTargettingBattleUser(BattleUser? user) => TargettingBattleUser = user;

    public void SetBattleUserStatus(BattleUserStatus status) => BattleUserStatus = status;

    public void SetBattleScore(int score) => BattleScore = score;

    public void AddBattleScore(int addScore) => BattleScore = (int)Math.Clamp((long)BattleScore + addScore, int.MinValue, int.MaxValue);

    public void ApplyLearnSkillFlash() => IsSkillFlash = true;

    public void InitAuto() => IsAuto = false;

    public void ChangeAuto(bool isAuto)
    {
        IsAuto = isAuto;
        if (!isAuto)
            OnAutoCancel?.Invoke();
    }

    // ---- who plays for him

    bool _isNpc,
        _isActive,
        _isWaveActive;

    /// <summary>The host plays for him: enemies, helpers, and players who have left.</summary>
    public bool IsNpc
    {
        get => _isNpc;
        init => _isNpc = value;
    }

    /// <summary>Takes part in the battle.</summary>
    public bool IsActive
    {
        get => _isActive;
        init => _isActive = value;
    }

    /// <summary>Has begun to fight in this wave.</summary>
    public bool IsWaveActive
    {
        get => _isWaveActive;
        init => _isWaveActive = value;
    }

    /// <summary>He has come, and fights once he says that he is ready.</summary>
    public void Arrive() => Change(_isNpc, isActive: false);

    /// <summary>From now on he is here himself.</summary>
    /// <param name="isFighting">Whether a wave runs: he joins it at once.</param>
    public void PlayHimself(bool isFighting)
    {
        Change(isNpc: false, isActive: true);
        _isWaveActive = isFighting;
    }

    /// <summary>From now on the host plays for him.</summary>
    /// <param name="isFighting"><inheritdoc cref="PlayHimself"/></param>
    public void LeaveToHost(bool isFighting)
    {
        Change(isNpc: true, isActive: true);
        _isWaveActive = isFighting;
    }

    /// <summary>Those for whom the host plays come with him into a wave.</summary>
    public void FollowHost(bool isFighting)
    {
        if (_isNpc)
            _isWaveActive = isFighting;
    }

    public void EndWave() => _isWaveActive = false;

    void Change(bool isNpc, bool isActive)
    {
        _isNpc = isNpc;
        _isActive = isActive;
        BattleParty?.UsersChanged();
    }

    // ---- who is there

    public bool IsEnemy() => _isEnemy ??= BattleUtility.IsEnemyUser(Id);

    public bool IsPlayer() => !IsEnemy();

    public bool IsSameParty(BattleUser targetUser) => BattleParty.Id == targetUser.BattleParty.Id;

    public bool IsDead => !IsAlive;
    public bool IsAlive
    {
        get
        {
            foreach (var character in BattleCharacters ?? [])
                if (character.IsAlive())
                    return true;
            return false;
        }
    }

    public int AliveCharaCount => GetAliveCharacters().Count();
    public int DeadCharaCount => GetDeadCharacters().Count();
    public int BattleCharaCount => BattleCharacters.Length;

    public IEnumerable<BattleCharacter> GetAliveCharacters() => (BattleCharacters ?? []).Where(static character => character.IsAlive());

    public IEnumerable<BattleCharacter> GetDeadCharacters() => (BattleCharacters ?? []).Where(static character => character.IsDead());

    public bool IsContainCharacter(string battleCharacterId) => GetCharacter(battleCharacterId) is not null;

    public BattleCharacter[] GetNotActiveCharacters() =>
        [.. BattleCharacters.Where(character => character.Id != ActiveBattleCharacter?.Id)];

    public BattleCharacter? GetCharacter(string battleCharacterId)
    {
        foreach (var character in BattleCharacters ?? [])
            if (character.Id == battleCharacterId)
                return character;
        return null;
    }

    // ---- who stands in front

    /// <summary>A dead one can be replaced at any time.</summary>
    public bool CanChangeActiveCharacter(BattleCharacter newActiveChara) =>
        CanTakeFront(newActiveChara) && (ActiveBattleCharacter.IsDead() || CheckSwapActiveCharaCooldownTime());

    /// <summary>Without the wait between two changes. Who sends one has waited, by a clock that others may be behind.</summary>
    public bool CanTakeFront(BattleCharacter newActiveChara) =>
        newActiveChara.Id != ActiveBattleCharacter.Id
        && newActiveChara.IsAlive()
        && (ActiveBattleCharacter.IsDead() || !ActiveBattleCharacter.IsCharacterSwapSeal);

    public bool CheckSwapActiveCharaCooldownTime() => _swapActiveEndTime == 0 || _swapActiveEndTime < BattleDateTime.GetNow();

    public void SwapActiveBattleCharacter(string battleCharacterId, bool isAuto, bool isDead)
    {
        ActiveBattleCharacter = GetCharacter(battleCharacterId)!;
        if (isDead)
            SetSwapCooldownGaugeMax();
        else
        {
            _swapActiveStartTime = BattleDateTime.GetNow();
            _swapActiveEndTime = BattleDateTime.AddMilliSeconds(_characterChangeCooldownTime);
        }
        OnCharacterChanged?.Invoke(this, ActiveBattleCharacter, isAuto);
    }

    public bool IsSwapCooldownGaugeMax() => BattleDateTime.GetNow() >= _swapActiveEndTime || _swapActiveEndTime == _swapActiveStartTime;

    public void SetSwapCooldownGaugeMax()
    {
        _swapActiveStartTime = 0;
        _swapActiveEndTime = 0;
    }

    /// <summary>How much of the wait is left, from 1 to 0.</summary>
    public float GetSwapCooldownGauge() =>
        IsSwapCooldownGaugeMax()
            ? 0
            : 1 - (float)(BattleDateTime.GetNow() - _swapActiveStartTime) / (float)(_swapActiveEndTime - _swapActiveStartTime);

    // ---- defeat and going on

    public void ExecuteContinue()
    {
        foreach (var character in BattleCharacters)
            character.ExecuteContinue();
        if (!IsHelper)
            ContinueCount++;
    }

    public void AllDeath()
    {
        foreach (var character in BattleCharacters)
            character.Death();
    }

    // ---- the figure through which the connected charge skills of a labyrinth act

    public void InitChargeConnectBattleCharacter()
    {
        _connectBattleCharacter ??= (ChargeConnectBattleCharacter)new ChargeConnectBattleCharacter().SetBattleUser(this);
        _connectBattleCharacter.Id = BattleUtility.GetUserBattleCharacterId(Id, 99);
        _connectBattleCharacter.Name = "connect_character";
        _connectBattleCharacter.Attribute = Attribute.NONE;
        _connectBattleCharacter.SpecialtySkill = SkillCategory.NONE;
    }

    public BattleCharacter GetConnectBattleCharacter(Attribute skillAttr)
    {
        if (_connectBattleCharacter is null)
            InitChargeConnectBattleCharacter();
        _connectBattleCharacter!.Attribute = skillAttr;
        return _connectBattleCharacter;
    }

    // ---- storing and restoring

    public BattleSnapshotUser GetBattleSnapshotUser() =>
        new()
        {
            Id = Id,
            IsHelper = IsHelper,
            IsActive = IsActive,
            IsNpc = IsNpc,
            IsSkillFlash = IsSkillFlash,
            ActiveBattleCharacterId = ActiveBattleCharacter.Id,
            TargetBattleUserId = TargettingBattleUser?.Id,
            ContinueCount = ContinueCount,
            Characters = [.. BattleCharacters.Select(character => character.GetBattleSnapshotCharacter())],
            BattleScore = BattleScore,
        };

    public void ApplySnapshot(BattleSnapshotUser? snapshot)
    {
        if (snapshot is null)
            return;
        if (snapshot.Characters is { Count: > 0 } stored && BattleCharacters is { Length: > 0 })
            BattleCharacters =
            [
                .. stored
                    .Take(BattleCharacters.Length)
                    .Select(
                        (entry, index) =>
                        {
                            if (GetCharacter(entry.Id) is not { } character)
                                return BattleCharacters[index];
                            character.ApplySnapshot(entry);
                            return character;
                        }
                    ),
            ];
        TargettingBattleUser = BattleParty.GetOtherBattleParty()?.GetBattleUser(snapshot.TargetBattleUserId);
        ActiveBattleCharacter = GetCharacter(snapshot.ActiveBattleCharacterId) ?? ActiveBattleCharacter;
        IsHelper = snapshot.IsHelper;
        // The host knows best for whom it plays.
        var isGuest = BattleParty.BattleData is { } battle && battle.HostUserId != battle.MyUserId;
        Change(isGuest ? snapshot.IsNpc : _isNpc, snapshot.IsActive);
        IsSkillFlash = snapshot.IsSkillFlash;
        ContinueCount = snapshot.ContinueCount;
        Id = snapshot.Id;
        BattleScore = snapshot.BattleScore;
        if (ActiveBattleCharacter.IsDead())
            ActiveBattleCharacter.OnCharacterDead(true);
    }
}
