namespace Velto;

/// <summary>The names of effects, where the packaged ones lie, and how grand a skill's effect is.</summary>
public static class EffectDefine
{
    public enum EffectLv
    {
        NONE,
        LV_1,
        LV_2,
        LV_3,
    }

    public enum SpecialAttackWeaponCategory
    {
        NONE,
        WAND,
        SLING,
        BOW,
        GLOVE,
        AXE,
        LANCE,
        SWORD,
        SICKLE,
    }

    public const string EFFECTS_ROOT_PATH = "Effects/";
    const string TEMPLATES = "/Templates/";
    public const string CMN_EFFECTS_PATH = EFFECTS_ROOT_PATH + "Cmn" + TEMPLATES,
        UI_EFFECTS_PATH = EFFECTS_ROOT_PATH + "UI" + TEMPLATES,
        UNIT_EFFECTS_PATH = EFFECTS_ROOT_PATH + "Unit" + TEMPLATES,
        PROPS_EFFECTS_PATH = EFFECTS_ROOT_PATH + "Props" + TEMPLATES,
        SP_EFFECTS_PATH = EFFECTS_ROOT_PATH + "Special" + TEMPLATES,
        GACHA_EFFECTS_PATH = EFFECTS_ROOT_PATH + "Gacha" + TEMPLATES,
        ADV_EFFECTS_PATH = EFFECTS_ROOT_PATH + "ADV" + TEMPLATES;

    // Hits, heals and changes of status.
    public const string EF_HIT = "ef_un_hit",
        FALLBACK_EF_HIT = EF_HIT + "_00",
        EF_HEAL = "ef_un_heal",
        FALLBACK_EF_HEAL = EF_HEAL + "_00",
        EF_STATUS_UP = "ef_un_status_up",
        FALLBACK_EF_STATUS_UP = EF_STATUS_UP + "_20",
        EF_STATUS_DOWN = "ef_un_status_down",
        FALLBACK_EF_STATUS_DOWN = EF_STATUS_DOWN + "_20",
        EF_STATUS_BUT_PREFIX = "ef_un_status_but_",
        EF_STATUS_BUT_00 = "ef_un_status_but_00",
        EF_STATUS_BUT_01 = "ef_un_status_but_01",
        EF_STATUS_BUT_02 = "ef_un_status_but_02",
        EF_STATUS_BUT_03 = "ef_un_status_but_03",
        EF_STATUS_BUT_04 = "ef_un_status_but_04",
        EF_STATUS_BUT_04_ = EF_STATUS_BUT_04 + "_",
        EF_STATUS_BUT_05 = "ef_un_status_but_05",
        EF_STATUS_CLEAR_00 = "ef_un_status_clear_00",
        EF_ALIVE_00 = "ef_un_alive_00",
        EF_REFLECT = "ef_un_reflect_00",
        EF_REFLECT_LOOP = "ef_un_reflect_01",
        EF_BREAK = "ef_un_break_00",
        EF_SKILL_FLASH_KIRA = "ef_un_skillflash_00";

    // Moves, guards, deaths and auras.
    public const string EF_SKILLMOVE_00 = "ef_un_skillmove_00",
        EF_SKILLMOVE_01 = "ef_un_skillmove_01",
        EF_SKILLMOVE_02 = "ef_un_skillmove_02",
        EF_SKILLMOVE_11 = "ef_un_skillmove_11",
        EF_CHARACHANGE_00 = "ef_un_charachange_00",
        EF_DEAD_00 = "ef_un_dead_00",
        EF_GUARD_00 = "ef_un_guard_00",
        EF_GUARD_01 = "ef_un_guard_01",
        EF_GUARD_10 = "ef_un_guard_10",
        EF_BOSS_AURA = "ef_un_aura_0",
        EF_EXBOSS_SPRESERVE = "ef_un_bossaura",
        EF_HUMANBOSS_AURA = "ef_un_human_bossaura",
        EF_MONSTER_SCRATCH = "ef_un_monster_scratch",
        EF_MONSTER_BITE = "ef_un_monster_bite",
        EF_ROARING_00 = "ef_un_monster_roaring_00",
        EF_MONSTER_SKILLMOVE = "ef_un_monster_skillmove",
        EF_MONSTER_MOVE = "ef_un_monster_move_00",
        EF_MONSTER_MOVELINE_00 = "ef_un_monster_moveline_00",
        EF_SMOKE_00 = "ef_un_smoke_00",
        EF_SMOKE_01 = "ef_un_smoke_01",
        EF_SMOKE_02 = "ef_un_smoke_02",
        EF_SMOKE_03 = "ef_un_smoke_03",
        EF_CHAIN_SKILL_FINAL = "ef_un_finalslash_00",
        EF_WIND_00 = "ef_un_wind_00",
        EF_STRATEGY_CHANGE_0 = "ef_un_modechange_00",
        EF_STRATEGY_CHANGE_1 = "ef_un_modechange_01",
        EF_STRATEGY_CHANGE_2 = "ef_un_modechange_02";

    // Weapons.
    public const string EF_ATTACK_BOW = "ef_pr_attack_bow",
        EF_ATTACK_LANCE = "ef_pr_attack_lance",
        EF_ATTACK_SWORD = "ef_pr_attack_sword",
        EF_ATTACK_WAND = "ef_pr_attack_wand",
        EF_ATTACK_GLOVE = "ef_pr_attack_glove",
        EF_AURA_SWORD = "ef_pr_aura_sword",
        EF_AURA_AXE = "ef_pr_aura_axe",
        EF_AURA_WAND = "ef_pr_aura_wand",
        EF_AURA_LANCE = "ef_pr_aura_lance",
        EF_AURA_SLING = "ef_pr_aura_sling",
        EF_AURA_GLOVE = "ef_pr_aura_glove",
        EF_AURA_BOW = "ef_pr_aura_bow";

    // Special skills.
    public const string EF_BOSS_SP_HIT = "ef_sp_boss_attacksp_00",
        EF_SPATTACK_00 = "ef_sp_spattack_05",
        EF_SPATTACK_10 = "ef_sp_spattack_15",
        EF_SPSPACE_00 = "ef_sp_spspace_00",
        EF_SPSPACE_01 = "ef_sp_spspace_01",
        EF_SP_SWORD = "ef_sp_sword",
        EF_SP_LANCE = "ef_sp_lance",
        EF_SP_WAND = "ef_sp_wand",
        EF_SP_GLOVE = "ef_sp_glove",
        EF_SP_BOW = "ef_sp_bow",
        EF_SP_SLING = "ef_sp_sling";

    // On the screen itself.
    public const string EF_TAP_00 = "ef_ui_tap_00",
        EF_CIRCLE_00 = "ef_ui_circle_00",
        EF_CIRCLE_01 = "ef_ui_circle_01",
        EF_CIRCLE_10 = "ef_ui_circle_10",
        EF_CIRCLE_11 = "ef_ui_circle_11",
        EF_DROP_00 = "ef_ui_drop_00",
        EF_DROP_01 = "ef_ui_drop_01",
        EF_DROP_02 = "ef_ui_drop_02",
        EF_POPUP_00 = "ef_ui_popup_00",
        EF_GODLAY_00 = "ef_ui_godlay_00",
        EF_GODLAY_01 = "ef_ui_godlay_01",
        EF_WIN_00 = "ef_ui_win_00",
        EF_UI_REFLECT_00 = "ef_ui_reflect_00",
        EF_KIRA_00 = "ef_ui_kira_00",
        EF_LEVELUP_00 = "ef_ui_levelup_00",
        EF_WAVE_00 = "ef_ui_wave_00",
        EF_WAVE_01 = "ef_ui_wave_01",
        EF_DROP_REWARD_TRAIL = "ef_ui_reword_00",
        EF_DROP_REWARD_FOOTER = "ef_ui_reword_01",
        EF_UI_FINAL_GEAR = "ef_ui_finalslash_01",
        EF_UI_CHAIN_00 = "ef_ui_chain_00",
        EF_UI_CHAIN_01 = "ef_ui_chain_01",
        EF_UI_CHAIN_02 = "ef_ui_chain_02",
        EF_UI_SKILLFLASH_01 = "ef_ui_skillflash_01",
        EF_UI_ZORV_THUMB = "ef_ui_zorv_00",
        EF_UI_ZORV_BUTTON = "ef_ui_zorv_01",
        EF_UI_BREAK = "ef_ui_break_00",
        EF_UI_DEAD = "ef_ui_dead_01",
        EF_UI_GUARD = "ef_ui_guard_00",
        EF_UI_BOSSGAUGE = "ef_ui_bossgauge_00",
        EF_UI_RACE_00 = "ef_ui_race_00",
        EF_INTERFACE_BREAK = "ef_ui_interfacebreak",
        EF_CONNECT_SLOT_S = "ef_ui_chargeconnect_s_00",
        EF_CONNECT_SLOT_L = "ef_ui_chargeconnect_00",
        EF_CONNECT_LABEL = "ef_ui_chargeconnect_01";

    // Rewards, lanterns and stories.
    public const string EF_REWARD_BOX_SR = "ef_ga_getlight_11",
        EF_REWARD_BOX_SSR = "ef_ga_getlight_21",
        EF_REWARD_COIN = "ef_cm_drop_00",
        EF_EN_LANNTERN = "ef_cm_lantern_00",
        EF_EN_INLIGHT = "ef_en_inlight_00",
        EF_CAMERA_LINE_01 = "ef_ad_line_01";

    // Settings of skills, triggers and layers.
    public const string TRIGGER_SPECIAL_SKILL = "execute_special_skill",
        TRIGGER_SPECIAL_SKILL_END = "idle",
        EFFECT_SETTING_PREFIX = "spsg_",
        EFFECT_SETTING_FULL_PREFIX = "spsg/",
        CHAIN_EFFECT_SETTING_PREFIX = "chain_sg_",
        CHAIN_EFFECT_SETTING_FULL_PREFIX = "chain_sg/",
        CHARGE_EFFECT_SETTING_PREFIX = "charge_sg_",
        CHARGE_EFFECT_SETTING_FULL_PREFIX = "charge_sg/",
        STAGE_AND_ENEMY_LAYER_NAME = "3DContents",
        CHARACTER_LAYER_NAME = "3DChara{0}";

    // Parts of names.
    public const string EFFECT_LV_1_KEY = "0",
        EFFECT_LV_2_KEY = "1",
        EFFECT_LV_3_KEY = "2",
        SOUND_EFFECT_ID_PREFIX = "se_";

    // csharpier-ignore
    static readonly (string Marker, string Folder)[] Folders =
    [
        ("_un_", UNIT_EFFECTS_PATH), ("_pr_", PROPS_EFFECTS_PATH), ("_ui_", UI_EFFECTS_PATH), ("_sp_", SP_EFFECTS_PATH),
        ("_cm_", CMN_EFFECTS_PATH), ("_ga_", GACHA_EFFECTS_PATH), ("_ad_", ADV_EFFECTS_PATH),
    ];

    /// <summary>Where an effect lies when it comes with the client.</summary>
    public static string GetPackagedPath(string id) =>
        Array.Find(Folders, kind => id.Contains(kind.Marker, StringComparison.Ordinal)).Folder + id;

    public static string GetEffectLvKey(EffectLv lv) =>
        lv switch
        {
            EffectLv.LV_2 => EFFECT_LV_2_KEY,
            EffectLv.LV_3 => EFFECT_LV_3_KEY,
            _ => EFFECT_LV_1_KEY,
        };

    public static string AttributeToIntString(Attribute attribute) =>
        attribute switch
        {
            Attribute.FIRE => "1",
            Attribute.WATER => "2",
            Attribute.WIND => "3",
            Attribute.EARTH => "4",
            Attribute.LIGHT => "5",
            Attribute.DARK => "6",
            _ => "0",
        };

    public static string AttributeToIntStringForHitEffect(Attribute attribute, SkillDependence dep) =>
        IsMagic(dep) ? "0" : AttributeToIntString(attribute);

    public static bool IsMagic(SkillDependence dep) => dep is SkillDependence.MAGIC_ATTACK or SkillDependence.MAGIC_DEFENSE;

    public static EffectLv ResolvePlayerEffectLevel(SkillType type, Rarity rarity) =>
        rarity switch
        {
            Rarity.R => LevelOf(type, 0),
            Rarity.SR => LevelOf(type, 1),
            Rarity.SSR => LevelOf(type, 2),
            _ => EffectLv.LV_1,
        };

    public static EffectLv ResolveEnemyEffectLevel(SkillType type, int lv) => LevelOf(type, CharacterDefine.EnemyRank(lv));

    static EffectLv LevelOf(SkillType type, int rank) =>
        (type, rank) switch
        {
            (SkillType.CHAIN, 2) or (SkillType.CHARGE, 1) or (SkillType.SPECIAL, 0) => EffectLv.LV_2,
            (SkillType.CHARGE, 2) or (SkillType.SPECIAL, _) => EffectLv.LV_3,
            _ => EffectLv.LV_1,
        };
}
