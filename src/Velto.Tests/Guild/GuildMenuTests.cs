/*
 * Checks three pieces of the guild menu: the popup that makes a guild, the popup that changes a
 * member's role, and the row of the guild search. Each test opens its own ScreenStage, taps or
 * updates what is shown, and then reads the screen or the view model. CanTap serves the two
 * popups, where a button must be there but switched off.
 */
using Velto.Workshop;

namespace Velto.Tests;

public class GuildMenuTests : EngineTest
{
    /// <summary>Nine emblems are three pages, and two page objects take turns in showing them.</summary>
    [Fact]
    public void EveryEmblemCanBeChosen()
    {
        var stage = ScreenStage.Open<GuildCreatePopupViewModel>(GuildCreatePopupSamples.New);
        stage.Run(0.5f);
        Assert.False(CanTap(stage, "OK")); // a guild needs a name
        // Left, right and right again bring up three pages, known by the emblems 9, 1 and 8.
        stage.Tap("_leftArrow");
        stage.See("Emblem 9");
        stage.Player.SeeNo("Emblem 5");
        stage.Run(0.5f);
        stage.Tap(nameof(GuildEmblemImage));
        stage.Tap("_rightArrow");
        stage.See("Emblem 1");
        stage.Player.SeeNo("_selectIcon"); // of the one chosen before
        stage.Tap("_rightArrow");
        stage.See("Emblem 8");
        stage.Player.Type("Chairs", "_nameInputField");
        stage.Tap("OK");
        stage.Shown.Run(((PopupView)stage.Shown).Hide()); // as the popups' manager does
        // Emblem 9 was tapped two pages ago, and leafing on must not change that. The test never
        // touches the tax rate, so 5 is what the popup began with.
        Assert.Equal(
            ("Chairs", "9", 5),
            (stage.ViewModel.EditData!.name, stage.ViewModel.EditData.emblemId, stage.ViewModel.EditData.taxRate)
        );
        Assert.False(stage.ViewModel.IsCanceled);
    }

    [Fact]
    public void OnlyAnotherRoleCanBeChosen()
    {
        var stage = ScreenStage.Open<GuildRoleEditPopupViewModel>(GuildRoleEditPopupSamples.OfAMember);
        stage.Run(0.5f);
        Assert.False(CanTap(stage, "GUILD_NORMAL"));
        Assert.False(CanTap(stage, "OK"));
        stage.Tap("GUILD_LEADER");
        stage.Tap("GUILD_SUB_LEADER");
        // Of two taps in a row the last one counts.
        Assert.Equal(GuildRole.SUB_LEADER, stage.ViewModel.Role);
        Assert.True(CanTap(stage, "OK"));
    }

    /// <summary>Rows are used again while a list scrolls.</summary>
    [Fact]
    public void ARowKeepsNothingOfTheOneBefore()
    {
        var stage = ScreenStage.Open(nameof(GuildSearchCell), null);
        var cell = (GuildSearchCell)stage.Shown;
        cell.UpdateData(Guilds.Of("Chairs", "Sit.", 1, GuildSearchCellData.CellType.PENDING));
        stage.See("申請");
        stage.See("_thumb");
        var bare = Guilds.Of("Stools", "", 2, GuildSearchCellData.CellType.CANCEL);
        bare.Emblem = null;
        cell.UpdateData(bare);
        stage.See("取消");
        stage.Player.SeeNo("申請");
        stage.Player.SeeNo("_thumb");
        // The type given beside the data wins: bare itself still says CANCEL.
        cell.UpdateData(bare, GuildSearchCellData.CellType.NONE);
        stage.Player.SeeNo("取消");
    }

    /// <summary>
    /// Climbs from what was found to the nearest object with a Button, itself included. It throws
    /// when there is none, so that false can only mean a button that is switched off.
    /// </summary>
    static bool CanTap(ScreenStage stage, string button)
    {
        for (var at = stage.Player.Sight.Find(button); at is not null; at = at.Parent)
            if (at.Get<Button>() is { } found)
                return found.Interactable;
        throw new InvalidOperationException($"There is no button '{button}'.");
    }
}
