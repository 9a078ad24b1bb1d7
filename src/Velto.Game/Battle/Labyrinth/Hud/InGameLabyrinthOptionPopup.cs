namespace Velto;

/// <summary>The body of a labyrinth's menu: auto play, two pages of help, and leaving.</summary>
public class InGameLabyrinthOptionPopup : Component
{
    [Scene]
    LabeledCheckBox _autoCheckBox;

    [Scene]
    SceneObject _connectHelpAnchor,
        _howToPlayAnchor,
        _retireButtonAnchor;

    public void Setup(
        bool isAuto,
        Action<bool> onAutoModeChanged,
        Action onRetireButtonTapped,
        Action onChargeConnectHelpButtonTapped,
        Action onHowToPlayHelpButtonTapped
    )
    {
        _autoCheckBox.Setup(isAuto, onAutoModeChanged);
        OptionRescue.CreateRetireButton(_retireButtonAnchor, onRetireButtonTapped);
        CreateHelpButton(_connectHelpAnchor, "INGAME_LABYRINTH_CHARGE_CONNECT", onChargeConnectHelpButtonTapped);
        CreateHelpButton(_howToPlayAnchor, "INGAME_LABYRINTH_HOW_TO_PLAY", onHowToPlayHelpButtonTapped);
    }

    static void CreateHelpButton(SceneObject anchor, string labelKey, Action onTapped)
    {
        var button = CommonUIFactory.Instance.CreateSubButton(
            SubButton.ButtonType.BLUE,
            anchor,
            SubButton.ButtonWidth.WIDTH_444,
            I18nHelper.Get(labelKey)
        );
        button.OnClickHandler = onTapped;
    }
}
