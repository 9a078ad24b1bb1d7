namespace Velto.Tests;

public class VocabularyTests
{
    static readonly WorkUtility Utility = new();

    [Fact]
    public void TextsBecomeMembersWhateverTheirCapitals()
    {
        Assert.Equal(Attribute.FIRE, Utility.AttributeStringToEnum("fire"));
        Assert.Equal(Attribute.FIRE, Utility.AttributeStringToEnum("FiRE"));
        Assert.Equal(OperandType.And, Utility.OperandTypeStringToEnum("AND"));
        Assert.Equal(OutGameContentsType.Item, Utility.TrophyDestinationToEnum("shop"));
        Assert.Equal(OutGameContentsType.GachaTop, Utility.TrophyDestinationToEnum("GACHA_TOP"));
    }

    [Fact]
    public void UnknownTextsGiveTheirOwnDefault()
    {
        Assert.Equal(Attribute.ALL, Utility.AttributeStringToEnum(" fire"));
        Assert.Equal(Attribute.ALL, Utility.AttributeStringToEnum(null));
        Assert.Equal(WeaponCategory.NONE, Utility.WeaponCategoryStringToEnum("spoon"));
        Assert.Equal(Race.OTHER, Utility.RaceStringToEnum(""));
        Assert.Equal(BattleStatus.WIN, Utility.BattleStatusStringToEnum(null));
        Assert.Equal(SkillEffectType.DAMAGE, Utility.SkillEffectTypeStringToEnum("?"));
        Assert.Equal(Rarity.ALL, Utility.RarityStringToEnum("ssr"));
    }

    [Fact]
    public void DaysAreNamedInCapitals()
    {
        Assert.Equal([DayOfWeek.Saturday, DayOfWeek.Sunday], Utility.DayOfWeekStringToEnum("SUN_OR_SAT"));
        Assert.Equal(7, Utility.DayOfWeekStringToEnum("sun").Count);
        Assert.Same(Utility.DayOfWeekStringToEnum("MON"), Utility.DayOfWeekStringToEnum("MON"));
    }

    [Fact]
    public void AFilterThatLetsAllPassIsNone()
    {
        Assert.Equal(["SSR", "N"], Utility.RarityEnumToStrings([Rarity.SSR, Rarity.N]));
        Assert.Null(Utility.RarityEnumToStrings([Rarity.SSR, Rarity.ALL]));
        Assert.Null(Utility.AttributeEnumToStrings([Attribute.FIRE, Attribute.SELF]));
        Assert.Null(Utility.AttributeEnumToStrings([]));
        Assert.Equal("normal", Utility.BattleJoinTypeEnumToString(BattleJoinType.NORMAL));
        Assert.Equal("recommend_guild", Utility.BattleJoinTypeEnumToString(BattleJoinType.RECOMMEND_GUILD));
        Assert.Equal("open", Utility.AutoMatchingTypeEnumToString(AutoMatchingType.OPEN));
    }

    // Snapshots of battles and stored filters hold these numbers.
    [Fact]
    public void NumbersOfMembersStay()
    {
        Assert.Equal(187, Enum.GetValues<SkillEffectType>().Length);
        Assert.Equal(4018, (int)SkillEffectType.GAIN_SP);
        Assert.Equal(5015, (int)SkillEffectType.COOLDOWN_INCREASE);
        Assert.Equal(3096, (int)SkillEffectType.PROSPERITY_DAMAGE_UP);
        Assert.Equal(6, (int)WeaponCategory.SWORD);
        Assert.Equal(2000, (int)WeaponCategory.EARRING);
        Assert.Equal(127, (int)SkillTriggerType.JAMMING);
        Assert.Equal(32, (int)OutGameContentsType.LabyrinthMap);
        Assert.Equal(88, (int)CommonAnimType.EMBRACE_READY);
        Assert.Equal(25, (int)TutorialProgress.SKILL_FLASH);
    }

    [Fact]
    public void NamesAreNoNumbers()
    {
        Assert.False(EnumUtils.TryParse("4", true, out WeaponCategory none));
        Assert.Equal(WeaponCategory.NONE, none);
        Assert.Equal(Attribute.FIRE, EnumUtils.Parse("fire", true, Attribute.ALL));
        Assert.Equal(Attribute.ALL, EnumUtils.Parse("fire", false, Attribute.ALL));
    }

    [Fact]
    public void PagesCoverTheListOnce()
    {
        List<int> list = [.. Enumerable.Range(1, 25)];
        Assert.Equal(3, Utility.GetMaxPage(list, 10));
        Assert.Equal(list, Enumerable.Range(1, 4).SelectMany(page => Utility.PagingList(list, 10, page)));
        Assert.Empty(Utility.PagingList(list, 10, 0));
        Assert.Equal([2, 4, -2, 3], new[] { 2.5, 3.5, -2.5, 2.6 }.Select(Utility.ConvertDoubleToInt));
    }

    [Fact]
    public void AChoiceFollowsItsWeights()
    {
        Dictionary<RandomChoiceKey, int> Choice(int probability, int value) =>
            new() { [RandomChoiceKey.PROBABILITY] = probability, [RandomChoiceKey.VALUE] = value };

        for (var i = 0; i < 20; i++)
            Assert.Equal(7, Utility.GetRouletteChoice([Choice(0, 5), Choice(3, 7), Choice(0, 9)])![RandomChoiceKey.VALUE]);
        Assert.Null(Utility.GetRouletteChoice(new List<Dictionary<RandomChoiceKey, int>>()));
    }
}
