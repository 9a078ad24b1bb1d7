/*
 * Names and shows the character whose quest the battle has opened, and adds the button that closes
 * the popup.
 */
namespace Velto;

/// <summary>The character whose own quest has opened.</summary>
public class BattleResultFragmentsOpenPopup : ResultPopupContent
{
    [Scene]
    SceneObject _charaThumbAnchor;

    [Scene]
    Label _descriptionText;

    public void Setup(BattleResult? resultData, Action? closeAction)
    {
        if (resultData is null || closeAction is null)
        {
            Log.Error("Invalid Arguments");
            return;
        }
        // Only the first match is shown, even if several quests have opened; without a match
        // nothing is filled in.
        if (resultData.CharacterResultInfo.Values.FirstOrDefault(static chara => chara.IsOpendQuest) is not { } opened)
            return;
        _descriptionText.Text = I18nHelper.Get("BATTLE_RESULT_FRAGMENTS_OPEN", opened.BeforeCharacter?.Name ?? "");
        ShowCharacter(opened.BeforeCharacter, _charaThumbAnchor);
        SetupButtons(MainButton.ButtonType.ORANGE, "POPUP_OK_BUTTON", closeAction);
    }
}
