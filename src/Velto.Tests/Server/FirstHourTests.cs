/*
 * Walks one new player from the empty tutorial list to the end of the first chapter, on a single
 * server and client. The order matters throughout, because each part lives on what the one before
 * it left behind: the polished sword, the first won quest, the opened letters. Step marks a
 * tutorial step and checks it at once, while steps that belong to an action travel in the same
 * batch as that action. The closing checks look at characters, rank and the last quest reached.
 */
using Velto.Server;

namespace Velto.Tests;

/// <summary>A new clerk's first hour, by calls alone, in the order in which the game makes them.</summary>
public class FirstHourTests
{
    [Fact]
    public void ANewClerkGetsThroughTheFirstHour()
    {
        using var server = SteadyServer.Start(new() { Seed = 7, Start = PlayerStart.FirstDay });
        using var client = new ApiClient(server).Login();

        // Terms, stories, told battles, a name.
        Assert.Empty(client.Batch(new UserGetTutorialRequestDto(0)).userGetTutorial.list);
        Step(client, "ADV0");
        var told = client.Batch(new TutorialStartBattleRequestDto("BATTLE0", 0)).tutorialStartBattle;
        Assert.Equal(3, told.wave.Length);
        Assert.All(told.party.Single().characters, character => Assert.Equal(4, character.chain_set.Length));
        // A told battle is closed without any report of its waves, unlike the real ones that Win
        // plays.
        client.Batch(new TutorialResultBattleRequestDto("BATTLE0", 0));
        foreach (var step in new[] { "BATTLE0", "ADV1" })
            Step(client, step);
        client.Batch(new ProfileSetNameRequestDto("Wren", 0), new TutorialProgressRequestDto("NAME_EDIT", 1));
        foreach (var step in new[] { "PV", "ADV2", "BATTLE1", "ADV3" })
            Step(client, step);

        // The sword that sulks is polished, and learns what the guide points at.
        var sword = client
            .Batch(new UserGetWeaponRequestDto(0))
            .userGetWeapon.list.Single(weapon => weapon.weapon_id == "weapon-sword-harbour-issue");
        // Here user_weapon_id means the piece this player owns, while weapon_id above names its
        // kind. One bucket must lift the sword to exactly level 19.
        var polished = client
            .Batch(
                new WeaponEnhanceRequestDto(
                    sword.user_weapon_id,
                    [],
                    [new() { item_id = "item-bucket-of-elbow-grease", quantity = 1 }],
                    [],
                    0
                ),
                new TutorialProgressRequestDto("ENHANCE", 1)
            )
            .weaponEnhance;
        Assert.Equal(19, polished.level);
        // The weapons are read behind the update in the same batch, so the list must already show
        // the new skill.
        var learnt = client.Batch(
            new WeaponUpdateSkillTreeRequestDto(sword.user_weapon_id, 4, 0),
            new UserGetWeaponRequestDto(1),
            new TutorialProgressRequestDto("EVOLVE_TREE", 1)
        );
        Assert.Contains(
            learnt.userGetWeapon.list.Single(weapon => weapon.user_weapon_id == sword.user_weapon_id).active_skill,
            skill => skill.skill_id == "skill-charge-mid-r-li-phy-12"
        );
        foreach (var step in new[] { "DECK_EDIT", "QUEST_SELECT" })
            Step(client, step);

        // This win also opens the way for PlayTheFirstChapterOn, which begins at the quest after
        // it.
        var first = client.Win("quest-main-1-2");
        Assert.True(first.isFirstClear);
        Assert.True(first.rank_up.status, "the first quest brings the first rank");
        foreach (var step in new[] { "BATTLE2", "ADV4" })
            Step(client, step);
        Assert.NotEmpty(
            client
                .Batch(new MissionOpenRequestDto("mission-normal-9", 0, 0), new TutorialProgressRequestDto("MISSION_GET", 1))
                .missionOpen.rewards
        );
        Step(client, "END_HOME");

        // Home: a biscuit a day, letters, and ten from the arch at half the price.
        Assert.Equal(1, client.Batch(new LogincampaignOpenRequestDto(0)).logincampaignOpen.list.Single().day);
        Assert.True(client.Batch(new NotificationGetRequestDto(0)).notificationGet.present > 0);
        var letters = client.Batch(new PresentListRequestDto([new() { tab = "none" }], 0)).presentList.list.Single().presents;
        // Exactly one letter may hold tickets. It is opened by itself, before the call that opens
        // the rest, so that its quantity can be checked.
        var ticket = letters.Single(letter => letter.reward.type == "gacha_ticket").user_present_id;
        Assert.Equal(3, client.Batch(new PresentOpenRequestDto(ticket, 0)).presentOpen.item.quantity); // the game tells of items, not of tickets
        client.Batch(new PresentOpenPackageRequestDto("none", null, 0));
        var token = client.Batch(new GachaCreateTokenRequestDto(0)).gachaCreateToken.token;
        // A count of 1 brings ten rewards, so the count here is of whole draws and not of single
        // things.
        Assert.Equal(10, client.Batch(new GachaDrawRequestDto("gacha-first-day", token, 1, 0, 0)).gachaDraw.rewards.Length);

        // The whole first chapter, on the breath that ranks give back.
        client.PlayTheFirstChapterOn(server.Api.Data);
        var clerk = client.Batch(
            new UserGetCharacterRequestDto(0),
            new UserGetPointRequestDto(0),
            new UserGetBaseRequestDto(0),
            new UserGetQuestRequestDto(0)
        );
        Assert.Equal("quest-main-1-10", clerk.userGetBase.latest_main_quest_id);
        // Except leaves only the names that are missing, so further characters do no harm and a
        // failure shows who didn't come.
        Assert.Empty(
            new[] { "character-rolf", "character-pell", "character-hepsa", "character-garrik" }.Except(
                clerk.userGetCharacter.list.Select(character => character.character_id)
            )
        );
        Assert.True(
            clerk.userGetCharacter.list.Single(character => character.character_id == "character-garrik").level >= 10,
            "he keeps up"
        );
        Assert.True(clerk.userGetPoint.list.Single(point => point.type == "rank").current >= 5);
        // Asked last, so that it covers the faults of the whole hour, even where the answer looked
        // right.
        Assert.Null(server.LastFault);
    }

    /// <summary>
    /// Marks the step and reads the list back in one batch. A step that is missing from the list
    /// fails as well, because Last throws when nothing matches.
    /// </summary>
    static void Step(ApiClient client, string step) =>
        Assert.True(
            client
                .Batch(new TutorialProgressRequestDto(step, 1), new UserGetTutorialRequestDto(2))
                .userGetTutorial.list.Last(each => each.tutorial_id == step)
                .clear
        );
}
