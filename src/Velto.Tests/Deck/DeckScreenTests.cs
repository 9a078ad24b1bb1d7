namespace Velto.Tests;

/// <summary>The rules by which a deck is changed, asked for as the pages ask, and what reaches the services.</summary>
public class DeckScreenTests() : VeteranTest("2027-03-10")
{
    const string ARIA = "character-aria",
        ARIA_AGAIN = "character-aria-on-leave";

    DeckViewModel Deck => Only<DeckViewModel>();
    string[] Seated => [.. Deck.UserDeckData!.CharacterList.Select(static member => member.CharacterId)];
    string[] Saved => OnServer(static player => player.CurrentDeck.characters.Select(static chair => chair.character_id).ToArray());

    [Fact]
    public void CharactersChangePlacesLeaveAndStayApartFromTheirDoubles()
    {
        Open(DeckType.CharactorEdit);
        var before = Seated;
        Assert.Equal(ARIA, before[0]);

        Choose(0, before[2]);
        Assert.Equal([before[2], before[1], ARIA, before[3]], Seated);

        Choose(1, ARIA_AGAIN);
        Answer("PARTY_POPUP_BODY_ALREADY_SET_CHARACTER_GROUP", "OK");
        Assert.All(CheaperBy(2), static points => Assert.True(points > 0));
        Choose(2, ARIA_AGAIN);
        Assert.Equal([before[2], before[1], ARIA_AGAIN, before[3]], Seated);
        Assert.All(CheaperBy(2), static points => Assert.Equal(0, points)); // striking is no longer what she is best at
        Assert.Equal(2, Deck.LeaderSlot);

        Choose(2, ARIA_AGAIN);
        Answer("PARTY_POPUP_BODY_ALREADY_SET_CHARACTER", "CANCEL");
        Assert.Equal(ARIA_AGAIN, Seated[2]);
        foreach (var slot in (int[])[2, 0, 1])
        {
            Choose(slot, Seated[slot]);
            Answer("PARTY_POPUP_BODY_ALREADY_SET_CHARACTER", "OK");
        }
        Choose(3, before[3]);
        Answer("PARTY_POPUP_BODY_ONE_UNIT_REQUIRED", "OK");
        Choose(0, ARIA);
        Assert.Equal(3, Deck.LeaderSlot);

        Assert.Equal(before, Saved);
        var isSaved = false;
        Engine.Kernel.Events.Publish(new DeckSaveEvent { onComplete = () => isSaved = true });
        Player.Await(() => isSaved, "save");
        Assert.Equal([ARIA, "", "", before[3]], Saved);
    }

    [Fact]
    public void AWeaponIsAskedForWhenAnotherHoldsItAndIsSavedOnLeaving()
    {
        Open(DeckType.WeaponEdit);
        var wanted = Deck.UserDeckData!.CharacterList[1].AttackWeapon!.UserWeaponId;
        DeckEditWeaponCellData Cell() => Deck.DeckEditWeaponCellDataList!.Single(cell => cell.Weapon!.UserWeaponId == wanted);
        Deck.ExecuteSwitchSlotWeapon(Cell());
        Answer("PARTY_POPUP_BODY_ALREADY_USED_WEAPON", "OK");
        Assert.True(Cell().IsInstalled);
        Assert.Null(Deck.UserDeckData.CharacterList[1].AttackWeapon);

        Deck.ExecuteSwitchSlotWeapon(Cell());
        Assert.Null(Cell().InstallCharacter);
        Deck.ExecuteSwitchSlotWeapon(Cell());
        Player.Tap(new("Home", nameof(FooterView)));
        Player.See(nameof(HomeView));
        Assert.Equal(
            [wanted, ""],
            OnServer(static player => player.CurrentDeck.characters[..2].Select(static chair => chair.weapon.attack).ToArray())
        );
    }

    [Fact]
    public void WhoClosesTheWindowKeepsWhatHeHasJustChanged()
    {
        Open(DeckType.CharactorEdit);
        var before = Seated;
        Choose(0, before[2]);
        Assert.Equal(before, Saved);
        Engine.FinishUp(TimeSpan.FromMinutes(5));
        Assert.Equal([before[2], before[1], before[0], before[3]], Saved);
    }

    [Fact]
    public void WhoClosesTheWindowWhileThePageComesSavesNoOlderParty()
    {
        Open(DeckType.Top);
        Player.Tap(new("Home", nameof(FooterView)));
        Player.See(nameof(HomeView));
        OnServer(static player =>
        {
            player.CurrentDeck.characters.AsSpan(0, 3).Reverse(); // as the party of a quest may have changed since
            return true;
        });
        var changed = Saved;
        Player.Tap(new("Party", nameof(FooterView)));
        Player.Await(() => Only<OutGameViewModel>().CurrentContentsType == OutGameContentsType.Deck, "leave home");
        Engine.FinishUp(TimeSpan.FromMinutes(5));
        Assert.Equal(changed, Saved);
    }

    IEnumerable<int> CheaperBy(int slot) =>
        Deck.UserDeckData!.CharacterList[slot].ChainSet.Select(static gear => gear.SpecialtySkillCutValue);

    [Fact]
    public void ASkillThatAnUpdateHasTakenFromAWeaponKeepsNobodyOnThePage()
    {
        GoHome();
        Assert.True(
            OnServer(static player =>
            {
                var weapon = player.Weapon(player.CurrentDeck.characters[0].chain_set[0].user_weapon_id);
                weapon.active_skill = [];
                return true;
            })
        );
        Desktop.BattleStart.LogIn(Player);
        Player.Tap(new("Party", nameof(FooterView)));
        Player.See(nameof(DeckTopView));
        Player.Wait(2);
        Player.Tap(new("Home", nameof(FooterView)));
        Player.See(nameof(HomeView));
    }

    void Open(DeckType page)
    {
        GoHome();
        Player.Tap(new("Party", nameof(FooterView)));
        Player.See(nameof(DeckTopView));
        Player.Wait(2);
        Deck.DeckType = page;
        Deck.ExecuteSetupContentData(page);
    }

    void Choose(int slot, string characterId)
    {
        Deck.CurrentSlot = slot;
        Deck.ExecuteSetCurrentSlot(slot);
        Deck.ExecuteSwitchSlotCharacter(Deck.DeckCharacterEditDataList!.Single(cell => cell.Character!.CharacterId == characterId));
    }

    void Answer(string question, string button)
    {
        Player.See(question);
        Player.Tap(new(button, nameof(SimplePopupView)));
        Player.SeeNo(nameof(SimplePopupView));
        Player.Wait(0.2f);
    }
}
