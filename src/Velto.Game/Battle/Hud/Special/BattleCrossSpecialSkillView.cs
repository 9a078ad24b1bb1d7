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
        // The button is that of whoever fights in front; those behind may gather SP too.
        foreach (var chara in value.BattleCharacters)
        {
            Follow(chara.SPProperty, WhileActive<float>(chara, _crossSpSkill.OnChangeSp));
            Follow(chara.IsExecutableSpAttackProperty, WhileActive<bool>(chara, _crossSpSkill.OnChangeIsExecutableSpAttack));
        }

        Action<T> WhileActive<T>(BattleCharacterViewModel chara, Action<T> changed) =>
            now =>
            {
                if (value.ActiveBattleChara == chara)
                    changed(now);
            };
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
