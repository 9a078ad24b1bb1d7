/*
 * Sells, dissolves and shelves weapons through the screens, then checks the client's lists and in
 * places the server's player too. Open publishes a content change and waits for the view, after
 * which a test taps buttons or calls the view model that Only finds. Weapons are remembered by id,
 * because the data behind an id may be gone or changed once a service has answered. Locks and
 * limits are set before the screen that has to respect them is opened.
 */
namespace Velto.Tests;

/// <summary>What leaves the player's weapons, by the screens and against the real services.</summary>
public class WeaponPartingTests() : VeteranTest("2027-03-10")
{
    static WorkManager Works => ServiceContainer.WorkManager;

    /// <summary>
    /// Asks the manager again at each use, so a count to compare with later has to be stored as a
    /// number first.
    /// </summary>
    static List<UserWeaponData> Owned => Works.UserWeaponDataManager.GetAllDataList();

    void TapTwice(string place)
    {
        // The middle of the button is worked out before the first press. The second press goes to
        // the same point one frame later, even if the screen has begun to change.
        var ok = Sight.MiddleOf(Player.See(new("OK", place)));
        Player.PressAt(ok, frames: 1);
        Player.PressAt(ok, frames: 1);
    }

    [Fact]
    public void ADoubleTapSellsOnceAndALockedWeaponStays()
    {
        GoHome();
        // Two common weapons that nobody carries are needed: one to lock and one to sell.
        var plain = Owned.FindAll(static weapon => weapon is { Rarity: Rarity.N, IsInstalled: false });
        var locked = plain[0].UserWeaponId;
        var sold = plain[1].UserWeaponId;
        Lock(locked);
        var gold = Works.WeaponSellWork.GetCurrentGold();
        var count = Owned.Count;

        Open(OutGameContentsType.WeaponSell, new WeaponCultivationSubcontentData { userWeaponId = locked });
        var screen = Only<WeaponSellSelectViewModel>();
        foreach (var id in (string[])[locked, sold])
            screen.ExecuteWeaponSellSelectWeaponCell(Works.UserWeaponDataManager.GetData(id)!);
        // Both were chosen, but the locked one must not get into the selection.
        Assert.Equal(sold, Assert.Single(screen.SelectedWeapons!).UserWeaponId);

        TapTwice(nameof(CultivationFooterView));
        Player.See(nameof(WeaponSellConfirmPopupView));
        Player.Wait(1);
        TapTwice(nameof(WeaponSellConfirmPopupView)); // the one on top: a second one would ask again
        Player.See(nameof(WeaponSellCompletePopupView));
        Player.Wait(1);
        // One sale brings 50 gold and takes one weapon. A second sale from the double taps would
        // show in either number.
        Assert.Equal((gold + 50, count - 1), (Works.WeaponSellWork.GetCurrentGold(), Owned.Count));
        Assert.Equal(gold + 50, OnServer(static player => player.Gold));
    }

    [Fact]
    public void WhatSomebodyCarriesIsGivenUpOnlyAfterAWarning()
    {
        GoHome();
        var carried = Owned.First(static weapon => weapon is { IsInstalled: true, Rarity: Rarity.N }).UserWeaponId;
        Open(OutGameContentsType.WeaponDissolve, new WeaponCultivationSubcontentData { userWeaponId = carried });
        Player.Tap(new("OK", nameof(CultivationFooterView)));
        Player.Tap(new("OK", nameof(WeaponDissolveConfirmPopupView)));
        Player.See("SELL_CONTAINS_INSTALLED");
        // The warning lies over the confirmation, so the two are closed from the top down. The
        // first round must leave the weapon where it is.
        Player.Tap(new("CANCEL", nameof(SimplePopupView)));
        Player.Tap(new("CANCEL", nameof(WeaponDissolveConfirmPopupView)));
        Player.Wait(1);
        Assert.True(Works.UserWeaponDataManager.GetData(carried)!.IsInstalled);

        // The same way again, this time with OK to the warning. Only now may the weapon vanish,
        // both from the list and from the members of the deck.
        Player.Tap(new("OK", nameof(CultivationFooterView)));
        Player.Tap(new("OK", nameof(WeaponDissolveConfirmPopupView)));
        Player.Tap(new("OK", nameof(SimplePopupView)));
        Player.See("WEAPON_DISSOLVE_RESULT_TEXT");
        Assert.Null(Works.UserWeaponDataManager.GetData(carried));
        Assert.DoesNotContain(
            Works.UserDeckDataManager.GetCurrentDeckData()!.CharacterList.SelectMany(static member => member.AllWeapons ?? []),
            weapon => weapon.UserWeaponId == carried
        );
    }

    [Fact]
    public void AShelvedWeaponLeavesItsPartyAndComesBackOnlyWhereThereIsRoom()
    {
        GoHome();
        // One more than he may hold: when two have gone, one finds room.
        OnServer(static player => player.Point("weapon_box_limit").current = player.Weapons.Count - 1);
        Clear([]);
        var carried = Works.UserDeckDataManager.GetCurrentDeckData()!.CharacterList[0].AttackWeapon!.UserWeaponId;
        var spare = Owned.First(static weapon => !weapon.IsInstalled).UserWeaponId;

        Open(OutGameContentsType.WarehouseDeposit, new WarehouseContentData { selectWarehouseId = "warehouse_0" });
        var deposit = Only<WarehouseDepositViewModel>();
        // One weapon from the party and one that is free: the first brings up the warning, and
        // together they are one more than can come back.
        foreach (var id in (string[])[carried, spare])
            deposit.ExecuteSelectWeaponCell(Works.UserWeaponDataManager.GetData(id)!);
        deposit.ExecuteOpenConfirmPopup();
        Player.See("will leave their party");
        Tap("OK", "OK");
        Player.SeeNo(nameof(SimplePopupView));
        // The slot is checked on the client here and on the server below, since both keep the
        // party.
        Assert.Null(Works.UserDeckDataManager.GetCurrentDeckData()!.CharacterList[0].AttackWeapon);
        Assert.Equal("", OnServer(static player => player.CurrentDeck.characters[0].weapon.attack));

        Open(OutGameContentsType.WarehouseTakeout, new WarehouseContentData { selectWarehouseId = "warehouse_0" });
        var takeout = Only<WarehouseTakeoutViewModel>();
        Assert.Equal(1, takeout.UserWeaponCapacity);
        Player.Tap(new(nameof(WeaponCellView), null, 1));
        Player.Tap(new(nameof(WeaponCellView), null, 2));
        // Two cells were tapped with room for one. The id is read from the selection, so the test
        // need not know which of the two it was.
        var back = Assert.Single(takeout.SelectedWeapons!).UserWeaponId;
        Player.Tap("WAREHOUSE_TAKEOUT_BUTTON_TITLE");
        Tap("OK", "OK");
        // Coming back from the shelf does not put a weapon into its party again.
        Assert.False(Works.UserWeaponDataManager.GetData(back)!.IsInstalled);
        Assert.Equal(0, takeout.UserWeaponCapacity);
    }

    [Fact]
    public void WhatAFilterHidesStillTakesItsPlace()
    {
        GoHome();
        var target = new InventoryContentData { contentType = InventoryContentType.WEAPON };
        Open(OutGameContentsType.Inventory, target);
        Works.InventoryWork.ExecuteTargetCandidateSort(new WeaponFilter { Attributes = [Attribute.FIRE] });
        // Leaving and returning makes the inventory build its list anew, which shows that the
        // filter outlives the screen.
        Open(OutGameContentsType.WarehouseTop, null);
        Open(OutGameContentsType.Inventory, target);
        Assert.All(Only<InventoryViewModel>().WeaponAllDataList!, static data => Assert.Equal(Attribute.FIRE, data.WeaponData.Attribute));
        // The counter goes by the weapons owned, not by those shown: with 12 owned and 5 of fire
        // it still begins with 12.
        Player.See($"{Owned.Count}/{Works.InventoryWork.WeaponBoxLimitNumber}");
    }

    [Fact]
    public void WhatTheFilterShowsAgainCanBeTakenFromTheShelf()
    {
        GoHome();
        var shelf = new WarehouseContentData { selectWarehouseId = "warehouse_0" };
        var spare = Owned.First(static weapon => !weapon.IsInstalled);
        Open(OutGameContentsType.WarehouseDeposit, shelf);
        var deposit = Only<WarehouseDepositViewModel>();
        deposit.ExecuteSelectWeaponCell(spare);
        deposit.ExecuteOpenConfirmPopup();
        Tap("OK", "OK");
        Open(OutGameContentsType.WarehouseInventory, shelf);
        // Any attribute but the spare's own will do to hide it: water if it is of fire, otherwise
        // fire.
        var other = spare.Attribute == Attribute.FIRE ? Attribute.WATER : Attribute.FIRE;
        Works.WarehouseWork.ExecuteTargetCandidateSort(new WeaponFilter { Attributes = [other] });
        Open(OutGameContentsType.WarehouseTop, null);
        Open(OutGameContentsType.WarehouseInventory, shelf);
        // The spare is hidden by the filter, so the screen starts out with nothing to show.
        Assert.Empty(Only<WarehouseInventoryViewModel>().WeaponAllDataList!);

        Player.Tap(nameof(HexaButton));
        // Adding the spare's attribute in the popup brings it back, and the takeout button must
        // then lead on to its screen.
        Player.Tap(new($"{spare.Attribute}", nameof(WeaponSortPopupView)));
        Player.Tap(new("OK", nameof(WeaponSortPopupView)));
        Player.SeeNo(nameof(WeaponSortPopupView));
        Player.Tap("WAREHOUSE_TAKEOUT_BUTTON_TITLE");
        Player.See(nameof(WarehouseTakeoutView));
    }

    void Lock(string userWeaponId)
    {
        var isLocked = false;
        Works.WeaponDetailWork.Init(userWeaponId);
        Works.WeaponDetailWork.Lock(true, _ => isLocked = true, null, null);
        // The lock has to be confirmed before the test goes on, or the selling screen could still
        // meet an unlocked weapon.
        Player.Await(() => isLocked, "lock");
    }

    void Open(OutGameContentsType content, ISubContentChangeData? target)
    {
        Engine.Kernel.Events.Publish(new ContentChangeEvent { content = content, nextSubContentData = target });
        // The name of the view follows from the content: WarehouseTop gives WarehouseTopView.
        // Dissolving differs, as WeaponDissolve has to become WeaponDissolveSelectView.
        Player.See($"{content}View".Replace("Dissolve", "DissolveSelect"));
        Player.SeeNo("Loading");
        Player.Wait(1);
    }
}
