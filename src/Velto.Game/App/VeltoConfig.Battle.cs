namespace Velto;

public static partial class VeltoConfig
{
    // ---- room service, server calls, snapshots and commands
    public const int INGAME_PALLO_HOST_RECONNECT_DURATION = 5000; // ms
    public const int INGAME_PALLO_GUEST_RECONNECT_DURATION = 10000; // ms
    public const float INGAME_API_RETRY_INTERVAL = 1.0f;
    public const int INGAME_API_RETRY_MAX_COUNT_PTN1 = 3;
    public const int INGAME_API_RETRY_MAX_COUNT_PTN2 = 6;
    public const int INGAME_API_RETRY_MAX_COUNT_PTN3 = 10;
    public const int INGAME_PALLO_RETRY_MAX_COUNT_PTN1 = 3;
    public const int INGAME_PALLO_RETRY_MAX_COUNT_PTN2 = 6;
    public const int INGAME_SNAPSHOT_SEND_INTERVAl_SEC = 30;
    public const int INGAME_SNAPSHOT_RESTRICTION_SEC = 5;
    public const int INGAME_EXECUTED_COMMAND_EXPIRE_SEC = 60;
    public const int INGAME_USER_COUNT = 4;
    public const int INGAME_MAX_PARTY_NUM = 16;

    // ---- rates, KP, SP, combo and damage
    public const double INGAME_ATTACK_RATE = 1.0;
    public const double INGAME_DEFENSE_RATE = 1.0;
    public const double INGAME_CRITICAL_RATE = 0.5;
    public const double INGAME_BREAK_RATE = 1.25;
    public const double INGAME_ATTRIBUTE_STRONG_RATE = 0.5;
    public const double INGAME_ATTRIBUTE_WEAK_RATE = -0.33;
    public const double INGAME_COOLDOWN_INIT_RATE = 0.75;
    public const int INGAME_COMBO_DURATION_MILLI_SEC = 7000;
    public const int INGAME_DEFAULT_KP = 50;
    public const int INGAME_MAX_KP = 100;
    public const int INGAME_DEFAULT_SP = 5000;
    public const int INGAME_FRONT_DEFAULT_SP = 5000;
    public const int INGAME_MAX_SP = 10000;
    public const int INGAME_SP_REGENERATION_RATE = 72;
    public const double INGAME_DEFENSE_ACTION_RATE = 0.5;
    public const int INGAME_MAX_COMBO_COUNT = 999;
    public const int INGAME_DAMAGE_RANDOM = 5;
    public const int INGAME_BREAK_TIME = 20;
    public const double INGAME_BUFF_MAX_RATE = 1.0;
    public const double INGAME_DEBUFF_MAX_RATE = 0.5;
    public const int INGAME_MAX_SPEED_VALUE = 100;
    public const int INGAME_MAX_RESIST_VALUE = 100;
    public const int INGAME_ADVERSITY_ATTACK_VALUE = 100;
    public const int INGAME_CRISIS_ATTACK_VALUE = 100;
    public const int INGAME_COMBO_ATTACK_VALUE = 100;
    public const int INGAME_RESIST_VALUE = 10;
    public const int INGAME_ADVERSITY_ATTACK_PASSIVE = 100;
    public const int INGAME_PROSPERITY_ATTACK_PASSIVE = 100;
    public const int INGAME_ADVERSITY_DEFENSE_PASSIVE = 100;
    public const int INGAME_PROSPERITY_DEFENSE_PASSIVE = 100;
    public const int INGAME_MAXIM_HP_DAMAGE_MAX_VALUE = 9999;
    public const int INGAME_CURRENT_HP_DAMAGE_MAX_VALUE = 9999;
    public const double INGAME_DAMAGE_RESIST_MAX_RATE = 1.0;
    public const double INGAME_DAMAGE_REFLECT_MAX_RATE = 100.0;
    public const double INGAME_DAMAGE_ABSORPTION_MAX_RATE = 1.0;
    public const double INGAME_GAIN_SP_BASE_RATE = 0.0005;
    public const double INGAME_GAIN_SP_DAMAGE_BASE_RATE = 0.5;
    public const double INGAME_QUICK_KP_RATE = 0.1;
    public const double INGAME_BLIND_HIT_CUT_RATE = 0.5;
    public const int INGAME_KP_RECOVER_TIME = 17000;
    public const double INGAME_KP_RECOVER_RATE = 1.0;
    public const double INGAME_KP_BACK_CHARACTER_RATE = 0.2;
    public const double INGAME_KP_DEFENSE_CHARACTER_RATE = 0.5;
    public const double INGAME_CT_BACK_CHARACTER_RATE = 0.2;
    public const int INGAME_POISON_DAMAGE_INTERVAL = 3000;
    public const int INGAME_REGENERATION_INTERVAL = 3000;
    public const int INGAME_DEFENSE_USE_KP = 0;
    public const int INGAME_SWAP_ACTIVE_CHARACTER_COOLDOWN_TIME = 8000;
    public const int INGAME_BUFF_EFFECT_VALUE_FACTOR = 10;
    public const int INGAME_DEBUFF_EFFECT_VALUE_FACTOR = 20;
    public const double INGAME_CONFUSION_HIT_RATE = 0.5;
    public const double INGAME_CHARM_HIT_RATE = 0.5;
    public const int INGAME_DEFAULT_RESERVE_TIME = 15000;
    public const int INGAME_FINAL_CROSS_COUNT = 4;
    public const int INGAME_FINAL_CROSS_WAIT_TIME = 5000;
    public const int INGAME_BUFF_BLINK_SEC = 5;
    public const int INGAME_BEFORE_CHANGE_CHARA_KP_PER = 45;
    public const int INGAME_AFTER_CHANGE_CHARA_KP_PER = 55;
    public const int INGAME_AUTO_DEFENCE_MILLISEC = 1000;
    public const int INGAME_AUTO_EXEC_CHAIN_KP_BUFFER = 10;

    // ---- enemy AI and auto-play
    public const int INGAME_ENEMY_AI_DEFENSE_SKILL_INDEX = -1;
    public const int INGAME_ENEMY_AI_LIMIT_RESET_SKILL_INDEX = -2;
    public const int INGAME_ENEMY_AI_CONFUSION_CHAIN_PHYSICAL_SKILL_INDEX = -2;
    public const int INGAME_ENEMY_AI_CONFUSION_CHAIN_MAGIC_SKILL_INDEX = -3;
    public const int INGAME_ENEMY_AI_CONFUSION_CHARGE_PHYSICAL_SKILL_INDEX = -4;
    public const int INGAME_ENEMY_AI_CONFUSION_CHARGE_MAGIC_SKILL_INDEX = -5;
    public const int INGAME_ENEMY_AI_CHARM_CHAIN_PHYSICAL_SKILL_INDEX = -6;
    public const int INGAME_ENEMY_AI_CHARM_CHAIN_MAGIC_SKILL_INDEX = -7;
    public const int INGAME_ENEMY_AI_CHARM_CHARGE_PHYSICAL_SKILL_INDEX = -8;
    public const int INGAME_ENEMY_AI_CHARM_CHARGE_MAGIC_SKILL_INDEX = -9;
    public const int INGAME_ENEMY_AI_CHARGE_SKILL_LIMIT_TIME = 10000;
    public const int INGAME_ENEMY_AI_ROUTINE_TTL = 20;
    public static readonly double[] INGAME_AI_CHAIN_RANDOM_VALUE = [0.0, 0.1, 0.2, 0.3, 0.4];
    public const float INGAME_AI_EXEC_INTERVAL = 0.2f;
    public const float INGAME_AI_CHAIN_PRE_ACTION_INTERVAL = 0.8f;
    public const float INGAME_AI_CHARGE_PRE_ACTION_INTERVAL = 0.5f;
    public const float INGAME_AI_SP_PRE_ACTION_INTERVAL = 0.5f;
    public const float INGAME_AI_TARGET_CHANGE_INTERVAL = 1.0f;
    public const float INGAME_AI_DEFENSE_CANCEL_WAIT_SEC = 2.0f;
    public const float INGAME_AI_EXEC_AFTER_WAIT_SEC = 0.6f;
    public const float INGAME_AI_CHARA_CHANGE_AFTER_WAIT_SEC = 1.2f;
    public const float INGAME_EXEC_PASSIVE_CHARGE_WAIT_SEC = 0.0f;

    // ---- skills that confusion and charm put in place of a character's own
    public const string INGAME_CONFUSION_CHAIN_PHYSICAL_SKILL_ID = "skill-chain-confusion-1";
    public const string INGAME_CONFUSION_CHAIN_MAGIC_SKILL_ID = "skill-chain-confusion-2";
    public const string INGAME_CONFUSION_CHARGE_PHYSICAL_SKILL_ID = "skill-charge-confusion-1";
    public const string INGAME_CONFUSION_CHARGE_MAGIC_SKILL_ID = "skill-charge-confusion-2";
    public const string INGAME_CONFUSION_ENEMY_CHAIN_PHYSICAL_SKILL_ID = "skill-enemy-chain-confusion-1";
    public const string INGAME_CONFUSION_ENEMY_CHAIN_MAGIC_SKILL_ID = "skill-enemy-chain-confusion-2";
    public const string INGAME_CONFUSION_ENEMY_CHARGE_PHYSICAL_SKILL_ID = "skill-enemy-charge-confusion-1";
    public const string INGAME_CONFUSION_ENEMY_CHARGE_MAGIC_SKILL_ID = "skill-enemy-charge-confusion-2";
    public const string INGAME_CHARM_CHAIN_PHYSICAL_SKILL_ID = "skill-chain-charm-1";
    public const string INGAME_CHARM_CHAIN_MAGIC_SKILL_ID = "skill-chain-charm-2";
    public const string INGAME_CHARM_CHARGE_PHYSICAL_SKILL_ID = "skill-charge-charm-1";
    public const string INGAME_CHARM_CHARGE_MAGIC_SKILL_ID = "skill-charge-charm-2";
    public const string INGAME_CHARM_ENEMY_CHAIN_PHYSICAL_SKILL_ID = "skill-enemy-chain-charm-1";
    public const string INGAME_CHARM_ENEMY_CHAIN_MAGIC_SKILL_ID = "skill-enemy-chain-charm-2";
    public const string INGAME_CHARM_ENEMY_CHARGE_PHYSICAL_SKILL_ID = "skill-enemy-charge-charm-1";
    public const string INGAME_CHARM_ENEMY_CHARGE_MAGIC_SKILL_ID = "skill-enemy-charge-charm-2";

    // ---- labyrinth mode
    public const int INGAME_LABYRINTH_SWAP_ACTIVE_CHARACTER_COOLDOWN_TIME = 1000;
    public const float INGAME_LABYRINTH_STRATEGY_COOLDOWN_TIME = 1.5f;
    public const float INGAME_LABYRINTH_AUTO_CHARGE_INTERVAL = 2.2f;
    public const int INGAME_LABYRINTH_CHARGE_CONNECT_UNIQUE_COUNT = 4;
    public const int INGAME_LABYRINTH_DEFAULT_KP = 70;
}
