namespace Velto.Server;

/// <summary>What a call is answered from: who calls, when, the game's data, and everything players have.</summary>
public sealed class Call
{
    public required Player Player { get; init; }
    public required GameData Data { get; init; }
    public required Store Store { get; init; }
    public required Random Random { get; init; }

    /// <summary>Unix milliseconds; the same for all calls of a batch.</summary>
    public required long Now { get; init; }

    public CommonSettingMasterResponseData Setting => Data.Master.common_setting.data;

    /// <summary>A name that nobody can guess.</summary>
    public static string NewId() => Convert.ToHexStringLower(System.Security.Cryptography.RandomNumberGenerator.GetBytes(16));
}
