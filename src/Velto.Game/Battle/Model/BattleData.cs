#nullable disable
namespace Velto;

/// <summary>The state of one battle: who fights whom, where, and how far it has come.</summary>
public partial class BattleData : IBattleData
{
    public string HostUserId { get; set; }
    public string BattleId { get; set; }
    public string AuthToken { get; set; }
    public IQuestData QuestData { get; set; }
    public BattleParty Party { get; private set; }
    public Stage Stage { get; set; }
    public int CurrentWaveIndex { get; set; }
    public BattleStatus BattleStatus { get; set; }
    public BattleMyScore BattleMyScore { get; set; }
    public string MyUserId { get; set; }
    public BattleStartResponseType BattleStartResponseType { get; set; }
    public string AppVersion { get; set; }

    /// <summary>The wave at which the player came in; what dropped before is not his.</summary>
    public int ParticipationIndex { get; set; }
    public bool IsForceSkillFlash { get; set; }
    public int LabyrinthPlayCount { get; set; }

    /// <summary>The flag tells that the death came with a stored state.</summary>
    public event Action<BattleCharacter, bool> OnDeadCharacter;
    public event Action<BattleCharacter> OnCanNotActCharacter;
    /// <summary>The flag tells that auto play did it.</summary>
    public event Action<BattleUser, BattleCharacter, bool> OnCharacterChange;
    public event Action OnAutoCancel;

    public BattleData() { }

    public BattleData(IBattleData iData)
    {
        if (iData is null) return;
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

    public void SetDeadCharacter(BattleCharacter deadCharacter, bool isSnapshotApply) => OnDeadCharacter?.Invoke(deadCharacter, isSnapshotApply);
    public void SetParalysisCharacter(BattleCharacter character) => OnCanNotActCharacter?.Invoke(character);
}
