using Velto.Content;
using Velto.Server;
using static Velto.TutorialProgress;

namespace Velto.Tests;

/// <summary>A new player's first day, tapped through against the real services.</summary>
public class FirstDayTests : GameTest
{
    // A refusal after which the player stays where he is.
    const string STAYS = "shop.out_of_term";

    const string FIRST_NODE = "node-4";

    readonly FirstDayServices _services = new(); // the game asks for them as soon as it starts
    readonly ScriptedPlayer _player;
    bool _isFailing;

    public FirstDayTests() => _player = new(Engine) { Patience = 120 };

    // No pictures were made for the screens to show.
    protected override bool IsExpected(string error) =>
        ScantWorld.IsLacking(error) || _isFailing && (error.StartsWith("[API]") || error.Contains("progress send error"));

    public override void Dispose()
    {
        try
        {
            base.Dispose();
        }
        finally
        {
            _services.Dispose();
        }
    }

    TutorialProgress Progress => Only<TutorialViewModel>().Progress;

    [Fact]
    public void AllStepsComeInTheirOrderAndLeaveTheirMarks()
    {
        _player.Tap("TITLE_TAP_TO_START");
        PlayUntil(END);
        Tap("OK", "DOWNLOAD_MAX_BUTTON", "CANCEL", "DOWNLOAD_MINIMUM_BUTTON");
        _player.See(nameof(Logincampaign));

        _services.Change(player =>
        {
            Assert.Equal(
                Enumerable.Range(1, 16).Select(step => $"{(TutorialProgress)step}"),
                player.Tutorials.Select(step => step.tutorial_id)
            );
            Assert.Equal(("Wren", 2), (player.Base.name, player.Rank));
            Assert.True(player.IsCleared("quest-main-1-2"));
            Assert.Contains(
                player.Weapons.Single(weapon => weapon.level > 1).active_skill,
                skill => skill.skill_id == "skill-charge-mid-r-li-phy-12"
            );
        });
        Assert.True(ServiceContainer.WorkManager.UserTrophyDataManager.GetData(VeltoConfig.TUTORIAL_MISSION_ID)!.IsComplete);
        Assert.All(Engine.Root.AllBelow<FooterButtonView>(), button => Assert.True(button.Button.Enabled));
        Assert.False(TutorialView.Instance!.IsTutorialShowing());
    }

    [Fact]
    public void ARestartAtAnyStepGoesOnThereOrAtWhatLeadsToIt()
    {
        var earlier = new Dictionary<TutorialProgress, TutorialProgress>
        {
            [ADV0] = NONE,
            [BATTLE0] = ADV0,
            [NAME_EDIT] = ADV1,
            [BATTLE1] = ADV2,
            [QUEST_SELECT] = DECK_EDIT,
            [BATTLE2] = DECK_EDIT,
        };
        _player.Tap("TITLE_TAP_TO_START");
        for (var step = NONE; step < END; step++)
        {
            PlayUntil(step);
            Restart();
            var expected = earlier.GetValueOrDefault(step, step);
            _player.See(SignOf(expected));
            Assert.Equal(expected, Progress);
        }
        PlayUntil(END);
        Restart();
        _player.See(nameof(Logincampaign));
    }

    [Fact]
    public void AFailedDownloadCanBeGivenUpOrRepeated()
    {
        _player.Tap("TITLE_TAP_TO_START");
        _player.See("ARROW_AND_START");
        using (_services.Spoil(FirstDayServices.FIRST))
        {
            _player.Tap("ARROW_AND_START");
            _player.Tap("CANCEL");
        }
        _player.Tap("TITLE_TAP_TO_START");
        _player.See("ARROW_AND_START");
        using (_services.Spoil(FirstDayServices.FIRST))
        {
            _player.Tap("ARROW_AND_START");
            _player.See("CANCEL");
        }
        _player.Tap("OK");
        _player.See(SignOf(ADV0));
    }

    [Fact]
    public void ANameThatIsRefusedIsAskedForAgain()
    {
        BeginAt(ADV1);
        PlayUntil(NAME_EDIT);
        Name("   ");
        _player.Tap(new("OK", nameof(SimplePopupView)));
        _player.See(SignOf(NAME_EDIT));
        Assert.Contains("profile.name.invalid_length", TakeError());
        PlayUntil(PV);
        Assert.Equal("Wren", ServiceContainer.WorkManager.UserProfileDataManager.GetMyName());
    }

    [Fact]
    public void ARecommendationThatIsRefusedIsPointedAtAgain()
    {
        BeginAt(DECK_EDIT);
        _isFailing = true;
        _services.Mischief.Begin(Mischief.Fate.Refuse, "deck.edit", STAYS);
        TakeRecommendation();
        _player.See("SHOP_OUT_OF_TERM");
        _services.Mischief.Recover();
        _player.Tap(new("OK", nameof(SimplePopupView)));
        PlayUntil(QUEST_SELECT);
    }

    [Fact]
    public void TheFilmStandsStillWhileThePlayerIsAskedAndEndsByItself()
    {
        BeginAt(PV);
        _player.Tap("MOVIE_SKIP");
        var film = Engine.Root.AllBelow<MoviePlayer>().Single();
        var time = film.Time;
        _player.Wait(FirstDayServices.FILM_SECONDS + 1);
        Assert.Equal((time, PV), (film.Time, Progress));
        _player.Tap("CANCEL");
        _player.See(SignOf(ADV2));
    }

    [Theory]
    [InlineData(".webp", null)]
    [InlineData(".webp", "no film")]
    [InlineData(".ogg", "no sound")]
    public void WithoutAFilmTheDayGoesOn(string ending, string? content)
    {
        var file = _services.FileOf(Opening.PATH + ending);
        if (content is null)
            File.Delete(file);
        else
            File.WriteAllText(file, content);
        BeginAt(PV);
        _player.See(SignOf(ADV2));
        Assert.StartsWith("movie error", TakeError());
        Assert.False(TutorialView.Instance!.IsTutorialShowing());
    }

    [Fact]
    public void TheDayCanBeFinishedAlthoughReportsAreLost()
    {
        _isFailing = true;
        BeginAt(ADV3);
        _services.Mischief.Begin(Mischief.Fate.Refuse, "tutorial.progress", STAYS);
        PlayUntil(ENHANCE);
        Engine.TurnUntil(() => _services.Mischief.HasStruck, "the report");
        _services.Mischief.Recover();
        PlayUntil(END);
    }

    [Theory]
    [InlineData(Mischief.Fate.Lose)]
    [InlineData(Mischief.Fate.Refuse)]
    public void APolishThatFailsIsTriedAgainAndPaysOnce(Mischief.Fate fate)
    {
        _isFailing = true;
        BeginAt(ENHANCE);
        _services.Mischief.Begin(fate, "weapon.enhance", STAYS);
        Polish();
        _player.See(nameof(SimplePopupView));
        Assert.Equal(ENHANCE, Progress);
        _services.Mischief.Recover();
        Tap(new Target("OK", nameof(SimplePopupView)));
        if (fate == Mischief.Fate.Refuse)
            ChooseBucket();
        PraiseThePolish();
        _player.See(SignOf(EVOLVE_TREE));
        _services.Change(player =>
        {
            Assert.Equal(19, player.Weapons.Max(static weapon => weapon.level));
            Assert.DoesNotContain(player.Items, static item => item is { item_id: "item-bucket-of-elbow-grease", quantity: > 0 });
        });
    }

    [Fact]
    public void ASkillWhoseCallFailsIsTriedAgain()
    {
        _isFailing = true;
        BeginAt(ENHANCE);
        PlayUntil(EVOLVE_TREE);
        _services.Mischief.Begin(Mischief.Fate.Refuse, "weapon.updateSkillTree", STAYS);
        OpenTree();
        LearnFirstSkill();
        _player.See(nameof(SimplePopupView));
        Assert.Equal(EVOLVE_TREE, Progress);
        _services.Mischief.Recover();
        Tap(new Target("OK", nameof(SimplePopupView)));
        ChooseFirstSkill();
        Read("TUTORIAL_EVOLVE_TREE_5");
        Assert.Equal(DECK_EDIT, Progress);
    }

    [Theory]
    [InlineData("tutorial.startBattle", Mischief.Fate.Lose)]
    [InlineData("tutorial.startBattle", Mischief.Fate.Refuse)]
    [InlineData("tutorial.resultBattle", Mischief.Fate.Lose)]
    [InlineData("tutorial.resultBattle", Mischief.Fate.Refuse)]
    public void ABattleWhoseCallFailsGoesOnOrBeginsAgainAndPaysOnce(string call, Mischief.Fate fate)
    {
        _isFailing = true;
        BeginAt(ENHANCE);
        PlayUntil(QUEST_SELECT);
        _services.Mischief.Begin(fate, call, STAYS);
        Play(QUEST_SELECT);
        new GuidedFighter(_player).FightUntil(() => _services.Mischief.HasStruck);
        if (fate == Mischief.Fate.Refuse)
        {
            _player.See("SHOP_OUT_OF_TERM");
            _services.Mischief.Recover();
            Tap("CLOSE", "TITLE_TAP_TO_START");
            _player.See(SignOf(DECK_EDIT));
        }
        else
        {
            // The battle asks again by itself.
            _services.Mischief.Recover();
            Play(BATTLE2);
        }
        PlayUntil(END);
        _services.Change(player => Assert.Equal(1, player.Quests.Single(quest => quest.quest_id == "quest-main-1-2").clear_count.total));
    }

    [Theory]
    [InlineData(BATTLE0, "3/3", ADV0)]
    [InlineData(BATTLE1, "2/2", ADV2)]
    public void ARestartInTheMiddleOfALessonLeavesNoArrowBehind(TutorialProgress battle, string wave, TutorialProgress story)
    {
        _player.Tap("TITLE_TAP_TO_START");
        PlayUntil(battle);
        new GuidedFighter(_player).FightUntil(() => IsSeen(nameof(TutorialArrow)) && IsSeen(wave));
        Restart();
        _player.See(SignOf(story));
        Assert.False(TutorialView.Instance!.IsTutorialShowing());
        PlayUntil(battle + 1);
    }

    bool IsSeen(string what) => _player.Sight.Find(what) is not null;

    [Fact]
    public void AFullDownloadThatFailsEndsTheDayWithTheMinimum()
    {
        BeginAt(END_HOME);
        PlayUntil(END);
        using var gone = _services.Spoil(FirstDayServices.LATER);
        Tap("OK", "DOWNLOAD_MAX_BUTTON", "DOWNLOAD_MAX_BUTTON", "OK", "CANCEL");
        _player.See(nameof(Logincampaign));
    }

    [Fact]
    public void WhoBringsNoAccountAfterAllComesBackToTheTerms()
    {
        Tap("TITLE_TAP_TO_START", "DATA_TAKE_OVER");
        _player.See("PASSCODE_INPUT_DESCRIPTION");
        Tap("CANCEL", "DATA_TAKE_OVER");
        _player.See("PASSCODE_INPUT_DESCRIPTION");
        _player.Type("nobody123", "_inputUserId");
        _player.Type("password123", "_inputPassword");
        Tap("OK");
        _player.See("PASSCODE_INPUT_ERROR_DESCRIPTION");
        Tap("OK", "CANCEL", "ARROW_AND_START");
        _player.See(SignOf(ADV0));
    }

    [Theory]
    [InlineData("NO", 0), InlineData("YES", 1)]
    public void WhoTellsHisFriendsGetsAGiftAndEitherWayTheDayEnds(string answer, int gifts)
    {
        _services.OfferStonesForTelling(77);
        BeginAt(END_HOME);
        PlayUntil(END);
        Tap("OK");
        _player.See("You get 77 stones");
        Tap(answer);
        if (gifts > 0)
        {
            _player.See("The gull has it");
            Tap("_closeButton");
        }
        Tap("DOWNLOAD_MINIMUM_BUTTON");
        _player.See(nameof(Logincampaign));
        _services.Change(player => Assert.Equal(gifts, player.Notes.Presents.Count(present => present.Reward.Quantity == 77)));
    }

    // ---- the player

    /// <summary>The services know of the step before this one only.</summary>
    void BeginAt(TutorialProgress step)
    {
        _player.Tap("TITLE_TAP_TO_START");
        _player.See(SignOf(NONE));
        _services.Change(player =>
            player.Tutorials.Add(
                new()
                {
                    tutorial_id = $"{step - 1}",
                    clear = true,
                    time = new(),
                }
            )
        );
        if (step > ADV3)
            _services.Clear("quest-main-1-1"); // as reading that story does
        Restart();
        Engine.TurnUntil(() => Progress >= step, $"the step {step}");
    }

    // All that the tutorial knows comes from the services at each login, so the title is as good as a new process.
    void Restart()
    {
        Engine.TurnUntil(() => ServiceContainer.WorkManager.TutorialWork.WorkStatus == WorkStatus.IDLE, "the last report");
        Engine.Kernel.Events.Publish(new ClearPopupEvent());
        var isThere = false;
        VeltoSceneManager.LoadTitleScene(null, () => isThere = true);
        Engine.TurnUntil(() => isThere, "the title");
        _player.Tap("TITLE_TAP_TO_START");
    }

    static string SignOf(TutorialProgress step) =>
        step switch
        {
            NONE => "TERMS_POPUP_BODY",
            ADV0 => "Last ferry of the evening",
            ADV1 => "and down it went",
            ADV2 => "stopped in a flower bed",
            ADV3 => "A few spoons are safe",
            ADV4 => "dropped a note",
            NAME_EDIT => "NAME_INPUT_BODY",
            PV => "MOVIE_SKIP",
            BATTLE0 => "Forty duns came up the beach.",
            BATTLE1 or BATTLE2 => $"TUTORIAL_{step}_WAVE1_START_WAVE_0",
            ENHANCE => "TUTORIAL_CULTIVATION_MENU_0",
            EVOLVE_TREE => "TUTORIAL_EVOLVE_TREE_0",
            DECK_EDIT => "TUTORIAL_DECK_0",
            QUEST_SELECT => "TUTORIAL_QUEST_MAP_0_0",
            MISSION_GET => "TUTORIAL_MISSION_0",
            END_HOME => "TUTORIAL_END_HOME_0",
            END => "TUTORIAL_END_POPUP_TITLE",
            _ => throw new ArgumentOutOfRangeException(nameof(step), step, "This step has no sign."),
        };

    void PlayUntil(TutorialProgress goal)
    {
        for (var step = Progress; ; step++)
        {
            _player.See(SignOf(step));
            _player.SeeNo(nameof(LoadingTransitionDownLoad));
            Assert.Equal(step, Progress);
            if (step == goal)
                return;
            Play(step);
        }
    }

    void Play(TutorialProgress step)
    {
        switch (step)
        {
            case NONE:
                Tap("ARROW_AND_START");
                break;
            case ADV0 or ADV1 or ADV2 or ADV3 or ADV4:
                Tap("ADV_SKIP", new("OK", nameof(ADV3dSummary)));
                break;
            case NAME_EDIT:
                Name("Wren");
                break;
            case PV:
                Tap("MOVIE_SKIP", "OK");
                break;
            case BATTLE0 or BATTLE1 or BATTLE2:
                new GuidedFighter(_player).FightUntil(() => Progress != step);
                break;
            case ENHANCE:
                Polish();
                PraiseThePolish();
                break;
            case EVOLVE_TREE:
                OpenTree();
                LearnFirstSkill();
                Read("TUTORIAL_EVOLVE_TREE_5");
                Tap(new Target("OK", nameof(SkillTreeCompletedPopupView)));
                Read("TUTORIAL_EVOLVE_TREE_6");
                Tap(new Target("Party", nameof(FooterView)));
                break;
            case DECK_EDIT:
                TakeRecommendation();
                Read("TUTORIAL_DECK_3");
                Read("TUTORIAL_DECK_4");
                Tap(new Target("Quest", nameof(FooterView)));
                break;
            case QUEST_SELECT:
                Read("TUTORIAL_QUEST_MAP_0_0");
                Read("TUTORIAL_QUEST_MAP_0_1");
                Tap("The Lysse Shallows");
                Read("TUTORIAL_QUEST_MAP_1_0");
                Read("TUTORIAL_QUEST_MAP_1_1");
                Tap("city-mossgate");
                Read("TUTORIAL_QUEST_LIST_0");
                Tap("Forty Spoons");
                Read("TUTORIAL_QUEST_LIST_1");
                Tap("OK");
                break;
            case MISSION_GET:
                Read("TUTORIAL_MISSION_0");
                Assert.NotNull(_player.Sight.CoverOf(_player.See("_menuButton")));
                Tap("_missionBtn");
                Read("TUTORIAL_MISSION_1");
                Tap(new("_acceptButton", Number: 1), "OK");
                Read("TUTORIAL_MISSION_2");
                Tap("Home");
                break;
            case END_HOME:
                Read("TUTORIAL_END_HOME_0");
                Read("TUTORIAL_END_HOME_1");
                break;
        }
    }

    void Polish()
    {
        Read("TUTORIAL_CULTIVATION_MENU_0");
        Tap("WEAPON_ENHANCE");
        Read("TUTORIAL_ENHANCE_0");
        Tap(new Target(nameof(WeaponEnhanceBaseCellView), Number: 1));
        Read("TUTORIAL_ENHANCE_1");
        Tap(new Target("OK", nameof(WeaponEnhanceSelectBaseView)));
        ChooseBucket();
    }

    void ChooseBucket()
    {
        Read("TUTORIAL_ENHANCE_2");
        Tap(
            new(nameof(WeaponEnhanceMaterialItemCellView), Number: 1),
            new("OK", nameof(WeaponEnhanceSelectMaterialsView)),
            new("OK", nameof(WeaponEnhanceConfirmPopupView))
        );
    }

    void PraiseThePolish()
    {
        Read("TUTORIAL_ENHANCE_3");
        Read("TUTORIAL_ENHANCE_4");
        Tap(new Target(nameof(HexaButton), nameof(WeaponEnhanceResultPopupView)));
    }

    void OpenTree()
    {
        Read("TUTORIAL_EVOLVE_TREE_0");
        Read("TUTORIAL_EVOLVE_TREE_1");
        Tap(new Target(nameof(SkillTreeCellView), Number: 1), new("OK", nameof(SkillTreeSelectBaseView)));
    }

    void LearnFirstSkill()
    {
        Read("TUTORIAL_EVOLVE_TREE_2");
        Read("TUTORIAL_EVOLVE_TREE_3");
        ChooseFirstSkill();
    }

    void ChooseFirstSkill()
    {
        _player.See(nameof(TutorialArrow));
        Tap(FIRST_NODE);
        Read("TUTORIAL_EVOLVE_TREE_4");
        Tap(new Target("OK", nameof(SkillTreeCompleteConfirmPopupView)));
    }

    void TakeRecommendation()
    {
        Read("TUTORIAL_DECK_0");
        Tap("RECOMMEND_PARTY_BUTTON_LABEL");
        Read("TUTORIAL_DECK_1");
        Read("TUTORIAL_DECK_2");
        Tap("OK");
    }

    void Name(string name)
    {
        Tap("_inputField");
        Engine.Root.AllBelow<TextInput>().Single().Text = "";
        _player.Type(name);
        Tap("OK");
    }

    void Read(string text)
    {
        _player.See(text);
        _player.Wait(0.2f);
        Tap(nameof(TutorialMessage));
    }

    void Tap(params Target[] targets)
    {
        foreach (var target in targets)
        {
            _player.Tap(target);
            _player.Wait(0.5f);
        }
    }
}
