namespace Velto;

/// <summary>One of a character's charge skills.</summary>
public interface IUserDeckChargeSetGearData : IUserDeckActiveSkillSetData;
