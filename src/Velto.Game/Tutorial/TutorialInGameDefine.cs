namespace Velto;

/// <summary>Values of the tutorial's battles.</summary>
public static class TutorialInGameDefine
{
    public const float DEFAULT_MASK_ALPHA = 0.4f,
        DEFAULT_ARROW_POSITION_OFFSET = 80;
    public const string BATTLE0_ADV_ID = "adv-main-001-01";

    /// <summary>When a balloon appears.</summary>
    public enum TutorialBalloonCategory
    {
        START_WAVE,
        END_WAVE,
        CHAIN,
        CHARGE,
        CHANGE_CHARA,
        DEFENSE,
        SP_SKILL,
        AUTO,
        SKILL_FLASH,
        CROSS,
    }

    /// <summary>Looks and element of a character in the tutorial's battles.</summary>
    public record TutorialCharaStatusInfo(string assetId, Attribute attribute);
}
