/*
 * Sends requests to start a quest and checks what comes up between the wish and the battle:
 * conditions, limits, stamina, keys, the choice of a party and the consents. QuestStarts holds
 * what its two subclasses share, and they differ in the moment at which the game is played. Quest
 * makes a quest to measure, Start publishes the request, and Shown tells which popup stands at the
 * end. The subclasses call GoHome first where a screen is needed. QuestMarkTests stands apart and
 * looks at the mark on a single party member.
 */
namespace Velto.Tests;

/// <summary>A player of rank 8 with 47 stamina, who wants to start a quest.</summary>
public abstract class QuestStarts(string day) : VeteranTest(day)
{
    private protected static QuestWork Work => ServiceContainer.WorkManager.QuestWork;

    /// <summary>
    /// Null when no popup is open, which some tests take as their proof that a cancel was final.
    /// </summary>
    private protected PopupView? Shown => Only<PopupManagerViewModel>().CurrentPopup;

    /// <summary>
    /// The change goes to a new QuestData built from the player's own, so limits set for one case
    /// do not show in the next quest made from the same id.
    /// </summary>
    private protected static QuestData Quest(string id, Action<QuestData>? change = null)
    {
        var quest = new QuestData(ServiceContainer.WorkManager.UserQuestDataManager.GetData(id));
        change?.Invoke(quest);
        return quest;
    }

    /// <summary>
    /// The first wait lets an earlier popup leave, the second lets the new one arrive before Shown
    /// is read.
    /// </summary>
    private protected void Start(IQuestData quest, BattleJoinType join = BattleJoinType.NORMAL)
    {
        Player.Wait(1);
        Engine.Kernel.Events.Publish(new QuestStartRequestEvent { quest = quest, battleJoinType = join });
        Player.Wait(1);
    }
}

/// <summary>At his own noon the hunt and Spring Tide are open.</summary>
public class QuestStartAtNoonTests() : QuestStarts("2027-03-10T21:10")
{
    [Fact]
    public void TheFirstThingInTheWayOpensItsPopup()
    {
        GoHome();
        // Some quests have two things in the way, and the popup shows which is checked first. This
        // one is used up and also too dear for his stamina, and the count wins. In the same way
        // quest-overtime-4 fails its condition even with its day's count used up. At half price
        // quest-overtime-2 goes through, so its cost lies above his stamina and half of it does
        // not.
        var spent = Quest("quest-overtime-2", static quest => quest.TotalCountLimit = quest.TotalCount = 1);
        // csharpier-ignore
        (IQuestData Quest, BattleJoinType Join, Type Popup)[] cases =
        [
            (Quest("quest-overtime-4", static quest => quest.DayCountLimit = quest.DayCount = 1), BattleJoinType.NORMAL, typeof(QuestConditionCautionPopupView)),
            (Quest("quest-overtime-4"), BattleJoinType.FRIEND, typeof(QuestConditionCautionPopupView)),
            (spent, BattleJoinType.NORMAL, typeof(QuestDayCountCautionPopupView)),
            (spent, BattleJoinType.GROUP, typeof(QuestDayCountCautionPopupView)),
            (spent, BattleJoinType.RECOMMEND_GUILD, typeof(QuestDeckSelectPopupView)),
            (Quest("quest-overtime-2"), BattleJoinType.NORMAL, typeof(QuestStaminaShortPopupView)),
            (Quest("quest-overtime-2"), BattleJoinType.RECOMMEND_NORMAL, typeof(QuestDeckSelectPopupView)), // half price
            (Quest("quest-hunt-1"), BattleJoinType.NORMAL, typeof(QuestDayCountUseConfirmPopupView)),
            (Quest("quest-cupboard-2"), BattleJoinType.NORMAL, typeof(QuestKeyUseConfirmPopupView)),
            (Quest("quest-cupboard-2"), BattleJoinType.ALL, typeof(QuestDeckSelectPopupView)),
            (Quest("quest-cupboard-1"), BattleJoinType.NORMAL, typeof(QuestDeckSelectPopupView)), // its free turn
        ];
        foreach (var (quest, join, popup) in cases)
        {
            Start(quest, join);
            // Id and join type stand on both sides so that a failure names its case.
            Assert.Equal((quest.QuestId, join, popup), (quest.QuestId, join, Shown?.GetType()));
            // Closes the popup, or the next case would find this one still open.
            Back();
        }
    }

    /// <summary>
    /// A score rate or the boost makes the quest open to others even for someone who plays alone,
    /// and a ban on company makes it solo even for someone who likes it. Without any of these the
    /// saved habit stands.
    /// </summary>
    [Fact]
    public void WhereTheQuestDecidesWhoComesTheHabitDoesNotCount()
    {
        GoHome();
        // csharpier-ignore
        (Action<QuestData> Change, AutoMatchingType Habit, AutoMatchingType Expected)[] cases =
        [
            (static _ => { }, AutoMatchingType.CLOSED, AutoMatchingType.CLOSED),
            (static quest => quest.HuntScoreRateId = "rates", AutoMatchingType.SOLO, AutoMatchingType.OPEN),
            (static quest => quest.IsXBoostQuest = true, AutoMatchingType.SOLO, AutoMatchingType.OPEN),
            (static quest => quest.IsMultiForbidden = true, AutoMatchingType.OPEN, AutoMatchingType.SOLO),
        ];
        foreach (var (change, habit, expected) in cases)
        {
            // Saved before the start, because the popup picks its setting when it opens; this also
            // overwrites the habit of the case before.
            Work.SaveAutoMatchingState(habit);
            Start(Quest("quest-overtime-1", change));
            Assert.Equal(expected, Only<QuestDeckSelectPopupViewModel>().AutoMatchingType);
            Back();
        }
    }
}

/// <summary>What stands between the wish to start a quest and its battle.</summary>
public class QuestStartTests() : QuestStarts("2027-03-10")
{
    [Fact]
    public void EachConsentIsAskedOnceAndNoneComesBackAfterACancel()
    {
        GoHome();
        var popups = Heard<RequestPopupEvent>();
        // The limit of 3 adds the question about the day's count to the one about the key, so two
        // consents come before the party.
        Start(Quest("quest-cupboard-2", static quest => quest.DayCountLimit = 3));
        Tap("OK", "USE", "CANCEL");
        Player.Wait(1);
        // All requests since the start are listed, so a consent that returned after the cancel
        // would be a fourth entry.
        Assert.Equal(
            ["QuestDayCountUseConfirmPopup", "QuestKeyUseConfirmPopup", "QuestDeckSelectPopup"],
            popups.Select(static request => request.Popup!.Id)
        );
        Assert.Null(Shown);
    }

    [Fact]
    public void APartyThatIsTooWeakIsRefusedAndAnotherCanBeChosen()
    {
        GoHome();
        var confirmed = Heard<QuestStartDeckConfirmEvent>();
        // Starts with a quest his parties can manage, since the popup has to be open before the
        // harder one is put into it.
        Start(Quest("quest-overtime-1"));
        // Asked only now: none of his parties would do, so the quest itself would be refused.
        Only<QuestDeckSelectPopupViewModel>().QuestData = Quest("quest-overtime-3");
        Tap("OK");
        Player.See("EDIT");
        // Back in the choice of parties the arrow leads to Party 5, which is refused for another
        // reason: nobody is in it.
        Tap("CLOSE", new("_leftArrow", nameof(QuestDeckSelectPopupView)));
        Player.See("Party 5");
        Tap("OK");
        Player.See("QUEST_DECK_EMPTY");
        Tap("CLOSE", "CANCEL");
        Player.Wait(1);
        Assert.Empty(confirmed);
        // The party popup steps aside for each refusal; after the cancel nothing may be left
        // waiting to come back.
        Assert.Empty(Only<PopupManagerViewModel>().StashedPopups!);
    }

    [Fact]
    public void JoiningSomebodyLeavesThePlayersOwnChoiceOfCompanyAlone()
    {
        GoHome();
        // The habit is set to differ from what joining demands: the battle starts as OPEN, and the
        // saved value has to be SOLO still.
        Work.SaveAutoMatchingState(AutoMatchingType.SOLO);
        QuestStartSuccessData? started = null;
        // Alone this quest would be a lesson to him.
        var request = new QuestStartRequestEvent
        {
            quest = Quest("quest-main-1-6"),
            battleId = "his",
            battleJoinType = BattleJoinType.FRIEND,
            callback = success => started = success,
        };
        Engine.Kernel.Events.Publish(request);
        Tap("OK");
        // The request is kept in a variable because this flag is read from it after the start has
        // gone through.
        Assert.False(request.isTutorialQuest);
        // If the callback was not called, started is null and the comparison fails on all three
        // values.
        Assert.Equal(
            ("his", AutoMatchingType.OPEN, BattleJoinType.FRIEND),
            (started?.BattleId, started?.AutoMatchingType, started?.JoinType)
        );
        Assert.Equal(AutoMatchingType.SOLO, Work.GetDefaultAutoMatchingState());
    }

    [Fact]
    public void WhatIsClosedIsClosedAlsoToHelpers()
    {
        GoHome();
        // The same quest is open in the tests at noon; here it is outside its hours, and coming as
        // a friend does not get round that.
        Start(Quest("quest-hunt-1"), BattleJoinType.FRIEND);
        Assert.IsType<SimplePopupView>(Shown);
    }

    [Fact]
    public void ADaysClearsEndWithTheDayAlsoInAnOpenList()
    {
        var quest = new QuestData { DayCountLimit = 1, DayCount = 1 };
        Assert.False(quest.IsDayCountLimitSatisfied);
        // Moves the clock on by 86,400,000 milliseconds, which is one day. The quest object stays
        // the same, so its limit has to be judged by the date at each reading and not once when it
        // is loaded.
        DateUtils.UpdateDiffUnixTime(DateUtils.Now() + 86_400_000);
        Assert.True(quest.IsDayCountLimitSatisfied);
    }

    [Fact]
    public void AListInAPopupComesBackAfterACancel()
    {
        GoHome();
        QuestPopups.Show<QuestListPopupViewModel>(
            Engine.Kernel,
            "QUEST_TITLE_CHARACTER",
            static list => list.QuestDataList = Work.GetCityQuests("city-mossgate")
        );
        // The second tap on the same quest finds it only if the list has come back after the
        // cancel.
        Tap("Begonia Watch", "CANCEL", "Begonia Watch");
        Player.See(nameof(QuestDeckSelectPopupView));
    }

    [Fact]
    public void AShortcutThatWasClosedWithAListOpenClosesByTheBackKeyNextTime()
    {
        GoHome();
        Tap("_questBtn", "_charaQuestBtn");
        Player.See(nameof(QuestADVListCell));
        // The footer leaves the shortcut while its list is still open. Opened again it has to
        // begin with its first buttons, so that one step back is enough to close it.
        Tap(new("Quest", nameof(FooterView)), "_questBtn");
        Player.See("_mainQuestBtn");
        Back();
        Player.See("_questBtn");
        Assert.False(Work.IsShortcutActive());
    }

    [Fact]
    public void AScreenWithoutHeaderDoesNotTakeItFromTheNext()
    {
        GoHome();
        Engine.Kernel.Events.Publish(new HideHeaderEvent { IsHide = true });
        // Opening and closing the shortcut has to restore the header as it was found, not simply
        // show it. The same holds for the event list below, and at the end for a header that was
        // visible.
        Tap(new Target("Quest", nameof(FooterView)), new Target("_closeButton", nameof(QuestShortcutView)));
        Assert.True(Only<HeaderViewModel>().IsHide);
        Engine.Kernel.Container.Controller<HomeController>()!.MoveToEventList();
        Player.See(nameof(EventListView));
        Back();
        Back();
        Assert.True(Only<HeaderViewModel>().IsHide);
        Engine.Kernel.Events.Publish(new HideHeaderEvent { IsHide = false });
        Tap("_questBtn", new Target("_closeButton", nameof(QuestShortcutView)));
        Assert.False(Only<HeaderViewModel>().IsHide);
    }

    [Fact]
    public void AListThatIsAskedForWhileTheLastOneLeavesCanBeUsed()
    {
        GoHome();
        Tap("_questBtn", "_charaQuestBtn");
        Player.See(nameof(QuestADVListCell));
        Player.Wait(1);
        // Both events are published in a row with no wait between them, so the new list is asked
        // for while the old one is still leaving.
        Engine.Kernel.Events.Publish(new QuestContentBackEvent());
        // World and region are left empty before the two slashes; the town alone names the list.
        Engine.Kernel.Events.Publish(new QuestOpenEvent { TargetMapData = new TargetMapData("//city-mossgate", MapContentType.QUEST) });
        Tap("Begonia Watch");
        Player.See(nameof(QuestDeckSelectPopupView));
    }

    [Fact]
    public void StonesThatAreOneTooFewLeadToTheShop()
    {
        GoHome();
        var shop = Heard<ShopOpenEvent>();
        var prices = ServiceContainer.VeltoMasterDataManager.MasterData.common_setting!.data.user;
        // The price equals what he holds, so he is asked whether to use his stones. He declines,
        // and the sum is still there for the second try.
        prices.stamina_recovery_stone_cost = Work.GetUserStoneData().Current;
        Start(Quest("quest-overtime-2"));
        Tap("USE_STONE", "NOT_USE");
        // Now the price is one more than he has, and the same button leads to the shop.
        prices.stamina_recovery_stone_cost++;
        Start(Quest("quest-overtime-2"));
        Tap("USE_STONE");
        Player.See("QUEST_STONE_SHORT");
        Tap("BUY");
        Assert.Single(shop);
    }

    [Fact]
    public void KeysThatAreOneTooFewOpenNothing()
    {
        GoHome();
        var held = Work.GetUserKeyItem("item-wrong-key")!.Quantity;
        // One key more than he holds is the smallest price he cannot pay.
        Start(Quest("quest-cupboard-2", quest => quest.QuestKeyItem = new QuestKeyItemData(quest.QuestKeyItem) { Quantity = held + 1 }));
        Player.See("Not enough of: Wrong Key");
        // Exactly one button must be dead; the others have to stay usable so that he can leave.
        Assert.Single(Shown!.Object.AllBelow<MainButton>(), static button => !button.Button.Interactable);
    }

    [Fact]
    public void OnTheFirstDayTibbLeadsFromTheListToTheStart()
    {
        GoHome();
        var finished = new List<TutorialProgress>();
        var tutorial = Only<TutorialViewModel>();
        // Subscribed before the first tap, so a step finished too early would be caught as well.
        tutorial.FinishProgress.Subscribe(command => finished.Add(command.Argument));
        Tap("_questBtn");
        Player.See("_mainQuestBtn");
        // The step is set before the tutorial view is added, so that the view finds it when it
        // starts.
        tutorial.Progress = TutorialProgress.QUEST_SELECT;
        Engine.Root.AllBelow<QuestView>().First().Object.Add<QuestTutorialView>(); // a veteran's has gone
        Engine.Kernel.Events.Publish(new QuestOpenEvent { TargetMapData = new TargetMapData("//city-mossgate", MapContentType.QUEST) });
        // Each round goes from the words to the arrow and then to the button it points at: first
        // the quest in the list, then OK in the party popup.
        foreach (var (words, button) in ((string, string)[])[("TUTORIAL_QUEST_LIST_0", "Forty Spoons"), ("TUTORIAL_QUEST_LIST_1", "OK")])
        {
            Player.See(words);
            Player.Wait(3);
            Tap(nameof(TutorialMessage));
            Player.See(nameof(TutorialArrow));
            // Holds in the second round too: choosing the quest does not yet finish the step, the
            // OK does.
            Assert.Empty(finished);
            Tap(new Target(button, button == "OK" ? nameof(QuestDeckSelectPopupView) : nameof(QuestListView)));
        }
        Assert.Equal([TutorialProgress.QUEST_SELECT], finished);
    }
}

/// <summary>
/// Compares a member's own attribute with the one that has the advantage in the quest. Equal ones
/// are strong, as fire for fire; wind is weak where water is wanted; earth there gets no mark, nor
/// do light and dark in the cases given.
/// </summary>
public class QuestMarkTests : EngineTest
{
    // csharpier-ignore
    [Theory]
    [
        InlineData(Attribute.FIRE, Attribute.FIRE, "_strong"),
        InlineData(Attribute.WIND, Attribute.WATER, "_weak"),
        InlineData(Attribute.EARTH, Attribute.WATER, null)
    ]
    [
        InlineData(Attribute.LIGHT, Attribute.NONE, null),
        InlineData(Attribute.DARK, Attribute.NONE, null),
        InlineData(Attribute.DARK, Attribute.LIGHT, null)
    ]
    public void ACharacterIsMarkedStrongOrWeakForAQuest(Attribute own, Attribute advantageous, string? mark)
    {
        var mamp = Engine.Root.AddChild<QuestDeckSelectMamp>();
        mamp.SetAttribute(own, advantageous);
        // With no image enabled this gives null, the unmarked case; with both marks enabled at
        // once SingleOrDefault throws, so that fails too.
        Assert.Equal(mark, mamp.Object.AllBelow<Image>().SingleOrDefault(static image => image.Enabled)?.Object.Name);
    }
}
