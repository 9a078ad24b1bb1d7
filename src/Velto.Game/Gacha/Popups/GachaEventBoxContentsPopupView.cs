namespace Velto;

/// <summary>Lists a box, and opens the next one once the best thing of this one is out.</summary>
public class GachaEventBoxContentsPopupView : GachaEventBoxContentsPopupViewBase
{
    [Scene]
    Template<EventGachaPrizeCell> _prizeCellTemplate;

    [Scene]
    VeltoVerticalGridList _gridList;

    [Scene]
    Label _totalPrizesCount,
        _guideText;

    [Scene]
    SceneObject _nextBoxButtonAnchor;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        var set = GachaEventBoxContentsPopup!.EventGachaSetDisplayData!;
        _gridList.Show(_prizeCellTemplate, set.DisplayCurrentBox ?? [], static (cell, prize) => cell.UpdateData(prize));
        _totalPrizesCount.Text = I18nHelper.Get(
            "GACHA_EVENT_BOX_CONTENTS_BOX_COUNT_POPUP",
            I18nHelper.Get("GACHA_EVENT_BOX_CONTENTS_BOX", set.UserEventGachaSetData.CurrentBoxIndex + 1),
            EventGachaDrawCell.CountText(set)
        );
        ShowNextBox(set.CanResetBox());
        return base.CreatePopup(data);
    }

    void ShowNextBox(bool isReady)
    {
        var button = CommonUIFactory.Instance.CreateSubButton(
            SubButton.ButtonType.ORANGE,
            _nextBoxButtonAnchor,
            SubButton.ButtonWidth.WIDTH_312,
            I18nHelper.Get("GACHA_EVENT_BOX_NEXT_BOX")
        );
        if (isReady)
            button.OnClickHandler = () => GachaEventBoxContentsPopup!.OnNextBoxClick?.Invoke();
        else
            button.DisableTap();
        _guideText.Text = I18nHelper.Get(isReady ? "GACHA_EVENT_BOX_CONTENTS_NEXT" : "GACHA_EVENT_BOX_CONTENTS_CONDITION");
    }
}
