using static Velto.SkillEffectType;

namespace Velto;

/// <summary>An ailment that has a flag of its own on a character's view model.</summary>
public sealed record ShownAilment(
    SkillEffectType Effect,
    Func<BattleCharacter, bool> Suffers,
    Func<BattleCharacterViewModel, ObservableProperty<bool>> Flag
)
{
    public static readonly ShownAilment[] All =
    [
        new(PARALYSIS, static who => who.IsParalysis, static shown => shown.IsParalysisProperty),
        new(POISON, static who => who.IsPoison, static shown => shown.IsPoisonProperty),
        new(CONFUSION, static who => who.IsConfusion, static shown => shown.IsConfusionProperty),
        new(BLIND, static who => who.IsBlind, static shown => shown.IsBlindProperty),
        new(CURSE, static who => who.IsCurse, static shown => shown.IsCurseProperty),
        new(SPECIAL_SEAL, static who => who.IsSpecialSeal, static shown => shown.IsSpecialSealProperty),
        new(CHARGE_SKILL_SEAL, static who => who.IsChargeSkillSeal, static shown => shown.IsChargeSealProperty),
        new(FAINT, static who => who.IsFaint, static shown => shown.IsFaintProperty),
        new(FROZEN, static who => who.IsFrozen, static shown => shown.IsFrozenProperty),
        new(BURN, static who => who.IsBurn, static shown => shown.IsBurnProperty),
        new(CHARM, static who => who.IsCharm, static shown => shown.IsCharmProperty),
    ];

    public bool ComesOf(SkillEffectType effect) =>
        effect == Effect || effect == CHARGE_AND_SPECIAL_SEAL && Effect is SPECIAL_SEAL or CHARGE_SKILL_SEAL;
}
