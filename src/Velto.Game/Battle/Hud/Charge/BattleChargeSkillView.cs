namespace Velto;

/// <summary>Keeps one place of the fan on the charge skill of the player's active character.</summary>
public class BattleChargeSkillView : BattleChargeSkillViewBase
{
    protected readonly CompositeDisposable _battleUserBindings = [];
    protected readonly CompositeDisposable _battleCharaBindings = [];

    protected InGameChargeSkill _chargeSkill => Object.Get<InGameChargeSkill>()!;

    protected override void AfterBind()
    {
        _battleUserBindings.EndWith(this);
        _battleCharaBindings.EndWith(this);
        _chargeSkill.OnExecuteFireChargeSkill += ExecuteFireChargeSkill;
    }

    protected override void CoolDownTimeChanged(int value) => _chargeSkill.CoolDownTimeChanged(value);

    protected override void BattleChargeSkillSetChanged(BattleChargeSkillSetViewModel? value)
    {
        _battleUserBindings.Clear();
        BindBattleUserProperty(value?.MyBattleUser);
    }

    protected void BindBattleUserProperty(BattleUserViewModel? user)
    {
        if (user is null)
            return;
        _battleUserBindings.Clear();
        _battleUserBindings.Add(user.ActiveBattleCharaProperty.Bind(ChangeActiveBattleChara, onlyWhenChanged: true));
    }

    protected void ChangeActiveBattleChara(BattleCharacterViewModel? chara)
    {
        if (chara is null)
        {
            Log.Error("InValid ChangeActiveBattleChara is null.");
            return;
        }
        _chargeSkill.ChangeActiveBattleChara(chara.ChargeSkills.GetSafeValue(BattleChargeSkill!.Index));
        _battleCharaBindings.Clear();
        _battleCharaBindings.Add(chara.IsChargeSealProperty.Bind(_chargeSkill.SetChargeSeal, onlyWhenChanged: true));
        _battleCharaBindings.Add(chara.IsFaintProperty.Bind(_chargeSkill.OnChangeIsFaint, onlyWhenChanged: true));
    }
}
