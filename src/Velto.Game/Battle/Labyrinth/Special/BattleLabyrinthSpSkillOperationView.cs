namespace Velto;

/// <summary>Keeps a special skill's panel on its character, and hands its flick to the battle.</summary>
public class BattleLabyrinthSpSkillOperationView : BattleLabyrinthSpSkillOperationViewBase
{
    readonly CompositeDisposable _bindings = [];

    InGameLabyrinthSpSkillOperation _spOperation => Object.Get<InGameLabyrinthSpSkillOperation>()!;
    LabyrinthMyCharaSpGauge _spGauge => _spOperation.SpGauge;

    protected override void AfterBind() => _bindings.EndWith(this);

    protected override void BattleCharacterChanged(BattleLabyrinthCharacterViewModel? value)
    {
        if (value is null)
            return;
        _bindings.Clear();
        _spOperation.CharaIdChanged(value.Id);
        _spOperation.SetSpExecuteAction(ExecuteLabyrinthCrossWait);
        BindBattleCharaProperty(value);
    }

    public void BindBattleCharaProperty(BattleLabyrinthCharacterViewModel battleCharaVM)
    {
        Follow(battleCharaVM.SPProperty, _spOperation.OnChangeSp);
        Follow(battleCharaVM.IsDeadProperty, _spGauge.OnChangeIsDead);
        Follow(battleCharaVM.IsExecutableSpAttackProperty, _spGauge.OnChangeSpExecutable);
        Follow(
            battleCharaVM.CrossWaitParentCharacterIdProperty,
            parentId => _spGauge.OnChangeCrossWaitParent(parentId is not null, parentId == battleCharaVM.Id)
        );
        Follow(battleCharaVM.IsCrossWaitingProperty, _spGauge.OnChangeCrossWaiting);
        Follow(battleCharaVM.IsSpExecutingProperty, _spGauge.OnChangeSpExecuting);
        Follow(battleCharaVM.IsAutoModeProperty, _spGauge.OnAutoMode);
        Follow(battleCharaVM.IsParalysisProperty, _spGauge.OnChangeIsParalysis);
    }

    void Follow<T>(ObservableProperty<T> property, Action<T> changed) => _bindings.Add(property.Bind(changed, onlyWhenChanged: true));
}
