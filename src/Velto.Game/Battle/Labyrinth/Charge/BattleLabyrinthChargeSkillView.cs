namespace Velto;

/// <summary>Keeps a button on one charge skill of its set's character.</summary>
public class BattleLabyrinthChargeSkillView : BattleLabyrinthChargeSkillViewBase
{
    protected override void BattleChargeSkillSetChanged(BattleChargeSkillSetViewModel? value)
    {
        _battleUserBindings.Clear();
        if (value is BattleLabyrinthChargeSkillSetViewModel set)
            BindBattleCharacterProperty(set.BattleCharacterProperty);
        else if (value is not null)
            Log.Error("ChargeSkillSet is not BattleLabyrinthChargeSkillSetViewModel");
    }

    public void BindBattleCharacterProperty(ObservableProperty<BattleCharacterViewModel?>? battleCharaVM)
    {
        if (battleCharaVM is null)
            return;
        _battleUserBindings.Clear();
        if (_chargeSkill is InGameLabyrinthChargeSkill skill)
            skill.Chara = InGameView.World.GetInGameCharacter(battleCharaVM.Value?.Id) as InGameLabyrinthCharacter;
        _battleUserBindings.Add(battleCharaVM.Bind(ChangeActiveBattleChara, onlyWhenChanged: true));
    }
}
