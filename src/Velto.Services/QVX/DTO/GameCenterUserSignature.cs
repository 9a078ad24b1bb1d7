namespace QVX.DTO;

/// <summary>The other mobile platform's proof of who the player is.</summary>
[Spare]
public readonly record struct GameCenterUserSignature(string playerId, ulong timestamp, string signature, string salt, string publicKeyUrl);
