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
}
