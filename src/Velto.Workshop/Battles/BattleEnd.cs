/*
 * Shows the end-of-battle screens with made-up data and no battle behind them. Load builds the
 * views, waits for them to stand, then starts whichever sample routine Play holds, Win by default.
 * The win samples drive the HUD directly through InGameView.UI, while the score samples fill the
 * result view model and set its flag.
 */
namespace Velto.Workshop;

/// <summary>The end of a battle without the battle: the real HUD, filled from the sample result.</summary>
public class BattleEnd : ServedPage
{
    /// <summary>
    /// Set in Load before Play is run; the samples that search below it rely on that order.
    /// </summary>
    InGameView _view = null!;

    /// <summary>What the sample wants to show, once the HUD stands.</summary>
    internal Func<BattleEnd, Routine> Play { get; set; } = static page => page.Win();

    protected override IEnumerable<string?> Needs() => [nameof(RewardBox)];

    protected override async Routine Load()
    {
        Object.AddChild<DynamicBgView>();
        _view = Object.AddChild<InGameView>();
        Object.AddChild<PopupManagerView>();
        // The HUD is first used only after the views have been added and two frames have passed.
        await Wait.Frame;
        await Wait.Frame;
        InGameView.UI.WaveInit();
        // The sample is not awaited, so Load can finish while the sample is still waiting on its
        // timers.
        Run(Play(this));
    }

    internal async Routine Win()
    {
        // The damage is divided by place with whole numbers, giving 48210, 24105, 16070 and 12052,
        // so the list is already in falling order.
        string[] names = ["Mirelle", "Tobren", "Pimsy", "Oakes"];
        InGameView.UI.ShowWin();
        InGameView.UI.ShowMvpTicker([
            .. names.Select(
                static (name, i) =>
                    new BattleUserTotalDamage
                    {
                        BattleUserId = name,
                        BattleUserName = name,
                        TotalDamage = 48210 / (i + 1),
                    }
            ),
        ]);
        await Wait.Seconds(2);
        InGameView.UI.ShowTapToNext();
        InGameView.UI.ShowResultPhrase("Mirelle", "Well fought!");
        InGameView.UI.ShowResultPhrase("Pimsy", "Again?");
    }

    internal async Routine HuntWin(BattleUserScoreInfo[] scores)
    {
        // The plain win display is switched off and the hunt one on, with a frame between that and
        // filling it.
        InGameView.UI.SetActiveWin(false);
        InGameView.UI.SetActiveHuntWin(true);
        await Wait.Frame;
        InGameView.UI.ShowHuntWin(1);
        InGameView.UI.ShowHuntMvpTicker(scores);
        await Wait.Seconds(2);
        InGameView.UI.ShowTapToNext();
        InGameView.UI.ShowResultPhrase("Pimsy", "Again?");
    }

    internal Routine HuntScore(BattleResult result)
    {
        // The hunt type and own user are set before Result raises the flag. No tap times are
        // passed on, so this sample never taps.
        var viewModel = Engine.Current.Kernel.Container.Manager<BattleResultViewModel>().First!;
        viewModel.InGameType = InGameType.HUNT;
        viewModel.MyBattleUserId = "Mirelle";
        return Result(result);
    }

    /// <summary>One of each metal, enlarged: the camera stands far back before a wave.</summary>
    internal async Routine OpenChests()
    {
        await Wait.Frame;
        var drops = _view.Object.AllBelow<DropReward>().First();
        drops.Object.Scale = new(5);
        // The metal's number less one is its x position, so a metal numbered 1 stands at 0 and one
        // numbered 2 at 1.
        foreach (var metal in (RewardBoxType[])[RewardBoxType.BRONZE, RewardBoxType.SILVER, RewardBoxType.GOLD])
            drops.ShowRewardBox(new((int)metal - 1, 0, 0), (int)metal, 0, 1, withOpen: true);
    }

    /// <param name="tapTimes">Seconds to wait before each tap.</param>
    internal async Routine Result(BattleResult result, params float[] tapTimes)
    {
        var viewModel = Engine.Current.Kernel.Container.Manager<BattleResultViewModel>().First!;
        // The data goes in before the flag, so whatever reacts to the flag finds the result in
        // place.
        viewModel.BattleResultData = result;
        viewModel.IsBattleResult = true;
        // Each wait starts after the tap before it: times of 2 and 1 tap at about 2 and 3 seconds.
        // The result view is looked up after each wait, so it need not exist when the routine
        // starts.
        foreach (var seconds in tapTimes)
        {
            await Wait.Seconds(seconds);
            _view.Object.AllBelow<InGameResult>().First().OnScreenTap();
        }
    }
}
