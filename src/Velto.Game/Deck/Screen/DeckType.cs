namespace Velto;

/// <summary>The pages of the deck screen.</summary>
public enum DeckType
{
    Top,
    CharactorEdit,
    WeaponEdit,
    ChainSkillEdit,
    ChargeSkillEdit,
}
