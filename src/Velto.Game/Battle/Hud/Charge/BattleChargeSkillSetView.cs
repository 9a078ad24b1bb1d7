namespace Velto;

/// <summary>Tells the fan of charge skills about auto play, lessons and the choice of a character who isn't himself.</summary>
public class BattleChargeSkillSetView : BattleChargeSkillSetViewBase
{
    const float ArrowOffset = 140;

    readonly CompositeDisposable _autoBindings = [];

    protected InGameChargeSkillSet _chargeSkillSet => Object.Get<InGameChargeSkillSet>()!;

    protected override void AfterBind() => _autoBindings.EndWith(this);

    protected override void IsShowTutorialArrowChanged(bool value)
    {
        if (!value)
            return;
        if (_chargeSkillSet.GetTutorialShowArrowTargetRectTr() is not { } target)
        {
            Log.Error("Cannot Find Tutorial Arrow Target");
            return;
        }
        _chargeSkillSet.ForceCompleteShowTween();
        TutorialView.Instance?.SetDownArrow(CoordinateUtils.ViewportPointOf(target), target.Size, posOffset: ArrowOffset);
    }

    protected override void AutoVMChanged(BattleAutoViewModel? value)
    {
        if (value is null)
            return;
        _autoBindings.Clear();
        _autoBindings.Add(value.IsAutoProperty.Bind(_chargeSkillSet.IsAutoModeChanged, onlyWhenChanged: true));
    }

    protected override void ConfusionSkillDataChanged(ISkillData? value)
    {
        if (value is not null)
            InGameView.UI.ShowSkillText(value.Name, value.Attribute);
    }
}
