/*
 * Collects a fighter's resistance to each ailment as running totals. A set starts from the
 * constructor's values or from EmptySet, and the Add methods then raise one total each. Baseline
 * is not mixed into the single totals, so a reader has to combine the two. No total is limited
 * here, and a negative value lowers it.
 */
namespace Velto;

/// <summary>How well a fighter resists ailments, in points of 100.</summary>
public class JammingResist(
    int baseline,
    int blind,
    int poison,
    int paralysis,
    int confusion,
    int curse,
    int specialSeal,
    int chargeSkillSeal,
    int chargeAndSpecialSkillSeal,
    int faint,
    int frozen,
    int dizzy,
    int burn,
    int charm,
    int deathSentence,
    int breakIncrease
)
{
    /// <summary>Counts against every ailment.</summary>
    public int Baseline { get; set; } = baseline;
    /// <summary>
    /// The constructor takes its numbers by position and they are all int, so two swapped arguments
    /// still compile; keep the order of parameters and calls in step.
    /// </summary>
    public int Blind { get; set; } = blind;
    public int Poison { get; set; } = poison;
    public int Paralysis { get; set; } = paralysis;
    public int Confusion { get; set; } = confusion;
    public int Curse { get; set; } = curse;
    public int SpecialSeal { get; set; } = specialSeal;
    public int ChargeSkillSeal { get; set; } = chargeSkillSeal;

    /// <summary>On the side of the buffs it counts against both seals.</summary>
    public int ChargeAndSpecialSkillSeal { get; set; } = chargeAndSpecialSkillSeal;
    public int Faint { get; set; } = faint;
    public int Frozen { get; set; } = frozen;
    public int Dizzy { get; set; } = dizzy;
    public int Burn { get; set; } = burn;
    public int Charm { get; set; } = charm;
    public int DeathSentence { get; set; } = deathSentence;
    public int BreakIncrease { get; set; } = breakIncrease;

    /// <summary>
    /// Returns a fresh object each time, since the Add methods change it in place and a shared one
    /// would mix the totals of several fighters.
    /// </summary>
    public static JammingResist EmptySet() => new(0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0);

    public void AddBaseline(int val) => Baseline += val;

    public void AddBlind(int val) => Blind += val;

    public void AddPoison(int val) => Poison += val;

    public void AddParalysis(int val) => Paralysis += val;

    public void AddConfusion(int val) => Confusion += val;

    public void AddCurse(int val) => Curse += val;

    public void AddSpecialSeal(int val) => SpecialSeal += val;

    public void AddChargeSkillSeal(int val) => ChargeSkillSeal += val;

    /// <summary>
    /// Raises only this joint total; SpecialSeal and ChargeSkillSeal stay as they are, so whoever
    /// reads a single seal must count this one in.
    /// </summary>
    public void AddChargeAndSpecialSkillSeal(int val) => ChargeAndSpecialSkillSeal += val;

    public void AddFaint(int val) => Faint += val;

    public void AddFrozen(int val) => Frozen += val;

    public void AddDizzy(int val) => Dizzy += val;

    public void AddBurn(int val) => Burn += val;

    public void AddCharm(int val) => Charm += val;

    public void AddDeathSentence(int val) => DeathSentence += val;

    public void AddBreakIncrease(int val) => BreakIncrease += val;
}
