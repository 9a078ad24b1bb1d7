namespace Velto;

/// <summary>The steps of the tutorial; the first sixteen come in this order, the later ones when their screen is first opened.</summary>
public enum TutorialProgress
{
    NONE,
    ADV0,
    BATTLE0,
    ADV1,
    NAME_EDIT,
    PV,
    ADV2,
    BATTLE1,
    ADV3,
    ENHANCE,
    EVOLVE_TREE,
    DECK_EDIT,
    QUEST_SELECT,
    BATTLE2,
    ADV4,
    MISSION_GET,
    END_HOME,
    END,
    GACHA,
    EXCHANGE,
    CULTIVATION,
    WEAPON_LIMITBREAK,
    EVOLUTION,
    WEAPON_SELL,
    CHARACTER_LIMITBREAK,
    SKILL_FLASH,
}
