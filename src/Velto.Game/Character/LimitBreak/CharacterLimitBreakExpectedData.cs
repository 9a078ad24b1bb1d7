namespace Velto;

/// <summary>What breaking a limit would bring.</summary>
public record CharacterLimitBreakExpectedData(IUserCharacterData CharaData, int ExpectedLimitBreakCount, int ExpectedMaxLevel);
