namespace Velto.Tests;

public class SkillTests
{
    static SkillData Skill(string text, params int[] durations) =>
        new()
        {
            SkillId = "skill",
            DescriptionFormat = text,
            CooldownTime = 30,
            SkillEffects =
            [
                .. durations.Select(duration => new SkillEffectData { TriggerTrueValue = new SKillEffectValue { Duration = duration } }),
            ],
        };

    [Theory]
    [InlineData("Every %cd% s, for %d% s", "Every 30 s, for 8 s")]
    [InlineData("%d-1%, %d-5%, %d-1%", "12, 8, 12")]
    [InlineData("%x% 100%% sure", "0 100%% sure")]
    [InlineData("Plain", "Plain")]
    public void ADescriptionTellsItsNumbers(string text, string expected) => Assert.Equal(expected, Skill(text, 8, 12).Description);

    [Fact]
    public void SkillsAreTheSameByTheirId()
    {
        Assert.Equal(Skill("a"), (object)new UserWeaponSkillData { SkillId = "skill", Level = 4 });
        Assert.Equal(
            "Lob+3",
            new UserWeaponSkillData
            {
                Name = "Lob",
                Level = 4,
                SkillType = SkillType.CHAIN,
            }.NameWithLevel
        );
        Assert.Equal(
            "Lob Lv.1",
            new UserWeaponSkillData
            {
                Name = "Lob",
                Level = 1,
                SkillType = SkillType.PASSIVE,
            }.NameWithLevel
        );
        Assert.Null(new SkillData(Skill("a")).SkillEffects);
    }

    // An R weapon has 2 points a level, and the root costs 3.
    [Fact]
    public void TheSkillTreeOpensFromItsRoot()
    {
        Assert.False(SkillTreeNodeUtils.IsEnableSkillTree(Rarity.R, 2, []));
        Assert.True(SkillTreeNodeUtils.IsEnableSkillTree(Rarity.R, 3, []));
        Assert.Equal(762, SkillTreeNodeUtils.GetOwnSkillTreePoint(Rarity.SSR, 255, []));
        Assert.False(
            SkillTreeNodeUtils.IsEnableSkillTree(Rarity.R, 200, [1, 2, 3, 4, 100, 101, 102, 103, 200, 201, 202, 203, 300, 301, 302, 303])
        );

        List<ISkillTree> nodes = [.. new[] { 1, 2, 3, 4, 100, 101, 102, 103, 110, 111 }.Select(id => new SkillTree { TreeNodeId = id })];
        Assert.Equal([111, 110, 103, 102, 101, 100], SkillTreeNodeUtils.GetNodeIdsUntilTarget(nodes[^1], nodes, [1, 2, 3, 4]));
        Assert.Equal(
            [12, 14, 2, 2],
            new[] { 0.125, 0.135, 0.025, 0.015 }.Select(rate =>
                SkillTreeNodeUtils.GetParameterPoint(new ParameterData { Critical = rate }, SkillTreeDefine.ParameterType.CRITICAL)
            )
        );
    }
}
