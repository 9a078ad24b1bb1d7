namespace Velto;

/// <summary>Connects the auto button with the battle's auto play.</summary>
public class BattleAutoView : BattleAutoViewBase
{
    InGameAuto _auto => Object.Get<InGameAuto>()!;

    protected override void AfterBind()
    {
        _auto.onToggleAuto += ExecuteToggleAuto;
        _auto.Setup();
    }

    protected override void IsAutoChanged(bool value) => _auto.IsAutoChanged(value);

    protected override void IsEnableAutoButtonChanged(bool value) => _auto.IsEnableAutoButtonChanged(value);

    protected override void IsShowTutorialArrowChanged(bool value)
    {
        if (value)
            _auto.ShowTutorialArrow();
        else
            TutorialView.Instance?.HideArrow();
    }
}
