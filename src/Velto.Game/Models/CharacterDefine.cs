namespace Velto;

/// <summary>Names, sizes and motions of characters and beasts.</summary>
public static class CharacterDefine
{
    public const string SKELETON_HUMAN = "human",
        SKELETON_IRVANTHE = "irvanthe",
        SKELETON_ZOO = "zoo",
        SKELETON_GIANT = "giant";
    public const string CHARA_ENEMY = "enem",
        CHARA_BOSS = "boss",
        CHARA_BEAST = "beast";
    public const string WEAPON_WAND = "wand",
        WEAPON_SLING = "sling",
        WEAPON_BOW = "bow",
        WEAPON_GLOVE = "glove",
        WEAPON_AXE = "axe",
        WEAPON_LANCE = "lance",
        WEAPON_SWORD = "sword";
    public const string PROP_MANT = "mant",
        PROP_COAT = "coat";

    public const string ANIM_TIMING_BEGAN = "began",
        ANIM_TIMING_HIT = "hit",
        ANIM_TIMING_DONE = "done",
        ANIM_TIMING_END = "end";
    public const string ANIM_ATTACK1 = "attack1",
        ANIM_ATTACK2 = "attack2",
        ANIM_SKILL = "skill",
        ANIM_DEFENSE = "defense",
        ANIM_SPECIAL1 = "sp_attack1",
        ANIM_SPECIAL2 = "sp_attack2",
        ANIM_DAMAGE = "damage",
        ANIM_GLAD = "glad",
        ANIM_IDLE = "idle",
        ANIM_WALK = "walk",
        ANIM_RUN = "run",
        ANIM_DEAD = "dead",
        ANIM_JUMP = "jump",
        ANIM_WIN = "win_ready",
        ANIM_WIN_END = "win_end",
        ANIM_BREAK = "break",
        ANIM_APPEAR = "appear",
        ANIM_SKILL_FLASH = "skill_flash";

    // csharpier-ignore
    public static readonly IReadOnlyList<string> INGAME_ANIMATIONS =
    [
        ANIM_ATTACK1, ANIM_ATTACK2, ANIM_SKILL, ANIM_DEFENSE, ANIM_SPECIAL1, ANIM_SPECIAL2, ANIM_DAMAGE, ANIM_GLAD, ANIM_IDLE, ANIM_WALK,
        ANIM_RUN, ANIM_DEAD, ANIM_WIN, ANIM_WIN_END, ANIM_SKILL_FLASH, ANIM_JUMP, ANIM_BREAK, ANIM_APPEAR,
    ];

    public const string SKL_WAIST = "Skl_Waist",
        SCALE_ADJUSTER = "ScaleAdjuster",
        CHARA_ROOT = "CharaRoot";
    public const float HEIGHT_HUMAN = 1.48f,
        HEIGHT_IRVANTHE = 0.91f,
        HEIGHT_ZOO = 1.94f,
        HEIGHT_GIANT = 1.9f,
        SCALE_GIANT = 1.4f;
    public const int ENEMY_RANK_1 = 0,
        ENEMY_RANK_2 = 1,
        ENEMY_RANK_3 = 2;

    /// <summary>From this limit break on a character shows its grander looks.</summary>
    public const int THRESHOLD_LIMIT_BREAK_LOOKS = 4;

    public enum Face
    {
        NORMAL,
        SMILE,
        ANGRY,
        SAD,
        SPL,
        SHY,
        CLOSE_EYES,
    }

    public enum Mouth
    {
        NORMAL,
        SMILE,
        ANGRY,
        SAD,
        SPL,
        SHY,
        LIP2,
        LIP1,
    }

    public static float GetHeight(string? skeletonType)
    {
        switch (skeletonType)
        {
            case SKELETON_HUMAN:
                return HEIGHT_HUMAN;
            case SKELETON_IRVANTHE:
                return HEIGHT_IRVANTHE;
            case SKELETON_ZOO:
                return HEIGHT_ZOO;
            case SKELETON_GIANT:
                return HEIGHT_GIANT;
            default:
                Log.Error("Error : " + skeletonType);
                return HEIGHT_HUMAN;
        }
    }

    public static float GetEnemyScale(EnemySize size, bool isHumanoid) =>
        size switch
        {
            EnemySize.MIDDLE => isHumanoid ? 1.5f : 2.5f,
            EnemySize.LARGE => isHumanoid ? 4f : 5.6f,
            EnemySize.EXLARGE => isHumanoid ? 7f : 8f,
            _ => 1f,
        };

    public static int EnemyRank(int lv) =>
        lv <= 40 ? ENEMY_RANK_1
        : lv <= 60 ? ENEMY_RANK_2
        : ENEMY_RANK_3;

    public static bool IsHumanoidSkeleton(string? skeleton) =>
        skeleton is SKELETON_HUMAN or SKELETON_GIANT or SKELETON_ZOO or SKELETON_IRVANTHE;

    public static bool IsBeastSkeleton(string? skeleton) =>
        skeleton is not null && (skeleton.Contains(CHARA_ENEMY) || skeleton.Contains(CHARA_BOSS));

    /// <summary>The set of motions that a kind of weapon uses: an axe is swung like a sword.</summary>
    public static string ResolveWeaponName(string? weaponName) =>
        weaponName switch
        {
            WEAPON_SWORD or WEAPON_AXE => WEAPON_SWORD,
            WEAPON_BOW or WEAPON_LANCE or WEAPON_SLING or WEAPON_WAND => weaponName,
            _ => WEAPON_GLOVE,
        };

    public static string ResolveWeaponType(WeaponCategory weaponCategory) =>
        ResolveWeaponName(weaponCategory.ToString().ToLowerInvariant());

    public static WeaponCategory ResolveWeaponCategory(string? weaponAssetId) =>
        weaponAssetId?.Split('_').GetSafeValue(1) switch
        {
            WEAPON_SWORD or WEAPON_AXE => WeaponCategory.SWORD,
            WEAPON_BOW => WeaponCategory.BOW,
            WEAPON_LANCE => WeaponCategory.LANCE,
            WEAPON_SLING => WeaponCategory.SLING,
            WEAPON_WAND => WeaponCategory.WAND,
            _ => WeaponCategory.GLOVE,
        };
}
