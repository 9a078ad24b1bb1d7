/*
 * Builds the ids of parties, users and characters from wave and position numbers or a user id, and
 * recognises enemies by how an id begins. Building and testing share the same heads, so both
 * change together.
 */
using System.Diagnostics.CodeAnalysis;

namespace Velto;

/// <summary>Names of everybody in a battle; all members make the same ones by themselves.</summary>
public static partial class BattleUtility
{
    /// <summary>
    /// No head is the beginning of another or of the user party's id, which keeps the tests below
    /// unambiguous.
    /// </summary>
    public const string USER_PARTY_ID = "userParty",
        ENEMY_PARTY_HEAD = "enemyParty_",
        ENEMY_CHARACTER_HEAD = "ec_",
        ENEMY_USER_HEAD = "eu_";

    public static string GetUserPartyId() => USER_PARTY_ID;

    public static string GetEnemyPartyId(int waveCount) => $"{ENEMY_PARTY_HEAD}{waveCount}";

    public static string GetEnemyUserId(int waveCount, int enemyCount) => $"{ENEMY_USER_HEAD}{waveCount}_{enemyCount}";

    /// <summary>
    /// Wave 2 and enemy 1 make "ec_2_1".
    /// </summary>
    public static string GetEnemyBattleCharacterId(int waveCount, int enemyCount) => $"{ENEMY_CHARACTER_HEAD}{waveCount}_{enemyCount}";

    public static string GetUserBattleCharacterId(string userId, int characterCount) => $"{userId}_{characterCount}";

    /// <summary>
    /// A null id counts as not an enemy's.
    /// </summary>
    public static bool IsEnemyParty([NotNullWhen(true)] string? partyId) =>
        partyId?.StartsWith(ENEMY_PARTY_HEAD, StringComparison.Ordinal) == true;

    public static bool IsEnemyUser([NotNullWhen(true)] string? userId) =>
        userId?.StartsWith(ENEMY_USER_HEAD, StringComparison.Ordinal) == true;

    public static bool IsEnemyCharacter([NotNullWhen(true)] string? characterId) =>
        characterId?.StartsWith(ENEMY_CHARACTER_HEAD, StringComparison.Ordinal) == true;
}
