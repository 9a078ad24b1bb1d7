namespace Velto;

/// <summary>Names of everybody in a battle; all members make the same ones by themselves.</summary>
public static partial class BattleUtility
{
    public const string USER_PARTY_ID = "userParty";

    public static string GetEnemyPartyId(int waveCount) => $"enemyParty_{waveCount}";
    public static string GetEnemyUserId(int waveCount, int enemyCount) => $"eu_{waveCount}_{enemyCount}";
    public static string GetEnemyBattleCharacterId(int waveCount, int enemyCount) => $"ec_{waveCount}_{enemyCount}";
    public static string GetUserBattleCharacterId(string userId, int characterCount) => $"{userId}_{characterCount}";
}
