namespace Velto;

/// <summary>Tells the special skill's button who waits and whose SP is full, and hands its gestures to the battle.</summary>
public class BattleCrossSpecialSkillView : BattleCrossSpecialSkillViewBase
{
    InGameCrossSpecialSkill _crossSpSkill => Object.Get<InGameCrossSpecialSkill>()!;

    protected override void AfterBind()
    {
        _crossSpSkill.onSpecialSkillAttack += () => ExecuteSpecialSkillAttack(SpecialSkillState.EXECUTE);
        _crossSpSkill.onSpecialSkillWait += () => ExecuteSpecialSkillAttack(SpecialSkillState.CROSS_WAIT);
        _crossSpSkill.onSpecialSkillCancel += () => ExecuteSpecialSkillAttack(SpecialSkillState.CANCEL);
    }

    protected override void BattlePartyChanged(BattlePartyViewModel? value) =>
        value
            ?.CrossWaitInfos.Bind(
                info => _crossSpSkill.AddCrossWaitCharacters(info.ExecuteBattleCharaId, info.IsChild),
                info => _crossSpSkill.RemoveCrossWaitCharacters(info.ExecuteBattleCharaId, info.IsCancel, info.IsChild)
            )
            .EndWith(this);

    protected override void BattleUserChanged(BattleUserViewModel? value)
    {
        if (value is null)
            return;
        Follow(value.ActiveBattleCharaProperty, ChangeActiveCharacter);
        foreach (var chara in value.BattleCharacters)
        {
            Follow(chara.SPProperty, _crossSpSkill.OnChangeSp);
            Follow(chara.IsExecutableSpAttackProperty, _crossSpSkill.OnChangeIsExecutableSpAttack);
        }
    }

    protected override void IsExecutableSpSkillChanged(bool value) => _crossSpSkill.OnExecutableSpSkillChanged(value);

    protected override void FailedCrossWaitCharactersOnAdd(string item) => _crossSpSkill.OnFailedCrossWait(item);

    void ChangeActiveCharacter(BattleCharacterViewModel? chara)
    {
        if (chara is not null)
            _crossSpSkill.ChangeActiveCharacter(chara.Id);
    }

    void Follow<T>(ObservableProperty<T> property, Action<T> changed) => property.Bind(changed, onlyWhenChanged: true).EndWith(this);
}
