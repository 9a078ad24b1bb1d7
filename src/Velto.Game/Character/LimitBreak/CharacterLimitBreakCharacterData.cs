namespace Velto;

/// <summary>A character that may break his limits.</summary>
public record CharacterLimitBreakCharacterData(IUserCharacterData CharaData, bool CanLimitBreak);
