/*
 * Plays battles through the screen and checks what the player is shown at their end, along with
 * what the server has stored. BattleOnScreen starts the quest and gives access to the server's
 * data through Change, while the scripted player sees, taps and waits as a person would. Most
 * tests first arrange the stored player or the quest, then fight, tap through the result screens
 * and compare the store with what was shown. The engine comes from the base class and is shared by
 * the game and the player.
 */
using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>How a battle ends on the screen, against the real services.</summary>
public sealed class BattleEndTests : EngineTest
{
    const string Quest = "quest-main-1-2",
        WayOut = "To the quests";
    readonly BattleOnScreen _game;

    public BattleEndTests() => _game = new(Engine);

    ScriptedPlayer Player => _game.Player;

    // The world need not have been made, and one quest is closed on purpose.
    protected override bool IsExpected(string error) =>
        Desktop.ScantWorld.IsLacking(error) || error.Contains("code:condition.time.after_end");

    /// <summary>
    /// The game runs on the base class's engine and so must be disposed before it.
    /// </summary>
    public override void Dispose()
    {
        _game.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// Looks before each tap, so nothing is pressed if the target is already in sight. It gives up
    /// after 200 taps with three frames after each, which makes 600 frames; a target that never
    /// comes fails with its name instead of hanging.
    /// </summary>
    void TapUntil(Target target)
    {
        for (var taps = 0; target.In(Player.Sight) is null; taps++)
        {
            Assert.True(taps < 200, $"{target} doesn't come");
            Player.PressAt(new(0, 630));
            Player.Frames(3);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AnIdeaThatWasLeftUndecidedIsDecidedBeforeTheNextBattle(bool overwrite)
    {
        var weaponId = "";
        var known = "";
        var idea = "";
        _game.Change(
            (player, call) =>
            {
                // The first chair's weapon gets the known skill, and the last place of the same
                // chair's charge set uses it as one that came from the weapon. This way the choice
                // can be followed from the weapon into the deck.
                var chair = player.CurrentDeck.characters[0];
                var skills = call.Data.All<SkillChargeMasterResponseData>().Where(static skill => skill.priority > 0).ToList();
                weaponId = chair.weapon.attack;
                known = skills[0].skill_charge_id;
                idea = skills[1].skill_charge_id;
                player.Weapon(weaponId).skill_flash = new() { skill_id = known, level = 1 };
                chair.charge_set[^1] = new()
                {
                    user_weapon_id = weaponId,
                    skill_id = known,
                    from_type = "skill_flash",
                };
                // The open idea is noted as coming from another battle than the one about to
                // begin, so the question has to be asked before the new battle.
                player.Notes.Idea = (weaponId, idea);
                player.Notes.IdeaBattle = "past";
                player.Notes.IdeaCharacter = chair.character_id;
            }
        );
        _game.Begin(Quest, "asis");
        Player.See("BATTLE_WIN");
        Player.Tap("OK");

        // Second thoughts lead back to the choice.
        Player.Tap(overwrite ? "NOT_OVERWRITE" : "OVERWRITE");
        Player.Tap("CANCEL");
        Player.Tap(overwrite ? "OVERWRITE" : "NOT_OVERWRITE");
        Player.Tap("OK");
        Player.See("_menuButton");

        // The popup must have left nothing behind in the container, besides being gone from the
        // screen.
        Assert.Empty(Engine.Kernel.Container.Manager<BattleResultSkillFlashPopupViewModel>());
        _game.Change(
            (player, _) =>
            {
                Assert.Null(player.Notes.Idea);
                Assert.Equal(overwrite ? idea : known, player.Weapon(weaponId).skill_flash.skill_id);
            }
        );
        // And whoever struck with the old one does so with what was chosen.
        Assert.Equal(
            overwrite ? idea : known,
            ServiceContainer.WorkManager.UserDeckDataManager.GetCurrentDeckData()!.CharacterList[0].ChargeSet![^1].Skill?.SkillId
        );
    }

    [Fact]
    public void TheSolkaThatFellIsPaidOnceAndImpatientTapsLeadOut()
    {
        // Both figures are read once the battle has begun but before its end: the gold he had, and
        // the normal gold of the first enemy set of each wave.
        var before = 0;
        var carried = 0;
        _game.Begin(Quest, "auto", "level", "10");
        _game.Change(
            (player, call) =>
            {
                before = player.Point("gold").current;
                var quest = call.Data.Get<QuestMasterResponseData>(Quest);
                carried = quest.wave.Sum(static wave => wave.enemy_sets[0].reward_gold.normal);
            }
        );
        Player.See("Wave 1 of 3");
        // Both are looked up among inactive objects too, since they need not be showing yet, and
        // Single makes sure that there is only one of each.
        var drops = InGameView.UI.Object.AllBelow<BattleRewardView>(inactive: true).Single().BattleReward!;
        var counter = InGameView.UI.Object.AllBelow<RewardContent>(inactive: true).Single().Object;
        Player.Await(() => counter.AllBelow<Label>().Any(static label => label.Text != "0"), "see the first find counted");
        // By its trail, that is: the next wave would make up for one that never arrived.
        Assert.Equal(1, _game.Controller.VMHelper.WaveVM.CurrentWaveNum);
        Player.See("BATTLE_RESULT_TOTAL_DAMAGE");
        // What the view has gathered must add up to the sum over all the waves, before he leaves
        // the result screen.
        Assert.Equal(carried, RewardUtility.GetMergeCoin(drops.RewardList!));
        TapUntil(WayOut);
        Player.Tap(WayOut);
        Player.See("_menuButton");
        // Exact equality rules out a second payment: that would give before plus twice carried.
        _game.Change((player, _) => Assert.Equal(before + carried, player.Point("gold").current));
    }

    [Fact]
    public void AFoundWeaponForWhichThereIsNoRoomIsToBeLookedForAmongTheGifts()
    {
        _game.Begin(Quest, "auto", "level", "10");
        Player.See("Wave 1 of 3");
        _game.Change(
            static (player, call) =>
            {
                // The limit is set to the number of weapons he has, so not one more fits. This is
                // done during the first wave, and the found weapon is added to the last wave of
                // the running battle, which is still to be fought.
                player.Point("weapon_box_limit").current = player.Weapons.Count;
                var weapon = new RewardDto
                {
                    type = "bronze",
                    reward_type = "weapon",
                    weapon_id = player.Weapons[0].weapon_id,
                    quantity = 1,
                };
                BattleCalls.Mine(call, player.Battle.battle_id).Now.Waves[^1].enemies[0].rewards.Add(weapon);
            }
        );
        Player.See("BATTLE_RESULT_TOTAL_DAMAGE");
        TapUntil(WayOut);
        Player.See("EXCHANGE_AMONG_PRESENTS");
    }

    [Fact]
    public void EachStoryThatALevelOpensIsToldOnce()
    {
        // Keeps each quest's condition as it was before the battle began, to be put back
        // afterwards. If the quests stayed open, no level could open a story any more.
        List<(QuestMasterResponseData Quest, string Condition)> doors = [];
        _game.Change(
            (player, call) =>
            {
                Parties.Prepare(player, call, call.Data.Get<QuestMasterResponseData>(Quest), level: 14);
                // The first two characters stand one point short of level 15, so whatever the
                // battle pays them is enough for the step.
                foreach (var character in player.Characters.Take(2))
                    character.exp = Levels.Row(call.Data, "character", 15).exp - 1;
                doors = [.. call.Data.All<QuestMasterResponseData>().Select(static quest => (quest, quest.condition_set_id))];
            }
        );
        _game.Begin(Quest, "auto", "asis");
        // That has opened them all.
        doors.ForEach(static door => door.Quest.condition_set_id = door.Condition);
        Player.See("BATTLE_RESULT_TOTAL_DAMAGE");
        // One popup for each of the two, in this order. Each must be gone before the search for
        // the next, or TapUntil would find the old one still in sight and stop there.
        foreach (var name in (string[])["Aria", "Fenn"])
        {
            TapUntil("has a story to tell");
            Player.See(new(name, nameof(BattleResultFragmentsOpenPopup)));
            Player.Wait(2);
            Player.Back();
            Player.SeeNo(new(name, nameof(BattleResultFragmentsOpenPopup)));
        }
        TapUntil(WayOut);
        Player.Tap(WayOut);
    }

    [Theory]
    [InlineData(Quest)]
    [InlineData("quest-hunt-1")]
    public void TheSkillsThatLevelsBringAreToldOneByOne(string quest)
    {
        _game.Change(
            (player, call) =>
            {
                // Comes first because the amounts below are reckoned from the experience that it
                // leaves. Each of the two is brought to one point under the level: if that asks
                // for 800 and he has 500, he gets 299. Zip ends with the two levels, so further
                // characters are left alone.
                Parties.Prepare(player, call, call.Data.Get<QuestMasterResponseData>(quest), level: 9);
                // At these levels Aria learns her passive skill, and Fenn's special skill grows.
                foreach (var (character, level) in player.Characters.Zip([10, 30]))
                    player.AddCharacterExp(call, character, Levels.Row(call.Data, "character", level).exp - 1 - character.exp);
            }
        );
        _game.Begin(quest, "auto", "asis");
        Player.See("BATTLE_RESULT_TAP");
        // The popups are expected one after the other, each matched by the kind of skill and then
        // by the character's name.
        foreach (var (name, kind) in new[] { ("Aria", "PASSIVE_SKILL"), ("Fenn", "SPECIAL_SKILL") })
        {
            TapUntil(new(kind, nameof(BattleResultFragmentsClearPopup)));
            Player.See(new(name, nameof(BattleResultFragmentsClearPopup)));
            Player.Tap("POPUP_OK_BUTTON");
            Player.SeeNo(new(name, nameof(BattleResultFragmentsClearPopup)));
        }
        TapUntil(WayOut);
    }

    [Fact]
    public void AnIdeaAndANewRankAreToldAfterTheFightThatBroughtThem()
    {
        var weaponId = "";
        _game.Change(
            (player, call) =>
            {
                Parties.Prepare(player, call, call.Data.Get<QuestMasterResponseData>(Quest), level: 5);
                player.Point("rank").current = 3;
                // One point short of rank 4, so this battle's experience brings the rank that is
                // checked at the end.
                player.Point("exp").current = Levels.Row(call.Data, "rank", 4).exp - 1;
                // The idea that the guide speaks of is certain to come.
                call.Data.Get<TutorialMasterResponseData>("SKILL_FLASH").quest_id = Quest;
                player.Tutorials.RemoveAll(static step => step.tutorial_id == "SKILL_FLASH");
                // The weapon of the first chair, whose charge skill Strike uses.
                weaponId = player.CurrentDeck.characters[0].weapon.attack;
            }
        );
        _game.Begin(Quest, "asis");
        _game.WaitForLoading();
        // Read only after the loading, when the work belongs to the battle that has just begun.
        var work = BattleWork.Instance!;
        var frames = 0;
        Player.Await(() => _game.Controller.IsCompleteStartup, "see the fight begin");
        // Strike is polled as a condition but also does the fighting, so waiting for the win is
        // what brings it about.
        Player.Await(Strike, "win");

        TapUntil(nameof(BattleResultSkillFlashPopupView));
        Player.Tap("OK");
        TapUntil("BATTLE_RESULT_STAMINA_RECOVER");
        TapUntil(WayOut);
        Player.Tap(WayOut);
        Player.See("_menuButton");
        _game.Change((player, _) => Assert.Equal((4, true), (player.Rank, player.Weapon(weaponId).skill_flash is not null)));

        bool Strike()
        {
            // Frames are counted only while a wave is being fought, because the second half isn't
            // evaluated otherwise. He strikes on every Clock.Rate-th of them.
            if (work.BattleProgressState == BattleProgressState.BATTLE && ++frames % Clock.Rate == 0)
            {
                // In the last wave he uses the charge skill until the idea has come. Before and
                // after that the chain skill does the work.
                if (work.IsLastWave() && !work.IsSkillFlashed)
                    _game.Controller.OnMyChargeSkill(0);
                else
                    _game.Controller.OnMyChainSkill(isQuick: false);
            }
            return _game.IsDecided;
        }
    }

    [Fact]
    public void NoMoreAreAskedToBeFriendsThanThereIsRoomFor()
    {
        using ApiClient first = new ApiClient(_game.Server, "first").Login(),
            second = new ApiClient(_game.Server, "second").Login();
        var others = Array.ConvertAll([first, second], static other => other.UserId);
        _game.Begin(Quest, "auto", "level", "10");
        _game.WaitForLoading();
        // The result is altered on its way to the screen: two strangers who can be asked, but room
        // for one friend. The conditional assignments do nothing while the property still holds
        // null.
        _game.Controller.VMHelper.ResultVM.BattleResultDataProperty.Subscribe(result =>
        {
            result?.FriendSpaceCount = 1;
            result?.BattleResultUsers = [
                .. others.Select(static id => new FriendData
                {
                    UserId = id,
                    Name = id,
                    IsRequestable = true,
                }),
            ];
        });
        Player.See("BATTLE_RESULT_TOTAL_DAMAGE");
        TapUntil(WayOut);

        // The first request takes the only place. The same button, tapped again for the other
        // player, must bring the caution, and the store must hold a single request, for either of
        // the two.
        Player.Tap(new("FRIEND_REQUEST", nameof(ResultContentFriend)));
        Player.See("FRIEND_REQUEST_DONE");
        Player.Tap(new("FRIEND_REQUEST", nameof(ResultContentFriend)));
        Player.See("FRIEND_REQUEST_MAX_CAUTION");
        // He may close the game here.
        _game.Change((player, _) => Assert.Contains(Assert.Single(player.Notes.Asked), others));
    }

    [Fact]
    public void WhoFindsTheQuestClosedIsToldAndComesBackToTheMenusWithHisStamina()
    {
        var stamina = 0;
        // The quest is begun first and closed right afterwards, so the client sets out for a
        // battle that the server then refuses.
        _game.Begin(Quest);
        _game.Change(
            (player, call) =>
            {
                stamina = player.Point("stamina").current;
                // With a limit of one clear and that clear entered at once, the quest is used up.
                // The server's complaint about this is the error that IsExpected lets pass.
                call.Data.Get<QuestMasterResponseData>(Quest).count_restriction = new() { total = 1 };
                QuestBook.Clear(call, call.Data.Get<QuestMasterResponseData>(Quest));
            }
        );
        Player.See("CONDITION_TIME_AFTER_END");
        Player.Tap("CLOSE");
        Player.See("_menuButton");
        // The stamina must equal what he had before the refusal, and no battle may be left open.
        _game.Change((player, _) => Assert.Equal((stamina, null), (player.Point("stamina").current, player.Battle.battle_id)));
    }

    [Fact]
    public void WithTooFewStonesHeCanOnlyGiveUp()
    {
        _game.Change(static (player, _) => player.Stones = new());
        _game.Begin("quest-main-3-9", "auto", "level", "1");
        Player.See("CONTINUE_NOT_ENOUGH_STONE");
        Player.Wait(1);
        // OK is pressed although the stones don't suffice. The message must still stand a second
        // look later, so the press has bought nothing; only CANCEL leads out.
        Player.PressAt(Sight.MiddleOf(Player.See("OK")));
        Player.Wait(1);
        Player.See("CONTINUE_NOT_ENOUGH_STONE");
        Player.Tap("CANCEL");
        Player.SeeNo(nameof(InGameContinuePopup));
        Player.See("_menuButton");
    }

    [Fact]
    public void WhoLetsTheOfferRunOutHasLostAndPaysNothing()
    {
        _game.Begin("quest-main-3-9", "auto", "level", "1", "stones", "500");
        Player.See(nameof(InGameContinuePopup));
        // Noted while the offer is open. He asks to go on but leaves the reminder unanswered, and
        // the menu must come by itself with the same number of stones.
        var stones = BattleWork.Instance!.GetCurrentStoneCount();
        Player.Tap("OK");
        Player.See("CONTINUE_REMIND");
        Player.See("_menuButton");
        _game.Change((player, _) => Assert.Null(player.Battle.battle_id));
        Assert.Equal(stones, ServiceContainer.WorkManager.UserStoneDataManager.GetCurrentStone(StonePointType.ALL));
    }

    [Fact]
    public void TheOfferKnowsHisStonesAlsoWhenTheServerHasCountedThemSince()
    {
        _game.Begin("quest-main-3-9", "auto", "level", "1", "stones", "500");
        Player.See(nameof(InGameContinuePopup));
        // This time the reminder is confirmed, so stones are really spent.
        Player.Wait(1);
        Player.Tap("OK");
        Player.See("CONTINUE_REMIND");
        Player.Wait(1);
        Player.Tap("OK");
        Player.SeeNo(nameof(InGameContinuePopup));
        Player.Wait(3);
        var left = 0;
        // The server's count is the measure. The client must agree with it right after paying, and
        // again after a login has brought it the stones anew, where a payment subtracted twice
        // would show.
        _game.Change((player, _) => left = player.Stones.current);
        Assert.Equal(left, BattleWork.Instance!.GetCurrentStoneCount());
        Desktop.BattleStart.LogIn(Player);
        Assert.Equal(left, BattleWork.Instance!.GetCurrentStoneCount());
    }
}
