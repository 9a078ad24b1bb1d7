/*
 * The battle HUD is opened on a stage and driven from two sides: tests call the facade and the
 * change methods of its widgets as a battle would, and a scripted player presses, drags and looks.
 * Widgets are looked up by type below the HUD, and an index such as slots[3] relies on the order
 * in which the scene holds them. Most steps need time to pass before the result is read, because
 * fades and slides run with the frames. The constructor lets the screen settle for two seconds
 * first.
 */
using Velto.Workshop;
using Attribute = Velto.Attribute;

namespace Velto.Tests;

/// <summary>The HUD of a battle, with nobody on the field.</summary>
public class HudTests : EngineTest
{
    const string Someone = "chara_human_001_L00_M00";

    readonly ScriptedPlayer _player;

    public HudTests()
    {
        _player = ScreenStage.Open(nameof(InGameView), "Controls").Player;
        _player.Wait(2);
    }

    /// <summary>
    /// Read anew at each use from the static view, so it has a value to give only after the
    /// constructor has opened the screen.
    /// </summary>
    static InGameUIFacade Hud => InGameView.UI;

    /// <summary>
    /// The result is a snapshot: widgets that appear later are missing from an array taken earlier.
    /// Inactive objects have to be asked for explicitly, as the search for a field panel does.
    /// </summary>
    static T[] All<T>()
        where T : class => [.. Hud.Object.AllBelow<T>()];

    [Fact]
    public void AChargeSkillLooksReadyOnlyWhenATapWouldBeTaken()
    {
        var slot = All<InGameChargeSkill>()[0];
        var button = All<ChargeSkillButton>()[0];
        // The smallest remainder, 1, still blocks the button and is still written on the slot; a
        // cooldown of 0 frees it.
        slot.CoolDownTimeChanged(1);
        Assert.False(button.IsExecutable.Value);
        _player.See(new("1", nameof(InGameChargeSkillSet)));
        slot.CoolDownTimeChanged(0);
        Assert.True(button.IsExecutable.Value);
    }

    [Fact]
    public void ASealOutlastsAutoPlayAndAutoPlayASeal()
    {
        var button = All<ChargeSkillButton>()[0];
        // Two locks hold the button independently. Lifting the seal must not undo auto play, and
        // ending auto play must not undo the seal, so each is released once while the other still
        // holds.
        button.SetAutoMode(true);
        button.SetChargeSeal(false);
        Assert.False(button.IsInteractable());
        button.SetChargeSeal(true);
        button.SetAutoMode(false);
        Assert.False(button.IsInteractable());
        button.SetChargeSeal(false);
        Assert.True(button.IsInteractable());
    }

    [Fact]
    public void NobodyIsMissedByABuffWhoHasAStrongerOne()
    {
        // A buff that was refused arrives marked as a miss. Showing it would tell the player that
        // somebody was missed, so no title may start.
        var refused = new SkillResult { IsMiss = true, SkillEffectType = SkillEffectType.DAMAGE_RESIST_UP };
        Hud.ShowSkillResultEffectTitle(default, refused, null!, isExecuteTarget: false, null!, null!);
        Assert.DoesNotContain(All<SkillResultEffectTitle>(), static title => title.IsRunning);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ADescriptionFollowsTheFingerAndStaysOnTheScreen(bool isAuto)
    {
        All<InGameChargeSkillSet>()[0].IsAutoModeChanged(isAuto);
        var slots = All<InGameChargeSkill>();
        var balloons = All<InGameChargeSkillDescription>();
        Pointer.Press(Sight.MiddleOf(slots[0].Object));
        // The finger stays down long enough for the description of the first slot to open; the
        // release comes only after the drag.
        _player.Wait(0.6f);
        Assert.Equal([1f, 0, 0, 0], balloons.Select(static balloon => balloon.Object.Alpha));
        _player.MoveTo(Sight.MiddleOf(slots[3].Object));
        Assert.Equal([0f, 0, 0, 1], balloons.Select(static balloon => balloon.Object.Alpha));
        // World positions count from the middle of the screen, so the balloon's middle plus half
        // its width is its right edge, which may reach half the screen's width at most. The last
        // slot is the one that could push it over.
        Assert.InRange(balloons[3].BGRect.WorldPosition.X + balloons[3].BGRect.Size.X / 2, 0, Screen.Size.X / 2);
        _player.Release();
        _player.Wait(0.3f);
        Assert.All(balloons, static balloon => Assert.Equal(0, balloon.Object.Alpha));
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void OnlyAChatThatATapBesideItClosesTakesThatTap(bool isClosable, int expected)
    {
        var menu = All<InGameOptionButton>()[0];
        var taps = 0;
        // The handler counts what reaches the menu button. A closable chat uses the tap up to
        // close itself, leaving 0, while the other lets it through, giving 1.
        menu.onClickAction += () => taps++;
        menu.SetInteractable(true);
        All<InGameChat>()[0].IsEnableChanged(true);
        Hud.OpenChat(isClosable);
        _player.Wait(0.5f);
        _player.PressAt(Sight.MiddleOf(menu.Object));
        Assert.Equal(expected, taps);
    }

    [Theory]
    [InlineData("his", true)]
    [InlineData("another", false)]
    public void WhoRisesIsSeenOnTheFieldOnlyWhereThePlayerFights(string enemy, bool isSeen)
    {
        // The panel of a fellow player may be inactive at the start, so the search includes
        // inactive objects.
        var panel = Hud
            .Object.AllBelow<InGameFieldUserStatus>(inactive: true)
            .First(static one => one is { IsMyUser: false, IsEnemy: false });
        // Switched off first, so that only the calls below can be what makes it visible.
        panel.Object.Active = false;
        InGameView.Data.BattleState = BattleState.WAVE_BATTLE;
        InGameView.Data.MyTargetUserId = "his";
        panel.OnChangeTargetUserId(enemy);
        panel.OnChangeIsAllCharacterDead(false);
        Assert.Equal(isSeen, panel.Object.Active);
    }

    /// <summary>
    /// What counts is whether a multiple of 50 was passed, not whether the count lands on one: 98
    /// to 103 passes 100, while 103 to 149 stops one short of 150.
    /// </summary>
    [Theory]
    [InlineData(98, 99, false)]
    [InlineData(98, 103, true)]
    [InlineData(103, 149, false)]
    public void EveryFiftiethHitBringsABonusAlsoInTheMiddleOfASkill(int before, int now, bool isTold)
    {
        var combo = All<InGameCombo>()[0];
        combo.ComboCountChanged(before);
        // Starting at 98 or 103 already passes 50 or 100, so the bonus this may bring needs time
        // to leave before the real step is judged.
        _player.Wait(2);
        combo.ComboCountChanged(now);
        _player.Wait(0.5f);
        Assert.Equal(isTold, combo.Object.Find("_spBonusMoveTarget")!.Offset.X == 0);
    }

    [Fact]
    public void ANoticeTakesTheFirstRowThatIsFree()
    {
        Hud.ShowInfoMiniPopup("first");
        _player.Wait(1);
        Hud.ShowInfoMiniPopup("second");
        _player.Wait(1.1f);
        // By now, 2.1 seconds in, the first notice has gone and the second still stands. The third
        // takes the freed row and the fourth the next one, so three notices stand in three rows
        // 140 apart.
        Hud.ShowInfoMiniPopup("third");
        Hud.ShowInfoMiniPopup("fourth");
        Assert.Equal([-365f, -225, -85], All<InGameInfoMiniPopup>().Select(static notice => notice.Object.Offset.Y).Order());
    }

    [Theory]
    [InlineData(59, "00:59")]
    [InlineData(3661, "61:01")]
    [InlineData(7000, "01:42")]
    public void TheClockCountsBeyondAnHourAndThenStands(int seconds, string expected)
    {
        var clock = All<InGameWaveTime>()[0];
        clock.IsEnableChanged(true);
        clock.Show();
        // The clock first shows 102 seconds, or 01:42. Minutes run past 60, so 3661 seconds read
        // 61:01, but 7000 seconds would be 116:40, which the clock refuses, and 01:42 stays.
        clock.ElapsedTimeChanged(TimeSpan.FromSeconds(102).Ticks);
        clock.ElapsedTimeChanged(TimeSpan.FromSeconds(seconds).Ticks);
        _player.See(expected);
    }

    [Fact]
    public void ACoverThatStaysCallsBackWhenItIsUpAndTheNextTakesItAway()
    {
        var heard = "";
        // A last duration of -1 keeps the cover up, so its callback comes when it has appeared.
        // The second call's cover fades out over 1.2 seconds and answers when it is gone.
        Hud.CoverDisplay(Color.White, 0.2f, 0, -1, () => heard += "up ");
        _player.Wait(2);
        _player.See("_allCoverImage");
        Hud.CoverDisplay(Color.White, 0, 0, 1.2f, () => heard += "gone");
        _player.Wait(1.3f);
        _player.SeeNo("_allCoverImage");
        Assert.Equal("up gone", heard);
    }

    [Fact]
    public void AnEnemyNeitherInterruptsNorShortensThePlayersCutIn()
    {
        var special = All<SpecialSkill>()[0];
        Hud.ShowEnemySpecialSkill(Someone);
        _player.Wait(0.8f);
        Hud.ShowSpecialSkill(Someone, 0, Attribute.FIRE, "", null, "Big Finish");
        // This call comes in the middle of the player's cut-in and must be ignored. The earlier
        // enemy one is also still running when the player's begins, and its end must not close the
        // player's.
        Hud.ShowEnemySpecialSkill(Someone);
        _player.Wait(0.6f);
        Assert.Equal(1, special.Object.AllBelow<SpecialSkillCutinController>().Single().Object.Scale.X);
        _player.See("Big Finish");
        // The main buttons stay hidden until the skill is reported complete, not merely until the
        // picture has passed.
        _player.SeeNo(nameof(InGameMainButton));
        Hud.CompleteSpecialSkill();
        _player.SeeNo("Big Finish");
        _player.See(nameof(InGameMainButton));
    }

    [Fact]
    public void WhatIsToldInEveryFrameTakesNoMemory()
    {
        var clock = All<InGameWaveTime>()[0];
        var slot = All<InGameChargeSkill>()[1];
        All<InGameCharaOperation>()[0].IsAutoModeChanged(true);
        var frame = 0;
        // The first round is not measured, because code that runs for the first time and caches
        // that fill up take memory once. The second round continues the frame count, so the clock
        // and the cooldown keep getting new values, up to frame 239 with 56,176 left, instead of
        // repeating ones already seen.
        Turn();
        Assert.Equal(0, Allocated(Turn));

        void Turn()
        {
            for (var i = 0; i < 120; i++, frame++)
            {
                clock.OnChangeCurrentElapsedTime(frame * TimeSpan.TicksPerSecond / 60);
                slot.CoolDownTimeChanged(60_000 - frame * 16);
                Engine.Turn();
            }
        }
    }
}
