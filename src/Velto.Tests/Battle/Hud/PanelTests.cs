/*
 * Single battle widgets are placed on an otherwise empty page and fed through their own change
 * methods, with no battle behind them. A test adds its widget, sends it values, lets the scripted
 * player pass time or tap, and then reads sizes, alphas, fills, sprites and texts. Many cases send
 * a second change while the first is still moving, since what an unfinished animation leaves
 * behind is what they look for. The last test draws nothing and compares the game's skill tables
 * with the icon settings.
 */
using Velto.Server;
using Velto.Workshop;
using static Velto.SkillEffectType;
using static Velto.Workshop.BattlePanels;
using Attribute = Velto.Attribute;

namespace Velto.Tests;

/// <summary>The battle's gauges, cards, icons, numbers and log, with nobody on the field.</summary>
public class PanelTests : EngineTest
{
    readonly ScriptedPlayer _player;
    readonly SceneObject _page;

    public PanelTests()
    {
        var stage = ScreenStage.Open(nameof(BattlePanels), "Words");
        _player = stage.Player;
        _page = ((Component)stage.Shown).Object;
        _player.Wait(2);
    }

    /// <summary>
    /// Both lookups are taken for granted, so a child that was renamed ends the test with a null
    /// reference and not with a failed comparison.
    /// </summary>
    static Image Picture(Component within, string name) => within.Object.Find(name)!.Get<Image>()!;

    /// <summary>
    /// Gives the width of each bar as a share of the whole gauge, rounded to two places. The bar
    /// that empties last comes first.
    /// </summary>
    static float[] Shares(BossHpGauge gauge) =>
        [
            .. gauge
                .Object.AllBelow<Image>()
                .Where(static image => image.Object.Name == "_mainGaugeList")
                .Select(bar => MathF.Round(bar.Object.Size.X / gauge.Object.Size.X, 2)),
        ];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheRankRisesWhenItsBarIsFull(bool isSkipped)
    {
        var gauge = _page.AddChild<ResultPlayerExpGauge>();
        // RankExp is what the battle earned, not the new total. The player starts with 10, which
        // is 10 short of the 20 for rank 2; 10 + 60 = 70 passes 20 and 50, giving rank 3 with 30
        // left to 100.
        var result = new BattleResult
        {
            Rank = 3,
            RankExp = 60,
            IsRankUp = true,
            RankExpTable = new()
            {
                [1] = 0,
                [2] = 20,
                [3] = 50,
                [4] = 100,
            },
            MyBeforeProfile = new ProfileData
            {
                Rank = 1,
                Exp = new UserPointData { Current = 10 },
            },
        };
        gauge.Setup(new() { data = result });
        Assert.Equal(("Rank 1", "10 to go"), Shown());
        if (isSkipped)
            gauge.SkipGaugeEffect();
        else
            gauge.StartGaugeTween();
        // Skipping must show the final rank at once, so no time passes in that case.
        _player.Wait(isSkipped ? 0 : 1);
        Assert.Equal(("Rank 3", "30 to go"), Shown());

        (string, string) Shown() => (TextOf("_rankText"), TextOf("_restExpText"));
        string TextOf(string name) => gauge.Object.Find(name)!.Get<Label>()!.Text;
    }

    /// <summary>
    /// One hit point over 250,000 adds a second bar, and 900,000 makes three. The ratio is spread
    /// over the bars: 0.9 of three is 2.7, so two are full and the third stands at 0.7, while 0.2
    /// of three leaves 0.6 in the first alone.
    /// </summary>
    [Theory]
    [InlineData(250_000, new[] { 0.4f }, new[] { 0.4f })]
    [InlineData(250_001, new[] { 1f }, new[] { 1f, 1 })]
    [InlineData(400_000, new[] { 0.6f, 0.5f }, new[] { 1f, 0 })]
    [InlineData(900_000, new[] { 0.3f }, new[] { 0.9f, 0, 0 })]
    [InlineData(900_000, new[] { 0.1f, 0.9f }, new[] { 1, 1, 0.7f })]
    [InlineData(900_000, new[] { 0.5f, 0.9f, 0.2f }, new[] { 0.6f, 0, 0 })]
    [InlineData(6_000_000, new[] { 1f, 0 }, new[] { 0f, 0, 0, 0, 0, 0 })]
    public void ABossHasBarsByHisHitPointsAndLosesThemFromTheTop(int full, float[] ratios, float[] expected)
    {
        var gauge = _page.AddChild<BossHpGauge>();
        // Another boss with far more hit points is shown first and then forgotten, so bars or
        // movements left over from him would spoil the counts below.
        gauge.ChangeValue(10, 3_000_000);
        gauge.Forget();
        foreach (var ratio in ratios)
        {
            gauge.ChangeValue(MathF.Round(full * ratio), full);
            // Three frames are too few for the bar to arrive, so the next value meets it while it
            // is still moving.
            _player.Frames(3);
        }
        _player.Wait(4);
        Assert.Equal(expected, Shares(gauge));
        Assert.False(gauge.IsHpGaugeTweening());
        // The gauge behind must come to rest at the highest bar that is not empty, such as 0.7 for
        // 1, 1, 0.7, and at 0 when nothing is left.
        Assert.Equal(
            expected.LastOrDefault(static share => share > 0),
            Picture(gauge, "_behindGauge").Object.Size.X / gauge.Object.Size.X,
            0.01f
        );
    }

    [Fact]
    public void AWindUpThatWasCutShortLeavesNothingToTheNext()
    {
        var gauge = _page.AddChild<FieldChargeGauge>();
        var bar = Picture(gauge, "_mainGauge");
        gauge.StartGauge(1, true);
        _player.Frames(2);
        // The wind-up of one second is stopped after two frames. If its animation lived on, the
        // fill would have risen again by the time it is read.
        gauge.ResetGauge();
        _player.Wait(2);
        Assert.Equal((0, 0), (bar.Fill, gauge.Object.Alpha));
        gauge.StartGauge(75, true);
        _player.Wait(1);
        // One second of 75 is about 0.013. Anything left of the shorter wind-up would push the
        // fill far beyond this range.
        Assert.InRange(bar.Fill, 0.01f, 0.03f);
        Assert.Equal(1, gauge.Object.Alpha);
    }

    [Fact]
    public void GaugesAndTheirNumbersChangeWithoutTakingMemory()
    {
        var card = _page.AddChild<MyCharaStatus>();
        var field = _page.AddChild<FieldMyCharaStatus>();
        card.OnSetupChara();
        // The first round takes the memory that is needed only once, and the second is measured
        // with other numbers, so that texts already made cannot hide an allocation.
        Play(1);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Play(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        _player.Wait(10);
        // The last step is 189, so the hit points are 3000 + 189, and 189 / 256 = 0.738 reads 73%
        // because the share is cut off, not rounded. The wait before gives running numbers time to
        // arrive.
        Assert.Equal(["3,189", "73%"], card.Object.AllBelow<Label>().Select(static label => label.Text));

        void Play(int first)
        {
            for (var step = first; step < first + 90; step++)
            {
                // As a span, the pair needs no array on the heap, which would otherwise be counted
                // against the widgets.
                foreach (var status in (ReadOnlySpan<CharaStatusBase>)[card, field])
                {
                    status.ChangeHp(3000 + step, 4000);
                    status.ChangeKp(step / 2);
                    status.ChangeSp(step / 256f);
                }
                Engine.Turn(4);
            }
        }
    }

    [Fact]
    public void TheCardOfOneWhoRisesOnTheFieldIsLitAndTakesTapsAgain()
    {
        var card = _page.AddChild<MyCharaStatus>();
        var cover = Picture(card, "_activeColorCover");
        var taps = 0;
        card.onChangeCharacter += () => taps++;
        card.OnChangeActiveCharacter(true);
        // Death puts the cover out and makes the card ignore taps, though it is still the active
        // one.
        card.ChangeIsDead(true);
        _player.PressAt(default);
        Assert.Equal((false, 0), (cover.Enabled, taps));
        // The hit points arrive before the news that he has risen, so the card changes them while
        // it still counts as dead.
        card.ChangeHp(250, 1000);
        card.ChangeIsDead(false);
        _player.PressAt(default);
        _player.Wait(1);
        Assert.Equal((true, 1), (cover.Enabled, taps));
        // A movement still running on the cover could change it again after this check.
        Assert.False(Tween.Runs(cover));
    }

    [Fact]
    public void WhoIsSealedWhenHisSpAreFullReadsThatHeMustWait()
    {
        var card = _page.AddChild<MyCharaStatus>();
        var field = _page.AddChild<FieldMyCharaStatus>();
        // Full SP alone are not enough to be ready: as long as the attack has not been declared
        // executable, the mark says wait.
        Show(static status => status.ChangeSp(1));
        Assert.Equal("wait", Marks());
        Show(static status => status.ChangeExecutableSpAttack(true));
        Assert.Equal("ready", Marks());
        Show(static status => status.ChangeExecutableSpAttack(false));
        // Death hides both marks but must not lose what lies beneath, since after rising the same
        // full SP and the same ban give "wait" again.
        Show(static status => status.ChangeIsDead(true));
        Assert.Equal("", Marks());
        Show(static status => status.ChangeIsDead(false));
        Assert.Equal("wait", Marks());

        void Show(Action<CharaStatusBase> change)
        {
            change(card);
            change(field);
        }

        // Reads the mark from the card and insists that the figure on the field shows the same
        // one, so each check covers both widgets.
        string Marks()
        {
            var isReady = Picture(card, "_executableImage").Enabled;
            var waits = Picture(card, "_waitImage").Enabled;
            Assert.Equal((isReady, waits), (Picture(field, "_spMaxIcon").Enabled, Picture(field, "_spWaitIcon").Enabled));
            return isReady ? "ready"
                : waits ? "wait"
                : "";
        }
    }

    [Fact]
    public void ABossesIconsCloseTheirGapsAlsoWhileTheyAreStillSlidingIn()
    {
        var row = _page.AddChild<BossStatusBuffIcons>();
        row.ChangeBuff(Buffs(POISON, BLIND, CURSE));
        // The second change follows without a frame between, so the icons are still on their way.
        // Poison leaves, the two that stay move up, and the new one comes last, at 30, 90 and 150.
        row.ChangeBuff(Buffs(BLIND, CURSE, BURN));
        _player.Wait(1);
        var places = row
            .Object.AllBelow<FieldBuffIcon>()
            .Select(static icon => (icon.Status.Effect, icon.Object.Offset.X))
            .OrderBy(static place => place.X);
        Assert.Equal([(BLIND, 30), (CURSE, 90), (BURN, 150)], places);
        // No list counts as an empty one, and the icons are gone at once, without a frame passing.
        row.ChangeBuff(null);
        Assert.Empty(row.Object.AllBelow<FieldBuffIcon>());
    }

    [Fact]
    public void AnIconBlinksByTheTimeOfTheBattleAndStopsWhenItsEffectIsLengthenedInPlace()
    {
        var row = _page.AddChild<BossStatusBuffIcons>();
        // An end time of one tick is as good as over, so the icon blinks right away.
        var poison = new BuffStatus { Effect = POISON, EndTime = 1 };
        row.ChangeBuff([poison]);
        var icon = row.Object.Find("_iconCanvasGroup")!;
        _player.Wait(0.2f);
        Assert.True(icon.Alpha < 1);
        // The same object is changed and handed over again, so the row cannot notice the new end
        // by comparing references.
        poison.EndTime = 6 * TimeSpan.TicksPerSecond;
        row.ChangeBuff([poison]);
        _player.Wait(2); // between two waves the battle's time stands still
        Assert.Equal(1, icon.Alpha);
        // Once the battle's clock runs, 1.2 seconds bring the rest from 6 down to 4.8 seconds,
        // which is near enough to the end to blink.
        BattleDateTime.StartTime();
        _player.Wait(1.2f);
        Assert.True(icon.Alpha < 1);
    }

    [Fact]
    public void InTheBackTimeStandsStillAndNoIconBlinks()
    {
        var card = _page.AddChild<MyCharaStatus>();
        card.OnChangeActiveCharacter(false);
        card.ChangeBuff([new BuffStatus { Effect = POISON, EndTime = 1 }]);
        var icon = card.Object.Find("_iconCanvasGroup")!;
        _player.Wait(0.2f);
        Assert.Equal(1, icon.Alpha);
        card.OnChangeActiveCharacter(true);
        _player.Wait(0.2f);
        Assert.True(icon.Alpha < 1);
        card.OnChangeActiveCharacter(false);
        // No frame passes here: going to the back must restore full opacity itself, or the icon
        // would stay as faint as the blink left it.
        Assert.Equal(1, icon.Alpha);
    }

    /// <summary>
    /// A name is a key, with a word for up or down behind it where one is given. Some effects
    /// borrow the key of another, so the delay reads as regeneration going down, while
    /// DAMAGE_RESIST_UP has a text of its own and gets no suffix.
    /// </summary>
    [Theory]
    [InlineData(SPECIAL_DELAY, "SPECIAL_REGENERATION", "DOWN", false)]
    [InlineData(SCORE_BONUS_UP, "SCORE_BONUS", "UP", false)]
    [InlineData(DAMAGE_RESIST_UP, "DAMAGE_RESIST_UP", null, true)]
    [InlineData(WATER_RESIST_UP, "RESIST", "UP", true)]
    [InlineData(POISON, "POISON", null, false)]
    public void AnEffectIsNamedAndRisesOrSinks(SkillEffectType effect, string key, string? suffix, bool rises)
    {
        var text = _page.AddChild<InGameBuffDebuffEffectText>();
        text.Show(effect, true);
        _player.Wait(1);
        Assert.Equal(I18nHelper.Get(key) + (suffix is null ? "" : I18nHelper.Get(suffix)), text.Object.AllBelow<Label>().First().Text);
        Assert.Equal(rises, text.Object.Offset.Y > 0);
    }

    [Theory]
    [InlineData(530, true)]
    [InlineData(-530, true)]
    [InlineData(560, false)]
    public void AnEffectsNameIsSeenWholeOrNotAtAll(float x, bool isSeen)
    {
        var text = _page.AddChild<InGameBuffDebuffEffectText>();
        text.Object.Offset = new(x, 0);
        text.Show(PHYSICAL_DEFENSE_UP, false);
        var label = text.Object.AllBelow<Label>().First();
        // This is how far the middle of the text lies past the edge of the screen, negative while
        // inside. To be whole it must lie at least half the text's width inside, and to be hidden
        // at least as far outside, with one unit of tolerance.
        var beyond = Math.Abs(label.Object.WorldPosition.X) - Screen.Size.X / 2;
        Assert.True((isSeen ? -beyond : beyond) >= label.TextSize.X / 2 - 1);
    }

    [Fact]
    public void ATextEmergesFromTheLeftAndAnswersOnce()
    {
        var label = _page.AddChild<Label>();
        var answers = 0;
        label.Run(TextAnimation.RandomTextAnimation(label, "wave", 1, () => answers++));
        // Letters that are not settled yet are random and parted by commas. One more settles in
        // each frame, so four letters go through five states, and the first is there before any
        // frame has passed.
        foreach (var expected in new[] { "^.,.,.,.$", "^w.,.,.$", "^wa.,.$", "^wav.$", "^wave$" })
        {
            Assert.Matches(expected, label.Text);
            _player.Frames(1);
        }
        Assert.Equal(1, answers);
    }

    [Fact]
    public void ASpecialNumberThatIsUsedAgainAtOnceIsNotFadedByItsLastUse()
    {
        var number = _page.AddChild<InGameSpecialNumberEffectText>();
        var hit = new SkillEffectTargetData(SkillUserType.ENEMY, SkillUserType.HELPER) { state = DamageState.NORMAL_DAMAGE };
        number.ShowFieldEnemy(hit, 123456);
        // The number must have finished and been released before it is used again; the risk is a
        // fade of the first use that still runs into the second.
        _player.Await(() => !number.IsUse, "see it end");
        number.ShowFieldEnemy(hit, -70);
        _player.Wait(0.3f);
        Assert.InRange(number.Object.Find("_canvasGroup")!.Alpha, 0.95f, 1);
        // The minus sign is not drawn, and of the six digits used before, only two may stay
        // enabled.
        Assert.Equal(
            ["damage_special_7", "damage_special_0"],
            number.Object.AllBelow<Image>().Where(static image => image.Enabled).Select(static image => image.Sprite!.Name)
        );
    }

    /// <summary>
    /// The log holds six lines and drops whole entries from the oldest on. Four words around three
    /// long ones wrap into four lines, and with a, b and c that makes seven, so the entire entry
    /// goes. In the last case "two" wraps to a line of its own, and dropping a is enough.
    /// </summary>
    [Theory]
    [InlineData("a|b|c|d|e|f|g", "b|c|d|e|f|g")]
    [InlineData("one * two * three * four|a|b|c", "a|b|c")]
    [InlineData("a|b|c|d|e|one * two", "b|c|d|e|one *|two")]
    public void TheLogShowsWholeEntriesAndBreaksBetweenWords(string entries, string expected)
    {
        var longWord = new string('x', 35);
        var log = Find<InGameBattleLog>();
        foreach (var entry in entries.Split('|'))
            log.BattleLogListOnAdd(
                new()
                {
                    type = BattleLogType.QUEST_START,
                    isMyUser = true,
                    message = entry.Replace("*", longWord),
                },
                null
            );
        _player.Tap(nameof(InGameBattleLogToggle));
        var shown = log.Object.Find("_messageText")!.Get<Label>()!.Text;
        // Colours are stripped, and the long word and the line breaks are turned back into their
        // signs, so the text can be compared with the short form in the table.
        Assert.Equal(expected, shown.Replace("<color=#E1D47EFF>", "").Replace("</color>", "").Replace(longWord, "*").Replace('\n', '|'));
    }

    [Fact]
    public void AStrategyIsChosenByTapsOrAFlickButNotWhileItCoolsDown()
    {
        var strategy = _page.AddChild<InGameStrategy>();
        var chosen = new List<BattleAiType>();
        var selector = new Vector2(0, -561);
        strategy.Initialize(chosen.Add);
        strategy.Show();
        _player.Wait(1);
        _player.PressAt(selector);
        _player.Wait(1);
        // While the choices are open, the battle's gestures are off, so that the tap which picks
        // one is not also taken for a move in the fight.
        Assert.False(InGameGestureManager.Instance.IsGestureEnabled);
        _player.PressAt(selector + new Vector2(165, -95));
        _player.Wait(1);
        _player.Flick(selector, new(0, 90));
        _player.Wait(1);
        // With a cooldown left, the flick that follows must choose nothing, which is why the list
        // holds two entries after three attempts.
        strategy.OnChangeCoolDownTime(0.5f);
        _player.Flick(selector, new(-90, -50));
        _player.Wait(1);
        Assert.Equal([BattleAiType.DEFENSE, BattleAiType.ATTACK], chosen);
        Assert.True(InGameGestureManager.Instance.IsGestureEnabled);
    }

    /// <summary>
    /// A skill of another attribute starts the row anew with itself, so two fires and a water leave
    /// one icon. The fourth of a kind fills the row and gives notice; a fifth leaves it at four and
    /// gives notice again.
    /// </summary>
    [Theory]
    [InlineData("FIRE FIRE WATER", 1, 0)]
    [InlineData("FIRE FIRE FIRE FIRE", 4, 1)]
    [InlineData("FIRE FIRE FIRE FIRE FIRE", 4, 2)]
    public void SkillsOfOneAttributeFillTheConnectRow(string used, int set, int notices)
    {
        var connect = _page.AddChild<InGameLabyrinthChargeConnect>();
        var filled = 0;
        connect.Init(() => filled++);
        foreach (var (i, attribute) in used.Split(' ').Index())
            connect.OnExecuteChargeSkill(new(new SkillData { Attribute = Enum.Parse<Attribute>(attribute) }, i, 0));
        Assert.Equal((set, notices), (connect.Object.AllBelow<ChargeConnectExecutedSkillIcon>().Count(static icon => icon.IsSet), filled));
    }

    [Fact]
    public void EveryConnectBannerAnswersOnceEvenWhenTheNextCutsItShort()
    {
        var connect = _page.AddChild<InGameLabyrinthChargeConnect>();
        var ended = new List<int>();
        connect.OnExecuteChargeConnect(new(), false, () => ended.Add(1));
        // The second banner starts while the first is still showing. The first must still report
        // its end, and before the second, or whoever waits for it would wait forever.
        connect.OnExecuteChargeConnect(new(), false, () => ended.Add(2));
        // A use without skill data must leave the row empty.
        connect.OnExecuteChargeSkill(new(null, 0, 0));
        Assert.DoesNotContain(connect.Object.AllBelow<ChargeConnectExecutedSkillIcon>(), static icon => icon.IsSet);
        _player.Wait(3);
        Assert.Equal([1, 2], ended);
    }

    [Fact]
    public void ALabyrinthsChargeSkillIsNamedAndStaysLockedUntilNothingHoldsIt()
    {
        var set = _page.AddChild<InGameLabyrinthChargeSkillSet>();
        set.Object.AllBelow<InGameLabyrinthChargeSkill>().First().ChangeActiveBattleChara(new(new SkillData { ShortName = "Bolt" }));
        set.Init();
        set.OnChangeCharacterId("aria");
        set.ImmediateShow();
        _player.See(new("Bolt"));

        var button = set.Object.AllBelow<LabyrinthChargeSkillButton>().First();
        button.SetAutoMode(true);
        button.SetChargeSeal(true);
        button.SetAutoMode(false);
        // Dying and rising adds a third reason to be locked and takes it away again. The seal set
        // during auto play must outlast both, so the button opens only when the seal itself is
        // lifted.
        button.OnChangeCharacterIsDead(true);
        button.OnChangeCharacterIsDead(false);
        Assert.False(button.IsInteractable());
        button.SetChargeSeal(false);
        Assert.True(button.IsInteractable());
    }

    /// <summary>A status without an icon would be an empty place beside the fighter, and an error in the log.</summary>
    [Fact]
    public void WhateverASkillGivesForAWhileHasAnIcon()
    {
        // Collects the effect names that the four skill tables use, straight from the game's data,
        // so a new row there is covered without touching this test.
        var skills = GameRows
            .Texts(GameData.Load(GameDataFolder.Of("")))
            .Where(static text =>
                text is { Name: "effect_type", Table: "skill_chain" or "skill_charge" or "skill_special" or "skill_enemy" }
            );
        // A name that the enum does not know throws while parsing, so a misspelt effect fails here
        // too. Only effects in these three categories are kept, since the rest are not shown as a
        // lasting status.
        var shown = skills
            .Select(static text => Enum.Parse<SkillEffectType>(text.Text, ignoreCase: true))
            .Where(static effect =>
                BattleUtility.GetSkillEffectCategory(effect)
                    is SkillEffectCategory.BUFF
                        or SkillEffectCategory.DEBUFF
                        or SkillEffectCategory.JAMMING
            )
            .Distinct();
        Assert.DoesNotContain(shown, static effect => BuffIconSettings.Default.Resolve(effect).Sprite == null);
    }
}
