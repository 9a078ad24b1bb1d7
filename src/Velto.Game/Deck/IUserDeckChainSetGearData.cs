namespace Velto;

/// <summary>A gear of a character's chain.</summary>
public interface IUserDeckChainSetGearData : IUserDeckActiveSkillSetData;
