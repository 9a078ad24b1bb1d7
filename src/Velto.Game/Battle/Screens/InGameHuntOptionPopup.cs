namespace Velto;

/// <summary>The body of a hunt's menu: auto play, and leaving.</summary>
public class InGameHuntOptionPopup : Component
{
    [Scene]
    LabeledCheckBox _autoCheckBox;

    [Scene]
    SceneObject _retireButtonAnchor;

    public void Setup(bool isAuto, Action<bool> onAutoModeChanged, Action onRetireButtonTapped)
    {
        _autoCheckBox.Setup(isAuto, onAutoModeChanged);
        OptionRescue.CreateRetireButton(_retireButtonAnchor, onRetireButtonTapped);
    }
}
