namespace Velto;

/// <summary>Asks to switch auto play when its button is tapped during a wave, and shows whether it is on.</summary>
public class InGameAuto : InGameViewModuleBase
{
    [Scene]
    AutoButton _autoButton;

    public event Action? onToggleAuto;

    public void Setup() => _autoButton.onClickAction += Toggle;

    public void IsAutoChanged(bool isAuto)
    {
        _autoButton.IsAutoChange(isAuto);
        InGameView.World.SetAutoMode(isAuto);
    }

    public void IsEnableAutoButtonChanged(bool enabled) => _autoButton.Object.Active = enabled;

    public void ShowTutorialArrow() =>
        TutorialView.Instance?.SetDownArrow(
            CoordinateUtils.ViewportPointOf(_autoButton.Object),
            _autoButton.TapAreaRect.Size,
            maskAlpha: 0.7f,
            posOffset: 100
        );

    void Toggle()
    {
        if (InGameView.Data.BattleState is BattleState.WAVE_START or BattleState.WAVE_BATTLE or BattleState.WAVE_RESULT)
            onToggleAuto?.Invoke();
    }
}
