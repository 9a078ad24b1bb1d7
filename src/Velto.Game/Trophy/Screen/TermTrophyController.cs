namespace Velto;

/// <summary>Leads from an event's missions back to all of them, and to the event. Rewards are handed out by <see cref="TrophyTopController"/>.</summary>
public class TermTrophyController : TermTrophyControllerBase
{
    // The screen around it loads, and says when it is ready.
    protected override void ContentCreated(ContentViewModel viewModel) { }

    protected override void BackToTrophyTop(TermTrophyViewModel viewModel) =>
        Publish(new TrophyContentChangeEvent { type = TrophyContentType.MAIN });

    protected override void TransitionToEventTopFromTrophy(TermTrophyViewModel viewModel, string arg) => this.MoveToEvent(arg);

    protected override void ShowTermRewardDetail(TermTrophyViewModel viewModel, IReward arg) => this.ShowRewardDetailPopup(arg);
}
