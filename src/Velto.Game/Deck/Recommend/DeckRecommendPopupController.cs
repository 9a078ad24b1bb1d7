namespace Velto;

/// <summary>Unless the opener says otherwise, only the characters are recommended.</summary>
public class DeckRecommendPopupController : DeckRecommendPopupControllerBase
{
    protected override void InitializeDeckRecommendPopup(DeckRecommendPopupViewModel viewModel)
    {
        base.InitializeDeckRecommendPopup(viewModel);
        viewModel.TargetDic ??= new()
        {
            [DeckSettingTarget.CHARACTER] = true,
            [DeckSettingTarget.WEAPON] = false,
            [DeckSettingTarget.SKILL_SET] = false,
        };
    }
}
