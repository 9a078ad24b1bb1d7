/*
 * Replaces the choice of targets, of the revived and of the healed with rules that ignore who is
 * in front, and scales both SP gains by a labyrinth setting. An enemy is found through the aim of
 * the executing character, not through that of its player. Hit chance and passive buffs stay as in
 * the base class.
 */
namespace Velto;

/// <summary>The labyrinth, where all characters of the player fight at once and each has an enemy of his own.</summary>
public class BattleLabyrinthSkillUtils : BaseBattleSkillUtils
{
    /// <summary>
    /// PARTY and ALL mean the same here. With an aim, ONE needs no draw and passes to the first
    /// living enemy if the aim has fallen; DECK then draws a living enemy player instead. No pair
    /// gives null.
    /// </summary>
    public override List<BattleCharacter>? GetTargetBattleCharacters(
        ISkillEffectData execSkillEffect,
        BattleCharacter executeCharacter,
        BattleRandom random
    )
    {
        var user = executeCharacter.BattleUser;
        var own = user.BattleParty;
        var other = user.BattleParty.GetOtherBattleParty();
        var aim = executeCharacter.TargettingBattleCharacter;
        return (execSkillEffect.Target, execSkillEffect.Range) switch
        {
            (EffectTarget.SELF, EffectRange.ONE) => [executeCharacter],
            (EffectTarget.SELF, EffectRange.ONE_DECK) => One(user.GetAliveCharacters(), random),
            (EffectTarget.SELF, EffectRange.ONE_PARTY) => One(own.GetAliveCharacters(), random),
            (EffectTarget.SELF, EffectRange.DECK) => [.. user.GetAliveCharacters()],
            (EffectTarget.SELF, EffectRange.PARTY or EffectRange.ALL) => [.. own.GetAliveCharacters()],
            (EffectTarget.OTHER, EffectRange.ONE) when aim is not null => [StandingTarget(aim, other.GetAliveCharacters())],
            (EffectTarget.OTHER, EffectRange.ONE or EffectRange.ONE_DECK or EffectRange.ONE_PARTY) => One(
                other.GetAliveCharacters(),
                random
            ),
            (EffectTarget.OTHER, EffectRange.DECK) =>
            [
                .. (
                    aim?.IsAlive() == true ? aim.BattleUser : BattleUtility.RandomSelect(other.GetAliveUsers(), random)
                )?.GetAliveCharacters() ?? [],
            ],
            (EffectTarget.OTHER, EffectRange.PARTY or EffectRange.ALL) => [.. other.GetAliveCharacters()],
            _ => [],
        };
    }

    /// <summary>
    /// Draws once from all the dead of the party, without the base class's order of preference. It
    /// also changes the revived player character: it is given the enemy marked as targeted, or no
    /// aim if none is marked, since GetTargetBattleCharacters goes by that aim.
    /// </summary>
    public override BattleCharacter? GetReviveTargetBattleCharacter(
        ISkillEffectData execSkillEffect,
        BattleCharacter executeBattleCharacter,
        BattleRandom random
    )
    {
        var party = executeBattleCharacter.BattleUser.BattleParty;
        var revived = BattleUtility.RandomSelect(party.GetDeadCharacters(), random);
        if (revived?.IsPlayer() == true)
            revived.SetTargettingBattleCharacter(
                party.GetOtherBattleParty().GetBattleCharacters(false).FirstOrDefault(static enemy => enemy.IsTargetedEnemy)
            );
        return revived;
    }

    /// <summary>
    /// ONE_PARTY looks for the weakest in the whole living party, not just among those in front.
    /// </summary>
    public override List<BattleCharacter> GetHealTargetBattleCharacters(
        ISkillEffectData execSkillEffect,
        BattleCharacter executeBattleCharacter,
        BattleRandom random
    )
    {
        var user = executeBattleCharacter.BattleUser;
        return execSkillEffect.Range switch
        {
            EffectRange.ONE => [executeBattleCharacter],
            EffectRange.ONE_DECK => Weakest(user.GetAliveCharacters()),
            EffectRange.ONE_PARTY => Weakest(user.BattleParty.GetAliveCharacters()),
            EffectRange.DECK => [.. user.GetAliveCharacters()],
            EffectRange.PARTY or EffectRange.ALL => [.. user.BattleParty.GetAliveCharacters()],
            _ => [],
        };
    }

    public override int GetGainSpForSkill(ISkillData execSkill, BattleCharacter executeCharacter) =>
        Adjust(base.GetGainSpForSkill(execSkill, executeCharacter));

    public override int GetGainSpForDamage(BattleCharacter targetCharacter, int damage, double specialRegeneration) =>
        Adjust(base.GetGainSpForDamage(targetCharacter, damage, specialRegeneration));

    /// <summary>
    /// The base has already rounded up, so this rounds a second time. With a rate of 1.5, a gain of
    /// 10.2 first becomes 11, then 16.5, so 17, while rounding once would give 16.
    /// </summary>
    static int Adjust(int sp) =>
        (int)Math.Ceiling(sp * GameState.Utility.ConvertRateCommonSettings(VeltoCommonSetting.labyrinth.SPECIAL_ATTACK_ADJUSTMENT));
}
