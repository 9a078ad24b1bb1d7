namespace Velto;

/// <summary>Announces one reward.</summary>
public class RewardGetPopupView : RewardGetPopupViewBase
{
    [Scene]
    RewardGetPopup _rewardGetPopup;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (RewardGetPopup?.RewardData is { } reward)
            SetupTitle(_rewardGetPopup.Setup(reward));
        return base.CreatePopup(data);
    }
}
