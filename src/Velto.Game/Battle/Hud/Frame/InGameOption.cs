namespace Velto;

/// <summary>Holds the button that opens the battle's menu.</summary>
public class InGameOption : InGameViewModuleBase
{
    [Scene]
    InGameOptionButton _button;

    /// <summary>Subscribe before <see cref="Init"/>.</summary>
    public event Action? onClickOptionButton;

    protected override void OnWake() => SetActiveButton(false);

    public void SetActiveButton(bool isActive) => _button.SetUsable(isActive);

    public void Init() => _button.onClickAction += onClickOptionButton;
}
