namespace Velto;

/// <summary>What is known of a battle before its players and enemies are.</summary>
public interface IBattleData
{
    string HostUserId { get; }
    string BattleId { get; }

    /// <summary>Opens the door of the battle's room.</summary>
    string AuthToken { get; }
    IQuestData QuestData { get; }
    BattleParty Party { get; }
    Stage Stage { get; }
    int CurrentWaveIndex { get; }
    BattleStatus BattleStatus { get; }
    BattleMyScore? BattleMyScore { get; }
    string MyUserId { get; }
    BattleStartResponseType BattleStartResponseType { get; }
    string AppVersion { get; }
}
