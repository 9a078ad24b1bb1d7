namespace Velto;

/// <summary>Hands the requests of the player's buttons and flicks to the battle, and auto play and lessons back to them.</summary>
public class BattleCharaOperationView : BattleCharaOperationViewBase
{
    readonly CompositeDisposable _autoBindings = [];

    InGameCharaOperation _charaOperation => Object.Get<InGameCharaOperation>()!;

    protected override void AfterBind()
    {
        _autoBindings.EndWith(this);
        _charaOperation.onDefense += ExecuteDefense;
        _charaOperation.onDefenseCancel += ExecuteDefenseCancel;
        _charaOperation.onTargetingChange += ExecuteTargetingChange;
        _charaOperation.onAutoTargetingChange += ExecuteAutoTargetingChange;
        _charaOperation.onSpRegeneration += ExecuteSpRegeneration;
    }

    protected override void AutoVMChanged(BattleAutoViewModel? value)
    {
        if (value is null)
            return;
        _autoBindings.Clear();
        _autoBindings.Add(value.IsAutoProperty.Bind(_charaOperation.IsAutoModeChanged, onlyWhenChanged: true));
        _autoBindings.Add(value.IsForceAutoProperty.Bind(_charaOperation.ShowForceAutoModeMessage, onlyWhenChanged: true));
    }

    protected override void IsDisableSpSkillOnTutorialChanged(bool value) => _charaOperation.IsDisableSpSkillOnTutorialChanged(value);

    protected override void IsShowTutorialDefenseArrowChanged(bool value) => _charaOperation.IsShowTutorialDefenseArrowChanged(value);

    protected override void IsEnableMainButtonChanged(bool value) => _charaOperation.SetMainButtonEnabled(value);

    protected override void IsTooLateToGuardChanged(bool value) => _charaOperation.SetTooLateToGuard(value);

    protected override void IsTutorialModeChanged(bool value) => _charaOperation.SetIsTutorialMode(value);
}
