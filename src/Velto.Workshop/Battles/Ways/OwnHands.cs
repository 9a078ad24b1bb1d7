/*
 * Plays the active character of the player's own side through the view models of the battle,
 * giving one command at most in each call. Act chooses by the character's action state, and Strike
 * takes the first thing that applies to an idle one. No state is kept between calls, so threats,
 * health and KP are judged afresh each time.
 */
namespace Velto.Workshop;

/// <summary>A player who has got the hang of it: he uses what is ready, guards when somebody lines up on him, and lets the tired ones rest.</summary>
static class OwnHands
{
    /// <summary>
    /// A share of full health: below it a fighter is tired, and a substitute who comes in for other
    /// reasons must be above it.
    /// </summary>
    const float Tired = 0.35f;
    /// <summary>
    /// Compared with the summed values of a skill's damage effects: two of 0.8 make 1.6 and deserve
    /// a guard, one of 1.2 does not. A missing skill never does.
    /// </summary>
    const double HeavyBlow = 1.5;

    public static void Act(BaseBattleController controller) => Act(controller, guards: true);

    /// <summary>He is as good as the other, but takes every blow as it comes.</summary>
    public static void ActUnguarded(BaseBattleController controller) => Act(controller, guards: false);

    /// <summary>
    /// Without guards only the start of a defence is left out; one that is already up would still
    /// be lowered.
    /// </summary>
    static void Act(BaseBattleController controller, bool guards)
    {
        var hud = controller.VMHelper;
        var user = hud.MyBattleUser;
        var fighter = user.ActiveBattleCharacter;
        switch (fighter.ActionState)
        {
            case BattleActionState.CROSS_WAIT_PARENT:
                hud.CrossVM.ExecuteSpecialSkillAttack(SpecialSkillState.EXECUTE);
                break;
            // While the threat lasts no case matches, so the guard stays up.
            case BattleActionState.DEFENSE when !IsThreatened(user):
                hud.OperationVM.ExecuteDefenseCancel(DefenseState.CANCEL);
                break;
            case BattleActionState.IDLE:
                Strike(hud, user, fighter, guards);
                break;
        }
    }

    /// <summary>
    /// The order is the priority: a tired fighter still spends a ready charge skill before he
    /// leaves, and a chain is only struck when nothing else applies.
    /// </summary>
    static void Strike(BattleViewModelHelper hud, BattleUser user, BattleCharacter fighter, bool guards)
    {
        if (guards && IsThreatened(user) && fighter.CanDefense())
            hud.OperationVM.ExecuteDefense(DefenseState.EXECUTE);
        else if (fighter.CanCrossWait())
            hud.CrossVM.ExecuteSpecialSkillAttack(SpecialSkillState.CROSS_WAIT);
        else if (ReadyCharge(fighter) is { } charge)
            hud.ChargeSkillSetVM.ChargeSkills[charge].ExecuteFireChargeSkill();
        else if (Relief(user, fighter) is { } relief)
            hud.MyUserStatusVM!.ExecuteChangeCharacter(relief.Id);
        // A chain is worth most when it runs to its end.
        else if (fighter.CurrentSkillGear > 0 || fighter.Kp >= fighter.ChainSkill[0].SkillData.Kp)
            hud.ChainSkillVM.ExecuteFireChainSkill(false);
    }

    /// <summary>
    /// A threat is a heavy skill, reserved by a living enemy who targets this user, that falls due
    /// within the game's own time for automatic defence.
    /// </summary>
    static bool IsThreatened(BattleUser user) =>
        user
            .BattleParty.GetOtherBattleParty()
            .BattleUsers.SelectMany(static enemy => enemy.GetAliveCharacters())
            .Any(enemy =>
                enemy.ReserveEnemySkillInfo is { } reserved
                && reserved.IsReserved()
                && BattleDateTime.AddMilliSeconds(VeltoConfig.INGAME_AUTO_DEFENCE_MILLISEC) >= reserved.ExecuteTime
                && enemy.BattleUser.TargettingBattleUser?.Id == user.Id
                && IsWorthAGuard(reserved.EnemySkill)
            );

    /// <summary>For a slap nobody stops striking.</summary>
    static bool IsWorthAGuard(ISkillData? skill) =>
        skill
            ?.SkillEffects?.Where(static effect => BattleUtility.GetSkillEffectCategory(effect.Effect) == SkillEffectCategory.DAMAGE)
            .Sum(static effect => (effect.TriggerFalseValue ?? effect.TriggerTrueValue)?.ValueX) >= HeavyBlow;

    /// <summary>Help that nobody needs is kept for later.</summary>
    static int? ReadyCharge(BattleCharacter fighter)
    {
        if (fighter.IsChargeSkillSeal)
            return null;
        // The lowest ready slot wins. A healing skill is passed over until the fighter's own
        // health is below 0.7, and later slots are still looked at.
        for (var slot = 0; slot < fighter.ChargeSkill.Length; slot++)
            if (fighter.CanExecuteChargeSkill(slot) && (!Heals(fighter.ChargeSkill[slot].SkillData) || Health(fighter) < 0.7f))
                return slot;
        return null;
    }

    static bool Heals(ISkillData skill) => skill.SkillEffects?.Any(static effect => effect.Effect == SkillEffectType.HEAL) == true;

    static BattleCharacter? Relief(BattleUser user, BattleCharacter fighter)
    {
        // Half of the full KP counts 1, health up to 1 and luck from -1 to 1. So half the KP with
        // half the health makes 1.5 and beats full health with little KP, which makes 1, if luck
        // is even. With nobody to choose from the result is null.
        var best = user.GetAliveCharacters()
            .Where(other => other != fighter && user.CanChangeActiveCharacter(other))
            .MaxBy(other => (other.Kp >= VeltoConfig.INGAME_MAX_KP / 2 ? 1 : 0) + Health(other) + Luck(user, other));
        if (fighter.IsCharacterSwapSeal || best is null)
            return null;
        // Here the substitute need only be healthier than the fighter, even if he is below the
        // limit himself.
        var isTired = Health(fighter) < Tired && Health(best) > Health(fighter);
        var isSpent = fighter.Kp < VeltoConfig.INGAME_MAX_KP / 5 && best.Kp >= VeltoConfig.INGAME_MAX_KP / 2 && Health(best) > Tired;
        var isOutmatched = Luck(user, best) > Luck(user, fighter) && Health(best) > Tired;
        return isTired || isSpent || isOutmatched ? best : null;
    }

    /// <summary>Whether his attribute wins against the enemy before him, or loses.</summary>
    static int Luck(BattleUser user, BattleCharacter fighter)
    {
        // Without a target nobody has an advantage, so luck decides nothing.
        if (user.TargettingBattleUser?.ActiveBattleCharacter is not { } enemy)
            return 0;
        var attribute = fighter.ChainSkill[0].SkillData.Attribute;
        return BattleUtility.GetAttributeEffectResult(
            attribute == Attribute.SELF ? fighter.Attribute : attribute,
            enemy.Attribute,
            fighter
        ) switch
        {
            AttributeEffectResult.WIN => 1,
            AttributeEffectResult.LOSE => -1,
            _ => 0,
        };
    }

    /// <summary>
    /// The cast keeps the fraction: 30 of 120 is 0.25, where whole numbers would give 0.
    /// </summary>
    static float Health(BattleCharacter character) => character.Hp / (float)character.Param.Hp;
}
