namespace Velto.Server;

/// <summary>What a call is answered from: who calls, when, the game's data, and everything players have.</summary>
public sealed record Call
{
    public required Player Player { get; init; }
    public required GameData Data { get; init; }
    public required Store Store { get; init; }
    public required Random Random { get; init; }
    public required Passes Passes { get; init; }

    /// <summary>Unix milliseconds; the same for all calls of a batch.</summary>
    public required long Now { get; init; }

    /// <inheritdoc cref="GameApi.IsLocal"/>
    public bool IsLocal { get; init; }

    /// <summary>Missions that reached a goal in this batch.</summary>
    public List<MissionPopupPopupsResponseData> Accomplished { get; private init; } = [];

    public CommonSettingMasterResponseData Setting => Data.Master.common_setting.data;

    /// <summary>What the call brings another player counts for him, and the caller hears nothing of his missions.</summary>
    public Call For(Player other) => this with { Player = other, Accomplished = [] };

    /// <summary>Another player whom the caller names.</summary>
    public Player Other(string? userId) =>
        userId == Player.Id ? Player : Store.Find<Player>(userId) ?? throw new Refusal("there is no such player");

    /// <summary>A name that nobody can guess.</summary>
    public static string NewId() => Convert.ToHexStringLower(System.Security.Cryptography.RandomNumberGenerator.GetBytes(16));
}
