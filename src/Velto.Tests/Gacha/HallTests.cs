using System.Globalization;
using static Velto.GachaDefine;

namespace Velto.Tests;

/// <summary>What the tablets promise before the player sees his prizes.</summary>
public class HallTests : EngineTest
{
    static List<GachaFacilityModel.GachaData> Draw(params Rarity[] rarities) =>
        [.. rarities.Select(static rarity => new GachaFacilityModel.GachaData { Reward = new() { Rarity = rarity } })];

    static GachaSekibanModel Model(GachaLabelType label, params Rarity[] rarities) =>
        new(Draw(rarities), GachaRarityChangePatternParamter.Default.parameter, label);

    [Fact]
    public void TabletsClimbToTheTruth()
    {
        var climbed = 0;
        for (var draw = 0; draw < 300; draw++)
            foreach (var tablet in Model(GachaLabelType.NONE, Rarity.N, Rarity.R, Rarity.SR, Rarity.SSR).SekibanRarityChangeDataList)
            {
                var steps = tablet.changeRarityPatternList;
                Assert.Equal(steps.Order(), steps);
                Assert.Equal(tablet.targetRarity, steps.Count > 0 ? steps[MAX_RARITY_CHANGE_NUM] : tablet.initialRarity);
                Assert.Equal(tablet.isChangeableRarity, tablet.initialRarity < tablet.targetRarity);
                climbed += tablet.isChangeableRarity ? 1 : 0;
            }
        Assert.InRange(climbed, 1, 599);
    }

    [Theory]
    [InlineData(GachaLabelType.FIXED_SR, Rarity.SR)]
    [InlineData(GachaLabelType.FIXED_SSR, Rarity.SSR)]
    public void OnlyTheFirstPromisedOneShowsItselfAtOnce(GachaLabelType label, Rarity promised)
    {
        var hasHidden = false;
        for (var draw = 0; draw < 60; draw++)
        {
            var tablets = Model(label, Rarity.R, promised, promised).SekibanRarityChangeDataList;
            Assert.False(tablets[1].isChangeableRarity);
            hasHidden |= tablets[2].isChangeableRarity;
        }
        Assert.True(hasHidden);
    }

    /// <summary>Two rewards in a row play the same state; reported again, it would unveil the second one twice.</summary>
    [Fact]
    public void AStateThatPlaysAgainIsReportedOnce()
    {
        var clock = Template.For<GachaAnimationController>().Create();
        foreach (var state in (GachaAnimationState[])[GachaAnimationState.GACHA_BACKGROUND, GachaAnimationState.GACHA_REWARD_SHORT])
            clock.Name(state, static () => Tween.Value(0, 1, 1, static _ => { }));
        var reported = new List<GachaAnimationState>();
        clock.Setup(reported.Add, null);
        for (var reward = 0; reward < 2; reward++)
        {
            clock.PlayAnimationByState(GachaAnimationState.GACHA_REWARD_SHORT);
            Engine.Turn();
            Engine.Turn();
        }
        Assert.Equal([GachaAnimationState.GACHA_REWARD_SHORT], reported);
    }

    [Fact]
    public void StatesAreCalledAlikeInEveryLanguage()
    {
        var before = CultureInfo.CurrentCulture;
        try
        {
            CultureInfo.CurrentCulture = new("tr-TR");
            Assert.Equal("GachaIntroMulti", GachaUtil.GetGachaAnimationStateString(GachaAnimationState.GACHA_INTRO_MULTI));
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
        }
    }
}
