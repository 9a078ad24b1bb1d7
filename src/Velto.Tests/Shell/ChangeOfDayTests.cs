using Velto.Desktop;
using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>The day changes while the player is at another window. He must begin it at the title, but loses nothing that he was at.</summary>
public sealed class ChangeOfDayTests : IDisposable
{
    readonly ClockFrom _clock = new("2026-12-28");
    readonly ScriptedGame _game;

    public ChangeOfDayTests()
    {
        _game = new(new(), new() { Start = PlayerStart.Veteran, Clock = _clock });
        Assert.Null(_game.Play(GameDataFolder.Of("../journeys/home.txt")));
    }

    string?[] WeaponsOfTheFirst =>
        _game.Server.Api.Between(static store =>
        {
            var held = store.All<Player>().Single().CurrentDeck.characters[0].weapon;
            return new[] { held.attack, held.defense, held.accessory, held.bio };
        });

    [Fact]
    public void ThePartyIsSavedAndHeIsToldOnce()
    {
        Do("tap \"Party\" in FooterView", "see no Loading", "wait 2", "tap \"Weapons\"", "see DeckEditWeaponContainer", "wait 2");
        var before = WeaponsOfTheFirst;
        Do("tap DeckEditWeaponListCell #3", "see PARTY_REMOVE");
        Assert.Equal(before, WeaponsOfTheFirst);
        _clock.Skip(TimeSpan.FromDays(1));
        for (var time = 0; time < 3; time++)
        {
            Screen.ChangeFocus(true);
            Do("see DATE_CHANGED_NOTIFICATION");
        }
        Do("tap OK");
        Screen.ChangeFocus(true);
        Do("see TITLE_TAP_TO_START", "wait 2", "see no DATE_CHANGED_NOTIFICATION");
        Assert.NotEqual(before, WeaponsOfTheFirst);
    }

    [Fact]
    public void ADrawIsSeenToItsEnd()
    {
        Do(
            "tap \"Summon\" in FooterView",
            "see \"Claims Arch\"",
            "tap 540,400 until no TutorialMessage",
            "see \"First Day at Work\"",
            "wait 1"
        );
        Do("tap _arrowRight", "see \"First one costs less\"", "wait 1", "tap GachaDrawButton #2 in GachaPremiumView", "tap OK", "wait 4");
        _clock.Skip(TimeSpan.FromDays(1));
        Screen.ChangeFocus(true);
        Do("wait 1", "see no DATE_CHANGED_NOTIFICATION", "tap 540,960 until GachaResultView", "see no Loading");
        Screen.ChangeFocus(true);
        Do("wait 1", "see no DATE_CHANGED_NOTIFICATION", "tap \"Back\"", "see DATE_CHANGED_NOTIFICATION", "tap OK");
        Do("see TITLE_TAP_TO_START");
    }

    void Do(params string[] steps)
    {
        foreach (var step in steps)
            _game.Journey.Do(step);
    }

    public void Dispose() => _game.Dispose();
}
