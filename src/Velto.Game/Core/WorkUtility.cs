/*
 * Turns texts into enumerations through one lookup table for each enumeration, built when the
 * object is created and only read afterwards. Nearly all tables come from CreateStringToEnumDic,
 * which takes the member names as keys, so renaming a member changes which text is understood. The
 * public converters each pair their table with a fallback and pass both to StringToEnum, so null
 * and unknown texts raise no error. Page names, days and rarities do not follow the member names
 * and have hand-written tables or cases instead.
 */
namespace Velto;

/// <summary>Shared helper of all Works. This file turns the texts of calls and tables into enumerations; WorkUtility.Texts.cs turns them back, WorkUtility.Lists.cs sorts and narrows lists, WorkUtility.Battle.cs builds battle data.</summary>
public partial class WorkUtility
{
    /// <summary>
    /// These tables ignore case and know member names only. A number as text is no key: "1" gives
    /// the fallback, not the member whose value is 1.
    /// </summary>
    readonly Dictionary<string, TriggerTarget> _triggerTargetStringToEnum = CreateStringToEnumDic<TriggerTarget>();
    /// <summary>
    /// Not the table behind AiRule: the trigger of a skill's AI rule is read as NpcAiTrigger,
    /// further down.
    /// </summary>
    readonly Dictionary<string, EnemyAiTrigger> _enemyAiTriggerStringToEnum = CreateStringToEnumDic<EnemyAiTrigger>();
    /// <summary>
    /// Serves two purposes: it reads the type of an effect, and also the battle_status of triggers
    /// and restrictions, which name an effect type.
    /// </summary>
    readonly Dictionary<string, SkillEffectType> _skillEffectTypeStringToEnum = CreateStringToEnumDic<SkillEffectType>();
    readonly Dictionary<string, SkillFromType> _skillFromTypeStringToEnum = CreateStringToEnumDic<SkillFromType>();
    readonly Dictionary<string, SkillTriggerType> _skillTriggerStringToEnum = CreateStringToEnumDic<SkillTriggerType>();
    readonly Dictionary<string, EffectRange> _effectRangeStringToEnum = CreateStringToEnumDic<EffectRange>();
    readonly Dictionary<string, SkillDependence> _skillDependenceStringToEnum = CreateStringToEnumDic<SkillDependence>();
    readonly Dictionary<string, EffectTarget> _effectTargetStringToEnum = CreateStringToEnumDic<EffectTarget>();
    readonly Dictionary<string, Gender> _genderStringToEnum = CreateStringToEnumDic<Gender>();
    readonly Dictionary<string, Race> _raceStringToEnum = CreateStringToEnumDic<Race>();
    readonly Dictionary<string, ExchangeType> _exchangeTypeStringToEnum = CreateStringToEnumDic<ExchangeType>();
    readonly Dictionary<string, ExchangeCategory> _exchangeCategoryStringToEnum = CreateStringToEnumDic<ExchangeCategory>();
    readonly Dictionary<string, QuestCategory> _questCategoryStringToEnum = CreateStringToEnumDic<QuestCategory>();
    readonly Dictionary<string, QuestDifficulty> _questDifficultyStringToEnum = CreateStringToEnumDic<QuestDifficulty>();
    readonly Dictionary<string, QuestType> _questTypeStringToEnum = CreateStringToEnumDic<QuestType>();
    readonly Dictionary<string, EventType> _eventTypeStringToEnum = CreateStringToEnumDic<EventType>();
    readonly Dictionary<string, EventTopAnimationType> _eventTopAnimationTypeStringToEnum = CreateStringToEnumDic<EventTopAnimationType>();
    readonly Dictionary<string, RewardType> _rewardTypeStringToEnum = CreateStringToEnumDic<RewardType>();
    readonly Dictionary<string, PresentTerm> _presentTermStringToEnum = CreateStringToEnumDic<PresentTerm>();
    readonly Dictionary<string, TipsCategory> _tipsCategoryStringToEnum = CreateStringToEnumDic<TipsCategory>();
    readonly Dictionary<string, OperandType> _operandTypeStringToEnum = CreateStringToEnumDic<OperandType>();
    readonly Dictionary<string, EnemyGrade> _enemyGradeStringToEnum = CreateStringToEnumDic<EnemyGrade>();
    readonly Dictionary<string, EnemySize> _enemySizeStringToEnum = CreateStringToEnumDic<EnemySize>();
    /// <summary>
    /// Has nothing to do with the battle_status field of skill triggers, which is read with the
    /// table of SkillEffectType.
    /// </summary>
    readonly Dictionary<string, BattleStatus> _battleStatusStringToEnum = CreateStringToEnumDic<BattleStatus>();
    readonly Dictionary<string, ItemType> _itemTypeStringToEnum = CreateStringToEnumDic<ItemType>();
    readonly Dictionary<string, QuestGroupType> _questGroupTypeToEnum = CreateStringToEnumDic<QuestGroupType>();
    readonly Dictionary<string, QuestGroupChildType> _questGroupChildTypeToEnum = CreateStringToEnumDic<QuestGroupChildType>();
    readonly Dictionary<string, TrophyCategory> _trophyCategoryStringToEnum = CreateStringToEnumDic<TrophyCategory>();
    readonly Dictionary<string, TrophyGroupType> _trophyGroupTypeStringToEnum = CreateStringToEnumDic<TrophyGroupType>();
    readonly Dictionary<string, BattleUserStatus> _battleUserStatusStringToEnum = CreateStringToEnumDic<BattleUserStatus>();
    readonly Dictionary<string, BattleStartResponseType> _battleStartResponseTypeStringToEnum =
        CreateStringToEnumDic<BattleStartResponseType>();
    readonly Dictionary<string, AutoMatchingType> _autoMatchingTypeStringToEnum = CreateStringToEnumDic<AutoMatchingType>();
    readonly Dictionary<string, BattleJoinType> _battleJoinTypeStringToEnum = CreateStringToEnumDic<BattleJoinType>();
    readonly Dictionary<string, StaminaAdjustmentType> _staminaAdjustmentTypeStringToEnum = CreateStringToEnumDic<StaminaAdjustmentType>();
    readonly Dictionary<string, BattleResultScoreRank> _battleResultScoreRankToEnum = CreateStringToEnumDic<BattleResultScoreRank>();
    readonly Dictionary<string, Attribute> _attributeStringToEnum = CreateStringToEnumDic<Attribute>();
    readonly Dictionary<string, WeaponPosition> _weaponPositionStringToEnum = CreateStringToEnumDic<WeaponPosition>();
    readonly Dictionary<string, ConditionType> _conditionTypeStringToEnum = CreateStringToEnumDic<ConditionType>();
    readonly Dictionary<string, ConditionTimeType> _conditionTimeTypeStringToEnum = CreateStringToEnumDic<ConditionTimeType>();
    readonly Dictionary<string, ConditionPointType> _conditionPointTypeStringToEnum = CreateStringToEnumDic<ConditionPointType>();
    readonly Dictionary<string, FriendStatus> _friendStatusStringToEnum = CreateStringToEnumDic<FriendStatus>();
    readonly Dictionary<string, ConditionQuestType> _conditionQuestTypeStringToEnum = CreateStringToEnumDic<ConditionQuestType>();
    readonly Dictionary<string, ConsumptionType> _consumptionTypeStringToEnum = CreateStringToEnumDic<ConsumptionType>();
    readonly Dictionary<string, PointType> _pointTypeStringToEnum = CreateStringToEnumDic<PointType>();
    readonly Dictionary<string, StonePaymentType> _stonePaymentTypeStringToEnum = CreateStringToEnumDic<StonePaymentType>();
    readonly Dictionary<string, PickUpType> _pickUpTypeStringToEnum = CreateStringToEnumDic<PickUpType>();
    readonly Dictionary<string, ItemCategory> _itemCategoryStringToEnum = CreateStringToEnumDic<ItemCategory>();
    /// <summary>
    /// Enum.Parse keeps the declared numbers, so "coat" gives 1001, one after MANT, and "ring"
    /// gives 2003. Code that takes the position from the thousands digit can rely on that.
    /// </summary>
    readonly Dictionary<string, WeaponCategory> _weaponCategoryStringToEnum = CreateStringToEnumDic<WeaponCategory>();
    readonly Dictionary<string, SkillType> _skillTypeStringToEnum = CreateStringToEnumDic<SkillType>();
    readonly Dictionary<string, SkillCategory> _skillCategoryStringToEnum = CreateStringToEnumDic<SkillCategory>();
    readonly Dictionary<string, AdvCategory> _advCategoryStringToEnum = CreateStringToEnumDic<AdvCategory>();
    readonly Dictionary<string, AchievementType> _achievementTypeStringToEnum = CreateStringToEnumDic<AchievementType>();
    readonly Dictionary<string, NpcAiTrigger> _npcAiTriggerStringToEnum = CreateStringToEnumDic<NpcAiTrigger>();
    readonly Dictionary<string, AiRestriction> _aiRestrictionStringToEnum = CreateStringToEnumDic<AiRestriction>();
    readonly Dictionary<string, GachaDrawType> _gachaDrawTypeStringToEnum = CreateStringToEnumDic<GachaDrawType>();
    readonly Dictionary<string, GachaLabelType> _gachaLabelTypeStringToEnum = CreateStringToEnumDic<GachaLabelType>();
    readonly Dictionary<string, GachaDiscountType> _gachaDiscountTypeStringToEnum = CreateStringToEnumDic<GachaDiscountType>();
    readonly Dictionary<string, BlackListStatus> _blackListStatusStringToEnum = CreateStringToEnumDic<BlackListStatus>();
    readonly Dictionary<string, ShopItemType> _shopItemTypeStringToEnum = CreateStringToEnumDic<ShopItemType>();
    readonly Dictionary<string, ShopLabelType> _shopLabelTypeStringToEnum = CreateStringToEnumDic<ShopLabelType>();
    readonly Dictionary<string, PresentTab> _presentTabStringToEnum = CreateStringToEnumDic<PresentTab>();
    readonly Dictionary<string, ItemEffectType> _itemEffectTypeStringToEnum = CreateStringToEnumDic<ItemEffectType>();
    readonly Dictionary<string, BannerType> _bannerTypeStringToEnum = CreateStringToEnumDic<BannerType>();
    readonly Dictionary<string, LinkContentType> _linkTypeStringToEnum = CreateStringToEnumDic<LinkContentType>();
    readonly Dictionary<string, BattleType> _battleTypeStringToEnum = CreateStringToEnumDic<BattleType>();
    readonly Dictionary<string, HuntGrade> _huntGradeStringToEnum = CreateStringToEnumDic<HuntGrade>();
    /// <summary>
    /// The values 0, 10 and 20 play no part in the lookup; "purchased" finds PURCHASED, while "10"
    /// is unknown.
    /// </summary>
    readonly Dictionary<string, WarehouseStatus> _warehouseStatusStringToEnum = CreateStringToEnumDic<WarehouseStatus>();
    readonly Dictionary<string, GuildMemberStatus> _guildMemberStatusStringToEnum = CreateStringToEnumDic<GuildMemberStatus>();
    readonly Dictionary<string, GuildRole> _guildRoleStringToEnum = CreateStringToEnumDic<GuildRole>();
    readonly Dictionary<string, BattleAiType> _battleAiTypeStringToEnum = CreateStringToEnumDic<BattleAiType>();
    readonly Dictionary<string, EventAchievementType> _eventAchievementTypeStringToEnum = CreateStringToEnumDic<EventAchievementType>();
    readonly Dictionary<string, EmblemType> _emblemTypeStringToEnum = CreateStringToEnumDic<EmblemType>();
    readonly Dictionary<string, LabyrinthMapQuestType> _labyrinthQuestTypeStringToEnum = CreateStringToEnumDic<LabyrinthMapQuestType>();
    readonly Dictionary<string, WarpMaterialEffectType> _warpMaterialEffectTypeStringToEnum =
        CreateStringToEnumDic<WarpMaterialEffectType>();

    /// <summary>
    /// Written by hand because the members have no underscores: a key made from GachaTop would be
    /// "gachatop", not "gacha_top". Two keys, "item" and "shop", lead to the same page, so the way
    /// back from the value to a text is not unique. A new page needs an entry here, or its text
    /// gives None.
    /// </summary>
    readonly Dictionary<string, OutGameContentsType> _outGameContentTypeStringToEnum = new(StringComparer.OrdinalIgnoreCase)
    {
        ["quest"] = OutGameContentsType.Quest,
        ["map"] = OutGameContentsType.Map,
        ["deck"] = OutGameContentsType.Deck,
        ["trophy"] = OutGameContentsType.Trophy,
        ["gacha_top"] = OutGameContentsType.GachaTop,
        ["gacha_detail"] = OutGameContentsType.GachaDetail,
        ["gacha_anim"] = OutGameContentsType.GachaAnim,
        ["gacha_result"] = OutGameContentsType.GachaResult,
        ["friend"] = OutGameContentsType.Friend,
        ["item"] = OutGameContentsType.Item,
        ["inventory"] = OutGameContentsType.Inventory,
        ["exchange"] = OutGameContentsType.Exchange,
        ["present"] = OutGameContentsType.Present,
        ["shop"] = OutGameContentsType.Item,
        ["chat"] = OutGameContentsType.Chat,
        ["cultivation_menu"] = OutGameContentsType.CultivationMenu,
        ["enhance"] = OutGameContentsType.Enhance,
        ["weapon_limit_break"] = OutGameContentsType.WeaponLimitBreak,
        ["weapon_enhance"] = OutGameContentsType.WeaponEnhance,
        ["weapon_evolution"] = OutGameContentsType.WeaponEvolution,
        ["weapon_dissolve"] = OutGameContentsType.WeaponDissolve,
        ["character_limit_break"] = OutGameContentsType.CharacterLimitBreak,
        ["skill_tree"] = OutGameContentsType.SkillTree,
        ["option"] = OutGameContentsType.Option,
        ["adv"] = OutGameContentsType.ADV,
    };

    // Handed out as they are: readers never change them.
    readonly List<DayOfWeek> _weekStringToEnumAll =
    [
        DayOfWeek.Sunday,
        DayOfWeek.Monday,
        DayOfWeek.Tuesday,
        DayOfWeek.Wednesday,
        DayOfWeek.Thursday,
        DayOfWeek.Friday,
        DayOfWeek.Saturday,
    ];
    /// <summary>
    /// Has no comparer, so the keys match in capitals only: "sun" is not found and ends as every
    /// day. SUN_OR_SAT is the one key with two days.
    /// </summary>
    readonly Dictionary<string, List<DayOfWeek>> _weekStringToEnum = new()
    {
        ["SUN"] = [DayOfWeek.Sunday],
        ["MON"] = [DayOfWeek.Monday],
        ["TUE"] = [DayOfWeek.Tuesday],
        ["WED"] = [DayOfWeek.Wednesday],
        ["THU"] = [DayOfWeek.Thursday],
        ["FRI"] = [DayOfWeek.Friday],
        ["SAT"] = [DayOfWeek.Saturday],
        ["SUN_OR_SAT"] = [DayOfWeek.Saturday, DayOfWeek.Sunday],
    };

    /// <summary>
    /// Read for the triggers of skills and for those of AI rules alike; NONE stands for a target
    /// that was not given or not known.
    /// </summary>
    public TriggerTarget TriggerTargetStringToEnum(string? text) => StringToEnum(_triggerTargetStringToEnum, text, TriggerTarget.NONE);

    /// <summary>
    /// The fallback is ALWAYS, so a trigger without a readable type carries no condition.
    /// </summary>
    public EnemyAiTrigger EnemyAiTriggerStringToEnum(string? text) =>
        StringToEnum(_enemyAiTriggerStringToEnum, text, EnemyAiTrigger.ALWAYS);

    /// <summary>
    /// Null gives DAMAGE as well, not NONE. Where a missing text has to mean no status, go through
    /// StatusOrNone instead.
    /// </summary>
    public SkillEffectType SkillEffectTypeStringToEnum(string? text) =>
        StringToEnum(_skillEffectTypeStringToEnum, text, SkillEffectType.DAMAGE);

    /// <summary>
    /// Underscores belong to the key: "skill_flash" gives SKILL_FLASH, whereas "skillflash" falls
    /// back to ACTIVE_SKILL.
    /// </summary>
    public SkillFromType SkillFromTypeStringToEnum(string? text) =>
        StringToEnum(_skillFromTypeStringToEnum, text, SkillFromType.ACTIVE_SKILL);

    /// <summary>
    /// Triggers uses this for each entry, so an entry of unknown type stays in the list as ALWAYS
    /// and is not dropped.
    /// </summary>
    public SkillTriggerType SkillTriggerStringToEnum(string? text) =>
        StringToEnum(_skillTriggerStringToEnum, text, SkillTriggerType.ALWAYS);

    /// <summary>
    /// The narrowest reading is the fallback: an effect without a known range is taken as ONE.
    /// </summary>
    public EffectRange EffectRangeStringToEnum(string? text) => StringToEnum(_effectRangeStringToEnum, text, EffectRange.ONE);

    /// <summary>
    /// The builders call this for each effect, so one that names no dependence is marked
    /// PHYSICAL_ATTACK.
    /// </summary>
    public SkillDependence SkillDependenceStringToEnum(string? text) =>
        StringToEnum(_skillDependenceStringToEnum, text, SkillDependence.PHYSICAL_ATTACK);

    /// <summary>
    /// An effect or restriction without a known target gets NONE; the converter does not guess one
    /// from the effect's type.
    /// </summary>
    public EffectTarget EffectTargetStringToEnum(string? text) => StringToEnum(_effectTargetStringToEnum, text, EffectTarget.NONE);

    public Gender GenderStringToEnum(string? text) => StringToEnum(_genderStringToEnum, text, Gender.NONE);

    public Race RaceStringToEnum(string? text) => StringToEnum(_raceStringToEnum, text, Race.OTHER);

    public ExchangeType ExchangeTypeStringToEnum(string? text) => StringToEnum(_exchangeTypeStringToEnum, text, ExchangeType.SINGLE);

    public ExchangeCategory ExchangeCategoryStringToEnum(string? text) =>
        StringToEnum(_exchangeCategoryStringToEnum, text, ExchangeCategory.NORMAL);

    public QuestCategory QuestCategoryStringToEnum(string? text) => StringToEnum(_questCategoryStringToEnum, text, QuestCategory.MAIN);

    public QuestDifficulty QuestDifficultyStringToEnum(string? text) =>
        StringToEnum(_questDifficultyStringToEnum, text, QuestDifficulty.NONE);

    public QuestType QuestTypeStringToEnum(string? text) => StringToEnum(_questTypeStringToEnum, text, QuestType.BATTLE);

    public EventType EventTypeStringToEnum(string? text) => StringToEnum(_eventTypeStringToEnum, text, EventType.OTHER);

    public EventTopAnimationType EventTopAnimationTypeStringToEnum(string? text) =>
        StringToEnum(_eventTopAnimationTypeStringToEnum, text, EventTopAnimationType.AFTERIMAGE_LEFT);

    public RewardType RewardTypeStringToEnum(string? text) => StringToEnum(_rewardTypeStringToEnum, text, RewardType.NONE);

    /// <summary>
    /// Not the mirror of PresentTermEnumToString: the text "all", if it names no member, is read as
    /// NONE, and NONE is written back as "none".
    /// </summary>
    public PresentTerm PresentTermStringToEnum(string? text) => StringToEnum(_presentTermStringToEnum, text, PresentTerm.NONE);

    /// <summary>
    /// Falls back to OTHER although the enumeration has a NONE; only the text "none" gives that
    /// one.
    /// </summary>
    public TipsCategory TipsCategoryStringToEnum(string? text) => StringToEnum(_tipsCategoryStringToEnum, text, TipsCategory.OTHER);

    public OperandType OperandTypeStringToEnum(string? text) => StringToEnum(_operandTypeStringToEnum, text, OperandType.OR);

    public EnemyGrade EnemyGradeStringToEnum(string? text) => StringToEnum(_enemyGradeStringToEnum, text, EnemyGrade.NORMAL);

    public EnemySize EnemySizeStringToEnum(string? text) => StringToEnum(_enemySizeStringToEnum, text, EnemySize.MIDDLE);

    /// <summary>
    /// Missing text counts as WIN, so any other outcome has to be named by its member.
    /// </summary>
    public BattleStatus BattleStatusStringToEnum(string? text) => StringToEnum(_battleStatusStringToEnum, text, BattleStatus.WIN);

    public ItemType ItemTypeStringToEnum(string? text) => StringToEnum(_itemTypeStringToEnum, text, ItemType.OTHER);

    public QuestGroupType QuestGroupTypeToEnum(string? text) => StringToEnum(_questGroupTypeToEnum, text, QuestGroupType.CHAPTER);

    public QuestGroupChildType QuestGroupChildTypeToEnum(string? text) =>
        StringToEnum(_questGroupChildTypeToEnum, text, QuestGroupChildType.QUEST);

    /// <summary>
    /// NORMAL is not the zero value here, as DAILY comes first. The fallback therefore differs from
    /// an unset TrophyCategory field, which reads as DAILY.
    /// </summary>
    public TrophyCategory TrophyCategoryStringToEnum(string? text) =>
        StringToEnum(_trophyCategoryStringToEnum, text, TrophyCategory.NORMAL);

    /// <summary>
    /// Has more members than TrophyCategory and another order, so the two must not be cast into
    /// each other: 0 is NORMAL here and DAILY there.
    /// </summary>
    public TrophyGroupType TrophyGroupTypeStringToEnum(string? text) =>
        StringToEnum(_trophyGroupTypeStringToEnum, text, TrophyGroupType.NORMAL);

    public BattleUserStatus BattleUserStatusStringToEnum(string? text) =>
        StringToEnum(_battleUserStatusStringToEnum, text, BattleUserStatus.NONE);

    /// <summary>
    /// Null and unknown texts give SUCCESS; a caller sees another result only if the text names its
    /// member.
    /// </summary>
    public BattleStartResponseType BattleStartResponseTypeStringToEnum(string? text) =>
        StringToEnum(_battleStartResponseTypeStringToEnum, text, BattleStartResponseType.SUCCESS);

    /// <summary>
    /// OPEN agrees with the fallback of AutoMatchingTypeEnumToString, so an unknown text is sent
    /// back as "open". Change both together.
    /// </summary>
    public AutoMatchingType AutoMatchingTypeStringToEnum(string? text) =>
        StringToEnum(_autoMatchingTypeStringToEnum, text, AutoMatchingType.OPEN);

    /// <summary>
    /// NORMAL here matches the "normal" that BattleJoinTypeEnumToString writes for values outside
    /// its range.
    /// </summary>
    public BattleJoinType BattleJoinTypeStringToEnum(string? text) =>
        StringToEnum(_battleJoinTypeStringToEnum, text, BattleJoinType.NORMAL);

    public StaminaAdjustmentType StaminaAdjustmentTypeStringToEnum(string? text) =>
        StringToEnum(_staminaAdjustmentTypeStringToEnum, text, StaminaAdjustmentType.QUEST);

    /// <summary>
    /// An unknown rank becomes C and is then no different from a C that was really given.
    /// </summary>
    public BattleResultScoreRank BattleResultScoreRankToEnum(string? text) =>
        StringToEnum(_battleResultScoreRankToEnum, text, BattleResultScoreRank.C);

    /// <summary>
    /// ALL is also the value that makes NarrowingAttribute let everything pass, so a filter built
    /// from an unknown text filters nothing.
    /// </summary>
    public Attribute AttributeStringToEnum(string? text) => StringToEnum(_attributeStringToEnum, text, Attribute.ALL);

    /// <summary>
    /// Unlike an attribute, an unknown position does not become ALL but ATTACK. ALL, the zero
    /// value, comes only from the text "all".
    /// </summary>
    public WeaponPosition WeaponPositionStringToEnum(string? text) =>
        StringToEnum(_weaponPositionStringToEnum, text, WeaponPosition.ATTACK);

    public ConditionType ConditionTypeStringToEnum(string? text) => StringToEnum(_conditionTypeStringToEnum, text, ConditionType.TIME);

    public ConditionTimeType ConditionTimeTypeStringToEnum(string? text) =>
        StringToEnum(_conditionTimeTypeStringToEnum, text, ConditionTimeType.NOW);

    public ConditionPointType ConditionPointTypeStringToEnum(string? text) =>
        StringToEnum(_conditionPointTypeStringToEnum, text, ConditionPointType.STAMINA);

    public FriendStatus FriendStatusStringToEnum(string? text) => StringToEnum(_friendStatusStringToEnum, text, FriendStatus.NONE);

    public ConditionQuestType ConditionQuestTypeStringToEnum(string? text) =>
        StringToEnum(_conditionQuestTypeStringToEnum, text, ConditionQuestType.NORMAL);

    public ConsumptionType ConsumptionTypeStringToEnum(string? text) =>
        StringToEnum(_consumptionTypeStringToEnum, text, ConsumptionType.NONE);

    public PointType PointTypeStringToEnum(string? text) => StringToEnum(_pointTypeStringToEnum, text, PointType.NONE);

    public StonePaymentType StonePaymentTypeStringToEnum(string? text) =>
        StringToEnum(_stonePaymentTypeStringToEnum, text, StonePaymentType.NONE);

    public PickUpType PickUpTypeStringToEnum(string? text) => StringToEnum(_pickUpTypeStringToEnum, text, PickUpType.SINGLE);

    public ItemCategory ItemCategoryStringToEnum(string? text) => StringToEnum(_itemCategoryStringToEnum, text, ItemCategory.OTHER);

    /// <summary>
    /// The fallback has to be named: the zero value of the enumeration is WAND, a real kind, while
    /// NONE is -1. An unset field and an unknown text thus give different results.
    /// </summary>
    public WeaponCategory WeaponCategoryStringToEnum(string? text) => StringToEnum(_weaponCategoryStringToEnum, text, WeaponCategory.NONE);

    /// <summary>
    /// GetSkillEnemyDataFromMaster is the builder that depends on this; the others set the type
    /// themselves.
    /// </summary>
    public SkillType SkillTypeStringToEnum(string? text) => StringToEnum(_skillTypeStringToEnum, text, SkillType.NONE);

    /// <summary>
    /// NONE has an effect on lists: NarrowingSkillCategory never lets a character with that
    /// specialty pass.
    /// </summary>
    public SkillCategory SkillCategoryStringToEnum(string? text) => StringToEnum(_skillCategoryStringToEnum, text, SkillCategory.NONE);

    public AdvCategory AdvCategoryStringToEnum(string? text) => StringToEnum(_advCategoryStringToEnum, text, AdvCategory.OTHER);

    public AchievementType AchievementTypeStringToEnum(string? text) =>
        StringToEnum(_achievementTypeStringToEnum, text, AchievementType.QUEST);

    /// <summary>
    /// Read by AiRule, where an unknown trigger type becomes ALWAYS while an unknown restriction
    /// type becomes NONE.
    /// </summary>
    public NpcAiTrigger NpcAiTriggerStringToEnum(string? text) => StringToEnum(_npcAiTriggerStringToEnum, text, NpcAiTrigger.ALWAYS);

    public AiRestriction AiRestrictionStringToEnum(string? text) => StringToEnum(_aiRestrictionStringToEnum, text, AiRestriction.NONE);

    public GachaDrawType GachaDrawTypeStringToEnum(string? text) =>
        StringToEnum(_gachaDrawTypeStringToEnum, text, GachaDrawType.CONTINUOUS);

    public GachaLabelType GachaLabelTypeStringToEnum(string? text) => StringToEnum(_gachaLabelTypeStringToEnum, text, GachaLabelType.NONE);

    public GachaDiscountType GachaDiscountTypeStringToEnum(string? text) =>
        StringToEnum(_gachaDiscountTypeStringToEnum, text, GachaDiscountType.NONE);

    public BlackListStatus BlackListStatusStringToEnum(string? text) =>
        StringToEnum(_blackListStatusStringToEnum, text, BlackListStatus.NONE);

    public ShopItemType ShopItemTypeStringToEnum(string? text) => StringToEnum(_shopItemTypeStringToEnum, text, ShopItemType.STONE);

    public ShopLabelType ShopLabelTypeStringToEnum(string? text) => StringToEnum(_shopLabelTypeStringToEnum, text, ShopLabelType.NONE);

    /// <summary>
    /// TERM is the fallback, while PresentTabEnumToString writes "all" for tabs it does not list;
    /// the two directions do not mirror each other there.
    /// </summary>
    public PresentTab PresentTabStringToEnum(string? text) => StringToEnum(_presentTabStringToEnum, text, PresentTab.TERM);

    public ItemEffectType ItemEffectTypeStringToEnum(string? text) => StringToEnum(_itemEffectTypeStringToEnum, text, ItemEffectType.NONE);

    public BannerType BannerTypeStringToEnum(string? text) => StringToEnum(_bannerTypeStringToEnum, text, BannerType.NONE);

    public LinkContentType LinkTypeStringToEnum(string? text) => StringToEnum(_linkTypeStringToEnum, text, LinkContentType.NONE);

    /// <summary>
    /// The key is spelled as the member is, "nomal". A text that matches no member reaches the same
    /// value through the fallback.
    /// </summary>
    public BattleType BattleTypeStringToEnum(string? text) => StringToEnum(_battleTypeStringToEnum, text, BattleType.NOMAL);

    /// <summary>
    /// E is also what GetHuntGrade gives below the first threshold, so an unreadable grade and an
    /// unreached one look the same.
    /// </summary>
    public HuntGrade HuntGradeStringToEnum(string? text) => StringToEnum(_huntGradeStringToEnum, text, HuntGrade.E);

    /// <summary>
    /// Without a known status the warehouse counts as UNAVAILABLE, so PURCHASED and FREE have to be
    /// named in the text.
    /// </summary>
    public WarehouseStatus WarehouseStatusStringToEnum(string? text) =>
        StringToEnum(_warehouseStatusStringToEnum, text, WarehouseStatus.UNAVAILABLE);

    public GuildMemberStatus GuildMemberStatusStringToEnum(string? text) =>
        StringToEnum(_guildMemberStatusStringToEnum, text, GuildMemberStatus.NONE);

    public GuildRole GuildRoleStringToEnum(string? text) => StringToEnum(_guildRoleStringToEnum, text, GuildRole.NONE);

    /// <summary>
    /// Together with BattleAiTypeEnumToString this goes round: an unknown text becomes NONE, which
    /// is written as "none".
    /// </summary>
    public BattleAiType BattleAiTypeStringToEnum(string? text) => StringToEnum(_battleAiTypeStringToEnum, text, BattleAiType.NONE);

    public EventAchievementType EventAchievementTypeStringToEnum(string? text) =>
        StringToEnum(_eventAchievementTypeStringToEnum, text, EventAchievementType.NONE);

    public EmblemType EmblemTypeStringToEnum(string? text) => StringToEnum(_emblemTypeStringToEnum, text, EmblemType.DEFAULT);

    public LabyrinthMapQuestType LabyrinthQuestTypeStringToEnum(string? text) =>
        StringToEnum(_labyrinthQuestTypeStringToEnum, text, LabyrinthMapQuestType.MAIN);

    /// <summary>
    /// The keys carry the full member name: "fire_attribute_up" is found, a bare "fire" gives NONE.
    /// </summary>
    public WarpMaterialEffectType WarpMaterialEffectTypeStringToEnum(string? text) =>
        StringToEnum(_warpMaterialEffectTypeStringToEnum, text, WarpMaterialEffectType.NONE);

    /// <summary>
    /// A view of the table's own keys, not a copy, so the texts listed here are the ones that
    /// TrophyDestinationToEnum understands, in their written case.
    /// </summary>
    public ICollection<string> TrophyDestinations => _outGameContentTypeStringToEnum.Keys;

    /// <summary>
    /// Ignores case, as the table was made with such a comparer: "Gacha_Top" gives GachaTop. None
    /// means that there is no page to go to.
    /// </summary>
    public OutGameContentsType TrophyDestinationToEnum(string? text) =>
        StringToEnum(_outGameContentTypeStringToEnum, text, OutGameContentsType.None);

    /// <summary>Capitals only; everything else means every day.</summary>
    public List<DayOfWeek> DayOfWeekStringToEnum(string? text) =>
        text is not null && _weekStringToEnum.TryGetValue(text, out var days) ? days : _weekStringToEnumAll;

    /// <summary>Capitals only.</summary>
    public Rarity RarityStringToEnum(string? text) =>
        text switch
        {
            "N" => Rarity.N,
            "R" => Rarity.R,
            "SR" => Rarity.SR,
            "SSR" => Rarity.SSR,
            _ => Rarity.ALL,
        };

    /// <summary>
    /// The common end of the converters. The result does not tell whether the text was found or the
    /// fallback stepped in; a caller that must know has to look into the dictionary itself.
    /// </summary>
    public static T StringToEnum<T>(Dictionary<string, T> strongToEnumDic, string? name, T defaultEnum)
    {
        // Checked before the name, so a missing dictionary fails even when the name is null and
        // the fallback would do.
        ArgumentNullException.ThrowIfNull(strongToEnumDic);
        // TryGetValue throws on a null key, so null has to be sorted out first. Whether case
        // matters depends on the comparer of the dictionary passed in.
        return name is not null && strongToEnumDic.TryGetValue(name, out var value) ? value : defaultEnum;
    }

    /// <summary>
    /// Static, because field initializers cannot call instance methods. SKILL_FLASH becomes the key
    /// "skill_flash", and the comparer finds it in any case. Two members whose names differ only in
    /// case would make ToDictionary throw while the object is being created; two names for one
    /// value are fine, as each gets its own key.
    /// </summary>
    static Dictionary<string, T> CreateStringToEnumDic<T>()
        where T : struct, Enum =>
        Enum.GetNames<T>().ToDictionary(name => name.ToLowerInvariant(), name => Enum.Parse<T>(name), StringComparer.OrdinalIgnoreCase);
}
