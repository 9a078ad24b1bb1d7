namespace Velto.Tests;

/// <summary>The pages that change a deck, by taps: what a quick finger and a change of mind do to them.</summary>
public class DeckPagesTests() : VeteranTest("2027-03-10")
{
    DeckViewModel Deck => Only<DeckViewModel>();
    string[] Charges => [.. Deck.CurrentCharacter!.ChargeSet.Select(static gear => gear.Skill?.SkillId ?? "")];

    T Shown<T>()
        where T : Component => Engine.Root.AllBelow<T>().Single();

    [Fact]
    public void ASkillIsSetMovedAndTakenOutAndIsSavedOnTheWayBack()
    {
        Open("Weapons");
        Deck.ExecuteSwitchSlotWeapon(Deck.DeckEditWeaponCellDataList!.Single(static cell => cell.Weapon.ChargeSkillList is [_, _]));
        Player.Tap("SKILL_SET");
        // A second switch in the middle of the fade must not bring back the page that is about to go.
        Shown<DeckEditView>().ChangeContainer(DeckType.WeaponEdit);
        Player.Wait(1);
        Assert.Equal(DeckType.ChargeSkillEdit, Deck.DeckType);
        var page = Shown<DeckEditSkillContainer>().Object.AllBelow<DeckEditSkillView>().First();
        var skills = Deck.DeckChargeSkillCellDataList!.ConvertAll(static cell => cell.Skill!.SkillId);

        Pick(slot: 0, skill: 0);
        Pick(slot: 2, skill: 1);
        Assert.Equal([skills[0], "", skills[1], ""], Charges);
        Pick(slot: 2, skill: 0);
        Assert.Equal([skills[1], "", skills[0], ""], Charges);
        Pick(slot: 0, skill: 1);
        Assert.Equal(["", "", skills[0], ""], Charges);

        Back();
        Player.See(nameof(DeckTopView));
        Player.Wait(2);
        Assert.Equal(["", "", skills[0], ""], Charges);

        void Pick(int slot, int skill)
        {
            Pointer.Tap(page.Object.AllBelow<DeckSkillSlots>().Single().SkillSlotList[slot].Object);
            Player.Wait(0.2f);
            Pointer.Tap(page.Object.AllBelow<DeckEditSkillCell>().Single(cell => cell.CellIndex == skill).Object);
            Player.Wait(0.2f);
        }
    }

    [Fact]
    public void WhatChangesDuringASlideIsShownAfterIt()
    {
        Open("Characters");
        Shown<DeckPartySlots>().OnSlotTap(1);
        var stranger = Deck.DeckCharacterEditDataList!.Last(static cell => !cell.IsInstalled);
        Deck.ExecuteSwitchSlotCharacter(stranger);
        Player.See(new(stranger.Character.Name, nameof(DeckCharacterDetailContainer)));
        Player.Await(Shown<DeckEditView>().IsEnableCharacterSwitch, "take taps again");
    }

    [Theory, InlineData("Characters"), InlineData("Weapons")]
    public void AFilterHoldsOnlyWhenItIsConfirmed(string page)
    {
        Open(page);
        var all = Attributes();
        Assert.Contains(Attribute.WATER, all);

        Tap("WEAPON_CHARA_SORT_LEVEL", "WATER", "WEAPON_CHARA_SORT_HP");
        Back();
        Player.SeeNo("SORT_POPUP_TITLE");
        Assert.Equal(all, Attributes());

        Tap("WEAPON_CHARA_SORT_LEVEL", "WATER", "FIRE", "FIRE", "WEAPON_CHARA_SORT_HP", "OK");
        Player.See(new("WEAPON_CHARA_SORT_HP", nameof(DeckEditView)));
        Assert.Equal(all.Where(static attribute => attribute != Attribute.WATER), Attributes());

        List<Attribute> Attributes() =>
            [
                .. (
                    page == "Weapons"
                        ? Deck.DeckEditWeaponCellDataList!.Select(static cell => cell.Weapon.Attribute)
                        : Deck.DeckCharacterEditDataList!.Select(static cell => cell.Character.Attribute)
                ).Order(),
            ];
    }

    [Fact]
    public void ThePictureBehindAPageGoesWithTheScreen()
    {
        Open("Characters");
        var behind = Engine.Root.AllBelow<Image>().Single(static image => image.Object.Name == "_backGroundRawImage").Sprite!.Texture!;
        Player.Tap(new("Home", nameof(FooterView)));
        Player.Await(() => behind.IsDestroyed, "forget the picture");
    }

    void Open(string button)
    {
        GoHome();
        Player.Tap(new("Party", nameof(FooterView)));
        Player.See(nameof(DeckTopView));
        Player.Wait(2);
        Player.Await(() => !Shown<DeckTopView>().IsLoading(), "see the party");
        Player.Tap(button == "Weapons" ? "_weaponEditButtonContainer" : "_charactorEditButtonContainer");
        Player.SeeNo(nameof(DeckTopView));
        Player.Await(() => Deck.DeckType != DeckType.Top && Shown<DeckEditView>().IsEnableCharacterSwitch(), "see the character");
    }
}
