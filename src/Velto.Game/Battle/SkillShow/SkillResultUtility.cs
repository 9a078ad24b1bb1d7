namespace Velto;

/// <summary>Which results of skills this player's screen shows, where, and as what. In a shared battle he sees only what concerns him.</summary>
public static class SkillResultUtility
{
    static InGameWorldFacade World => InGameView.World;

    // Of a fighter's height.
    const float NUMBER_HEIGHT = 0.5f,
        BOSS_TEXT_HEIGHT = 1.1f;

    /// <summary>Names one running use of a skill. The index is the gear of a chain skill or the place of a charge skill; skills that follow by themselves have none.</summary>
    public static string GetSkillUniqueId(string skillId, int index, SkillType type) =>
        type == SkillType.PASSIVE ? $"{type}_{skillId}" : $"{type}_{index}_{skillId}";

    // ---- who

    public static SkillUserData ResolveSkillUserTarget(InGameCharacter? target, InGameCharacter? executor) =>
        new() { target = SideOf(target), executor = SideOf(executor) };

    static SkillUserType SideOf(InGameCharacter? character) =>
        character.Live?.BelongUser switch
        {
            null => SkillUserType.NONE,
            { IsMyUser: true } => SkillUserType.MY_USER,
            { IsPlayerUser: true } => SkillUserType.HELPER,
            _ => SkillUserType.ENEMY,
        };

    /// <summary>His own fight, and that of those who face the same enemy.</summary>
    public static bool IsFieldShowableWithUserType(InGameCharacter? executeChara, InGameCharacter? targetChara)
    {
        if (!InGameView.HasInstance || executeChara.Live?.BelongUser is not { } executor || targetChara.Live?.BelongUser is not { } target)
            return false;
        if (executor.IsMyUser || target.IsMyUser)
            return true;
        var myTargetId = InGameView.Data.MyTargetUserId;
        if (executor.IsPlayerUser)
            return executor.TargetUserId == myTargetId;
        return target.IsPlayerUser ? executor.TargetUserId == myTargetId || target.TargetUserId == myTargetId : target.Id == myTargetId;
    }

    /// <summary>Whether the skill that an enemy has announced will hit this player.</summary>
    public static bool IsMyEffectedSkill(ReserveEnemySkillInfo? info)
    {
        foreach (var effect in info?.EnemySkill?.SkillEffects ?? [])
            if (IsMyEffectedSkill(effect, info!.TargetBattleUserId))
                return true;
        return false;
    }

    public static bool IsMyEffectedSkill(ISkillEffectData skillEffectData, string? targetId) =>
        skillEffectData.Target == EffectTarget.OTHER
        && skillEffectData.Range switch
        {
            EffectRange.PARTY or EffectRange.ALL => true,
            EffectRange.ONE or EffectRange.ONE_DECK or EffectRange.ONE_PARTY or EffectRange.DECK => IsMyUserId(targetId),
            _ => false,
        };

    /// <summary>Whether it is an enemy's skill that hits this player.</summary>
    public static bool ContainsMyCharacter(string executeBattleCharaId, ISkillResult[]? results) =>
        !World.PlayerParty.Users.Any(user => user.ActiveCharacter.Live?.BattleCharaId == executeBattleCharaId)
        && results?.Any(ContainsMyCharacter) == true;

    public static bool ContainsMyCharacter(ISkillResult result) =>
        result.EffectRange switch
        {
            EffectRange.ONE or EffectRange.ONE_DECK or EffectRange.ONE_PARTY => result.TargetId
                == World.GetMyActiveCharacter().Live?.BattleCharaId,
            EffectRange.DECK => IsMyUserId(result.TargetId),
            EffectRange.PARTY or EffectRange.ALL => true,
            _ => false,
        };

    static bool IsMyUserId(string? id) => World.GetMyUser().Live is { } me && me.Id == id;

    // ---- where; each gives (0, 0) with a refusal

    public static bool CheckDisplayable(Vector3 worldPosition, SceneObject? container, out Vector2 screenPos)
    {
        screenPos = default;
        return InGameView.HasInstance
            && CoordinateUtils.TryGetWorldToUIPosition(container, World.GetActiveCamera(), worldPosition, out screenPos);
    }

    /// <summary>Of the enemies only his target shows numbers; the others have theirs on their panels.</summary>
    public static bool IsFieldSkillResultNumberShowable(InGameCharacter targetChara, SceneObject? container, out Vector2 screenPos)
    {
        screenPos = default;
        return targetChara.IsOnField
            && (targetChara.IsPlayerCharacter || targetChara.IsMyTargetCharacter)
            && IsSkillResultTitleShowable(targetChara, container, out screenPos);
    }

    public static bool IsLabyrinthFieldSkillResultNumberShowable(
        InGameCharacter targetChara,
        SceneObject? container,
        out Vector2 screenPos
    ) => IsSkillResultTitleShowable(targetChara, container, out screenPos);

    public static bool IsSkillResultTitleShowable(InGameCharacter? targetChara, SceneObject? container, out Vector2 screenPos)
    {
        screenPos = default;
        return targetChara != null && CheckDisplayable(targetChara.GetHeightWorldPosition(NUMBER_HEIGHT), container, out screenPos);
    }

    /// <summary>Only a boss has them over its head.</summary>
    public static bool IsBuffDebuffEffectTextShowable(InGameUser? targetUser, SceneObject? container, out Vector2 screenPos)
    {
        screenPos = default;
        return targetUser.Live?.ActiveCharacter.Live is { } chara
            && chara.CreateInfo.IsEnemyBoss()
            && CheckDisplayable(chara.GetHeightWorldPosition(BOSS_TEXT_HEIGHT), container, out screenPos);
    }

    // ---- as what

    public static DamageState ResolveDamageState(ISkillResult result) =>
        !InGameView.HasInstance || World.GetInGameCharacter(result.TargetId) == null
            ? DamageState.NONE
            : result switch
            {
                { IsMiss: true } => DamageState.MISS,
                { IsBurnDamage: true } => DamageState.BURN,
                { ConversionHp: 0 } => DamageState.NONE,
                { ConversionHp: > 0 } => DamageState.RECOVER,
                { AttributeEffectResult: AttributeEffectResult.LOSE } => DamageState.RESIST_DAMAGE,
                { AttributeEffectResult: AttributeEffectResult.WIN } => DamageState.WEAK,
                _ => DamageState.NORMAL_DAMAGE,
            };

    public static bool IsManyDamageSkill(ISkillData? skillData) => DamagesOf(skillData).Count() > 1;

    public static bool IsPartyManyDamageSkill(ISkillData? skillData) =>
        DamagesOf(skillData).Count(static effect => effect.Range is EffectRange.PARTY or EffectRange.ALL) > 1;

    static IEnumerable<ISkillEffectData> DamagesOf(ISkillData? skillData) =>
        (skillData?.SkillEffects ?? []).Where(static effect =>
            BattleUtility.GetSkillEffectCategory(effect.Effect) == SkillEffectCategory.DAMAGE
        );
}
