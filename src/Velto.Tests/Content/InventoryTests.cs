using Velto.Workshop;

namespace Velto.Tests;

public class InventoryTests
{
    [Fact]
    public void WhatIsMissingOrUnusedIsNamedAndWhatOnlyGoesIntoAPictureIsNotKept()
    {
        var inventory = new Inventory(
            Want.All(new("quests.rows", 7), "guild_top_bg.dat", ABInfoResolver.GetQuestThumbInfo("quest_nowhere"), null)
        );
        Assert.Equal("quests.rows(7): error: nobody makes 'quest_nowhere_thumb'", Assert.Single(inventory.Missing).ToString());
        Assert.Contains(inventory.Unused, static finding => finding.Text.Contains("'hunt_logo'"));
        Assert.DoesNotContain(
            inventory.Unused,
            static finding => finding.Text.Contains("'guild_top_bg'") || finding.Text.Contains("'stage_battle_008_M00'")
        );
        Assert.Contains(inventory.Kept, static item => item.Path == "guild_top_bg");
        Assert.DoesNotContain(inventory.Kept, static item => item.Path == "view/stage_battle_008_M00");
    }

    [Fact]
    public void AStoryThatNamesWhatNobodyMakesIsNotDelivered()
    {
        static Want In(string story, string asset) => new(new($"gamedata/stories/{story}.story", 3), asset);
        var inventory = new Inventory([
            In("quest-main-1-4", "stage_none"),
            In("quest-main-1-7", "stage_none"),
            In("quest-main-2-1", "bgm_title"),
        ]);
        var kept = inventory.Kept.Select(static item => item.Path).ToList();
        Assert.DoesNotContain("quest-main-1-4", kept);
        Assert.DoesNotContain("quest-main-1-7", kept);
        Assert.Contains("quest-main-2-1", kept);
    }
}
