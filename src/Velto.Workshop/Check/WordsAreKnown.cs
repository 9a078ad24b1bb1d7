using Velto.Server;

namespace Velto.Workshop;

/// <summary>Enumerations travel as words, and the client takes a word that it doesn't know for the first of them: in silence.</summary>
sealed class WordsAreKnown : ICheck
{
    static readonly string[] Rarities = ["N", "R", "SR", "SSR"];

    // By record and member where a name has several meanings, else by member alone. Skills share a record for two kinds of triggers: those "ai" has are asked of the computer.
    // csharpier-ignore
    static readonly Dictionary<string, Type> Words = new()
    {
        ["attribute"] = typeof(Velto.Attribute), ["advantageous_attribute"] = typeof(Velto.Attribute), ["race"] = typeof(Race), ["gender"] = typeof(Gender), ["size"] = typeof(EnemySize),
        ["Enemy.grade"] = typeof(EnemyGrade), ["HuntMatchingRateRewardThresholds.grade"] = typeof(HuntGrade), ["Weapon.position"] = typeof(WeaponPosition), ["Weapon.category"] = typeof(WeaponCategory),
        ["CharacterSpecialtyWeapon.attack"] = typeof(WeaponCategory), ["CharacterSpecialtyWeapon.defense"] = typeof(WeaponCategory), ["specialty_skill"] = typeof(SkillCategory),
        ["SkillChain.category"] = typeof(SkillCategory), ["SkillCharge.category"] = typeof(SkillCategory), ["SkillSpecial.category"] = typeof(SkillCategory), ["SkillEnemy.category"] = typeof(SkillCategory),
        ["SkillEnemy.type"] = typeof(SkillType), ["skillup_category"] = typeof(SkillCategory), ["skillup_type"] = typeof(SkillType), ["base_skill_category"] = typeof(SkillCategory),
        ["skill_category_patterns"] = typeof(SkillCategory), ["ItemEffect.effect_type"] = typeof(ItemEffectType), ["WarpMaterialRow.effect_type"] = typeof(WarpMaterialEffectType), ["effect_type"] = typeof(SkillEffectType),
        ["effect_target"] = typeof(EffectTarget), ["range"] = typeof(EffectRange), ["dependence"] = typeof(SkillDependence), ["EnemyAiTrigger.trigger_type"] = typeof(EnemyAiTrigger),
        ["EnemyAiTriggers.trigger_type"] = typeof(EnemyAiTrigger), ["EnemyStatusChangeTriggers.trigger_type"] = typeof(EnemyAiTrigger), ["trigger_type"] = typeof(SkillTriggerType), ["trigger_target"] = typeof(TriggerTarget),
        ["SkillChainAi/trigger_type"] = typeof(NpcAiTrigger), ["SkillChargeAi/trigger_type"] = typeof(NpcAiTrigger), ["SkillEnemyAi/trigger_type"] = typeof(NpcAiTrigger), ["restriction_type"] = typeof(AiRestriction),
        ["SkillChainRestriction.target"] = typeof(EffectTarget), ["SkillChargeRestriction.target"] = typeof(EffectTarget), ["SkillEnemyRestriction.target"] = typeof(EffectTarget),
        ["battle_status"] = typeof(SkillEffectType), ["Item.category"] = typeof(ItemCategory), ["Item.type"] = typeof(ItemType), ["reward_type"] = typeof(RewardType), ["consumption_type"] = typeof(ConsumptionType),
        ["payment_type"] = typeof(StonePaymentType), ["point_type"] = typeof(PointType), ["condition_type"] = typeof(ConditionType), ["operand"] = typeof(OperandType), ["Quest.type"] = typeof(QuestType),
        ["Quest.category"] = typeof(QuestCategory), ["quest_category"] = typeof(QuestCategory), ["difficulty"] = typeof(QuestDifficulty), ["battle_type"] = typeof(BattleType), ["QuestGroup.type"] = typeof(QuestGroupType),
        ["QuestGroupQuests.category"] = typeof(QuestGroupChildType), ["event_type"] = typeof(EventType), ["animation_type"] = typeof(EventTopAnimationType), ["draw_type"] = typeof(GachaDrawType), ["labels"] = typeof(GachaLabelType),
        ["GachaDiscount.type"] = typeof(GachaDiscountType), ["label_type"] = typeof(ShopLabelType), ["shop_item_type"] = typeof(ShopItemType), ["Exchange.type"] = typeof(ExchangeType), ["Exchange.category"] = typeof(ExchangeCategory),
        ["Mission.category"] = typeof(TrophyCategory), ["MissionGroup.type"] = typeof(TrophyGroupType), ["LabyrinthQuestSetting.category"] = typeof(LabyrinthMapQuestType), ["categories"] = typeof(TipsCategory),
        ["tutorial_id"] = typeof(TutorialProgress), ["emblem_type"] = typeof(EmblemType), ["stamina_adjustment_type"] = typeof(StaminaAdjustmentType), ["achievement_type"] = typeof(EventAchievementType), ["BannerRow.type"] = typeof(BannerType),
    };

    public IEnumerable<Finding> Run(GameData data)
    {
        foreach (var member in GameRows.Texts(data))
        {
            var record = NameOf(member.Record);
            if (member.Name is "rarity" or "fixed_rarities" && !Rarities.Contains(member.Text))
                yield return new(member.Place, $"{member.Name} is exactly N, R, SR or SSR, not '{member.Text}'");
            if (
                !Words.TryGetValue($"{NameOf(member.Owner)}/{member.Name}", out var type)
                && !Words.TryGetValue($"{record}.{member.Name}", out type)
                && !Words.TryGetValue(member.Name, out type)
            )
                continue;
            if (!Enum.GetNames(type).Contains(member.Text, StringComparer.OrdinalIgnoreCase))
                yield return new(
                    member.Place,
                    $"{member.Name} '{member.Text}' is no {type.Name}: {string.Join(", ", Enum.GetNames(type).Select(name => name.ToLowerInvariant()).Take(30))}"
                );
        }
        foreach (var reward in GameRows.Texts(data).Where(member => member.Name == "type" && member.Record.GetField("reward_type") != null))
            if (!Enum.GetNames<PointType>().Contains(reward.Text, StringComparer.OrdinalIgnoreCase))
                yield return new(reward.Place, $"'{reward.Text}' is no kind of point");
    }

    static string? NameOf(Type? record) => record?.Name.Replace("MasterResponseData", "");
}
