namespace Velto;

/// <summary>The state of one battle: who fights whom, where, and how far it has come.</summary>
/// <remarks>Connected charge skills of the labyrinth: ChargeConnect.</remarks>
public partial class BattleData : IBattleData
{
    public string HostUserId { get; set; } = "";
    public string BattleId { get; set; } = "";
    public string AuthToken { get; set; } = "";
    public IQuestData QuestData { get; set; } = null!;
    public BattleParty Party { get; private set; } = null!;
    public Stage Stage { get; set; } = null!;
    public int CurrentWaveIndex { get; set; }
    public BattleStatus BattleStatus { get; set; }
    public BattleMyScore? BattleMyScore { get; set; }
    public string MyUserId { get; set; } = "";
    public BattleStartResponseType BattleStartResponseType { get; set; }
    public string AppVersion { get; set; } = "";

    /// <summary>The wave at which the player came in; what dropped before is not his.</summary>
    public int ParticipationIndex { get; set; }
    public bool IsForceSkillFlash { get; set; }
    public int LabyrinthPlayCount { get; set; }
    public BattleAiTypeInfo? CurrentBattleAiTypeInfo { get; set; }

    /// <summary>What the host has announced and the commands have not done yet: enemies whose break ends, and buffs by character.</summary>
    public HashSet<string> SendExpireBreakHistory { get; } = [];
    public Dictionary<string, List<string>> SendExpireBuffHistory { get; } = [];

    /// <summary>The flag tells that the death came with a stored state.</summary>
    public event Action<BattleCharacter, bool>? OnDeadCharacter;
    public event Action<BattleCharacter>? OnCanNotActCharacter;

    /// <summary>The flag tells that auto play did it.</summary>
    public event Action<BattleUser, BattleCharacter, bool>? OnCharacterChange;
    public event Action? OnAutoCancel;

    public BattleData() { }

    public BattleData(IBattleData? iData)
    {
        if (iData is null)
            return;
        HostUserId = iData.HostUserId;
        BattleId = iData.BattleId;
        AuthToken = iData.AuthToken;
        QuestData = iData.QuestData;
        Party = iData.Party;
        Stage = iData.Stage;
        CurrentWaveIndex = iData.CurrentWaveIndex;
        BattleStatus = iData.BattleStatus;
        AppVersion = iData.AppVersion;
        MyUserId = iData.MyUserId;
        BattleStartResponseType = iData.BattleStartResponseType;
        BattleMyScore = iData.BattleMyScore ?? (string.IsNullOrEmpty(BattleId) ? null : new(BattleId));
    }

    public void SetBattleParty(BattleParty party)
    {
        Party = party;
        party.OnDeadCharacter += SetDeadCharacter;
        party.OnCanNotActCharacter += SetParalysisCharacter;
        party.OnCharacterChange += (user, character, isAuto) => OnCharacterChange?.Invoke(user, character, isAuto);
        party.OnAutoCancel += () => OnAutoCancel?.Invoke();
    }

    public void SetDeadCharacter(BattleCharacter deadCharacter, bool isSnapshotApply) =>
        OnDeadCharacter?.Invoke(deadCharacter, isSnapshotApply);

    public void SetParalysisCharacter(BattleCharacter character) => OnCanNotActCharacter?.Invoke(character);

    public void SetTalk() => BattleMyScore?.SetTalk();

    // ---- waves

    public Wave GetCurrentWave() => Stage.Waves[CurrentWaveIndex];

    public BattleParty GetEnemyParty() => GetCurrentWave().EnemyParty;

    public int CurrentWaveNo() => CurrentWaveIndex + 1;

    /// <summary>The last wave has no next one.</summary>
    public void IncrementWave(int currentIndex) => CurrentWaveIndex = Math.Clamp(currentIndex + 1, 0, Stage.Waves.Length - 1);

    // ---- who is who: the players first, then the enemies of this wave

    public BattleCharacter? GetBattleCharacter(string battleCharacterId) =>
        Party.GetBattleCharacter(battleCharacterId) ?? GetEnemyParty().GetBattleCharacter(battleCharacterId);

    public BattleUser? GetBattleUser(string battleUserId) =>
        Party.GetActiveBattleUser(battleUserId) ?? GetEnemyParty().GetActiveBattleUser(battleUserId);

    public BattleUser GetMyBattleUser() => Party.GetActiveBattleUser(MyUserId)!;

    // ---- what the players have achieved

    public int GetMaxDamage() => Party.BattlePartyScore.MaxDamage;

    public int GetMaxDamage(string userId) => Party.BattlePartyScore.GetMaxDamage(userId);

    public string? GetMaxDamageUserId() => Party.BattlePartyScore.MaxDamageUserId;

    public string? GetMvpUserId() => Party.BattlePartyScore.GetMvpUserId();

    public long GetMvpTotalDamage() => Party.BattlePartyScore.GetMvpTotalDamage();

    public long GetTotalDamage(string userId) => Party.BattlePartyScore.GetTotalDamage(userId);

    public double GetScoreBonus(int wave) => Party.BattlePartyScore.GetScoreBonus(wave);

    public int GetBreakCount() => Party.BattlePartyScore.BreakCount;

    public int GetMaxComboCount() => Party.BattlePartyScore.MaxComboCount;

    public ScoreTotalHp GetTotalCurrentHp() => TotalHp(Party.GetBattleCharacters(true));

    public ScoreTotalHp GetTotalCurrentHp(string userId) => TotalHp(Party.GetBattleUser(userId)?.BattleCharacters ?? []);

    static ScoreTotalHp TotalHp(IEnumerable<BattleCharacter> characters)
    {
        var total = new ScoreTotalHp();
        foreach (var character in characters)
        {
            total.TotalCurrentHp += character.Hp;
            total.TotalMaxHp += character.Param.Hp;
        }
        return total;
    }
}
