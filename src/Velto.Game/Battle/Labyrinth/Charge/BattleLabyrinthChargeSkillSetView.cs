namespace Velto;

/// <summary>Keeps a set of charge skills on its character for the whole battle.</summary>
public class BattleLabyrinthChargeSkillSetView : BattleLabyrinthChargeSkillSetViewBase
{
    readonly CompositeDisposable _charaBindings = [];

    protected override void AfterBind()
    {
        base.AfterBind();
        _charaBindings.EndWith(this);
    }

    protected override void BattleCharacterChanged(BattleCharacterViewModel? value)
    {
        if (value is null || _chargeSkillSet is not InGameLabyrinthChargeSkillSet set)
            return;
        _charaBindings.Clear();
        _charaBindings.Add(value.IsDeadProperty.Bind(set.OnChangeCharaIsDead, onlyWhenChanged: true));
        set.OnChangeCharacterId(value.Id);
    }
}
