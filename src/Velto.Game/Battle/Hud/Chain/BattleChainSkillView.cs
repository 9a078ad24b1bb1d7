namespace Velto;

/// <summary>Keeps the main button on the chain skills of the player's active character.</summary>
public class BattleChainSkillView : BattleChainSkillViewBase
{
    readonly CompositeDisposable _battleUserBindings = [];
    readonly CompositeDisposable _battleCharaBindings = [];

    InGameChainSkill _chainSkill => Object.Get<InGameChainSkill>()!;

    protected override void AfterBind()
    {
        _battleUserBindings.EndWith(this);
        _battleCharaBindings.EndWith(this);
        _chainSkill.OnExecuteFireChainSkill += ExecuteFireChainSkill;
    }

    protected override void MyBattleUserChanged(BattleUserViewModel? value)
    {
        if (value is null)
            return;
        _battleUserBindings.Clear();
        _battleUserBindings.Add(value.ActiveBattleCharaProperty.Bind(ChangeActiveBattleChara, onlyWhenChanged: true));
    }

    protected override void IsShowTutorialArrowChanged(bool value)
    {
        if (value)
            _chainSkill.OnChangeIsShowTutorialArrow();
    }

    protected override void IsOnSpecialSkillTutorialChanged(bool value) => _chainSkill.OnChangeIsOnSpSkillTutorial(value);

    protected override void IsShowCrossTutorialRectChanged(bool value)
    {
        if (value)
            _chainSkill.OnChangeIsShowCrossTutorialRect();
    }

    void ChangeActiveBattleChara(BattleCharacterViewModel? chara)
    {
        if (chara is null)
        {
            Log.Error("InValid ChangeActiveBattleChara is null.");
            return;
        }
        _battleCharaBindings.Clear();
        Follow(chara.AttributeProperty, attribute => _chainSkill.CharaAttr = attribute);
        Follow(chara.CurrentChainSkillProperty, _chainSkill.OnChangeCurrentChainSkill);
        Follow(chara.KPProperty, _chainSkill.OnChangeKp);
        Follow(chara.ChainSkillsProperty, _chainSkill.OnChangeChainSkills);
        Follow(chara.ChainSkillGearProperty, _chainSkill.OnChangeChainSkillGear);
        Follow(chara.IsParalysisProperty, _chainSkill.OnChangeIsParalysis);
        Follow(chara.IsFaintProperty, _chainSkill.OnChangeIsFaint);
    }

    void Follow<T>(ObservableProperty<T> property, Action<T> changed) =>
        _battleCharaBindings.Add(property.Bind(changed, onlyWhenChanged: true));
}
