namespace Velto;

/// <summary>Decides which of the ways on from a character are offered.</summary>
public class CharacterDetailPopupView : CharacterDetailPopupViewBase
{
    [Scene]
    CharacterDetailPopup _detailPopup;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (CharacterDetailPopup is { UserCharacter: { } character } popup)
        {
            SetupTitle(I18nHelper.Get("CHARACTER_DETAIL_TITLE"));
            _detailPopup.Setup();
            _detailPopup.UpdateData(character);
            SetupTransitionButton(popup);
        }
        return base.CreatePopup(data);
    }

    void SetupTransitionButton(CharacterDetailPopupViewModel popup)
    {
        Offer(
            _detailPopup.LimitBreakButton,
            OutGameContentsType.CharacterLimitBreak,
            popup is { IsUserCharacter: true, CanLimitBreak: true }
        );
        Offer(_detailPopup.CharacterQuestButton, OutGameContentsType.Map, popup is { IsUserCharacter: true, ExistsCharacterQuest: true });
        _detailPopup.SetActiveFooter(popup.IsUserCharacter);
        _detailPopup.SetActiveCaution(popup.IsLvMaxParameter);
    }

    void Offer(VeltoButtonBase button, OutGameContentsType content, bool isEnabled)
    {
        button.OnClickHandler = () => ExecuteCharaDetailFooterButtonClicked(content);
        if (!isEnabled)
            button.DisableTap();
    }

    protected override void OnStartPopup() => _detailPopup.LoadImages();
}
