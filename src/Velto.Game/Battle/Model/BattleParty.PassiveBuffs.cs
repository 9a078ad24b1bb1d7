namespace Velto;

// Passive skills that help the whole party, by the character that has them. Only who fights in front helps.
public partial class BattleParty
{
    OrderedDictionary<string, List<ISkillEffectData>> _characterOtherPassiveBuffs = [];

    /// <summary>Also of those who stand in the back, for when they return.</summary>
    OrderedDictionary<string, List<ISkillEffectData>> _allCharacterOtherPassiveBuffs = [];

    public void AddBuffStatus(ISkillEffectData? skillEffect, BattleCharacter executeCharacter)
    {
        if (skillEffect is null)
            return;
        AddPassiveBuff(executeCharacter.Id, skillEffect, _allCharacterOtherPassiveBuffs);
        if (executeCharacter.IsActive)
            AddPassiveBuff(executeCharacter.Id, skillEffect, _characterOtherPassiveBuffs);
    }

    public void AddPassiveBuff(string characterId, ISkillEffectData skillEffect, IDictionary<string, List<ISkillEffectData>> passiveBuffs)
    {
        if (passiveBuffs.TryGetValue(characterId, out var effects))
            effects.Add(skillEffect);
        else
            passiveBuffs[characterId] = [skillEffect];
    }

    public void MinusBuffStatus(BattleCharacter character) => _characterOtherPassiveBuffs.Remove(character.Id);

    public void ReAddBuffStatus(BattleCharacter character)
    {
        // A list of its own: a buff that is given later must not count twice.
        if (character.IsActive && _allCharacterOtherPassiveBuffs.TryGetValue(character.Id, out var effects) && effects.Count > 0)
            _characterOtherPassiveBuffs[character.Id] = [.. effects];
    }

    /// <summary>What they add up to for one fighter, for whom their conditions may hold or not. None when nobody gives any.</summary>
    public OrderedDictionary<SkillEffectType, BuffStatus>? GetAllBuffStatusDic(BattleCharacter battleCharacter)
    {
        if (_characterOtherPassiveBuffs.Count == 0)
            return null;
        var result = new OrderedDictionary<SkillEffectType, BuffStatus>();
        foreach (var (_, effects) in _characterOtherPassiveBuffs)
        foreach (var effect in effects)
            if (ValueFor(effect, battleCharacter) is { } value)
                result[effect.Effect] = Add(result.GetValueOrDefault(effect.Effect), effect.Effect, value);
        return result;
    }

    public BuffStatus[]? GetAllBuffStatus(BattleCharacter battleCharacter) =>
        GetAllBuffStatusDic(battleCharacter) is { } all ? [.. all.Values] : null;

    public BuffStatus? GetBuffStatus(BattleCharacter battleCharacter, SkillEffectType effectType)
    {
        BuffStatus? sum = null;
        foreach (var (_, effects) in _characterOtherPassiveBuffs)
        foreach (var effect in effects)
            if (effect.Effect == effectType && ValueFor(effect, battleCharacter) is { } value)
                sum = Add(sum, effectType, value);
        return sum;
    }

    /// <summary>The strength of <see cref="GetBuffStatus"/>, without taking memory.</summary>
    public double GetBuffValue(BattleCharacter battleCharacter, SkillEffectType effectType)
    {
        var sum = 0.0;
        foreach (var (_, effects) in _characterOtherPassiveBuffs)
        foreach (var effect in effects)
            if (effect.Effect == effectType)
                sum = Math.Min(sum + (ValueFor(effect, battleCharacter)?.ValueX ?? 0), VeltoConfig.INGAME_BUFF_MAX_RATE);
        return sum;
    }

    public bool IsContainEffectType(SkillEffectType effectType)
    {
        foreach (var (_, effects) in _characterOtherPassiveBuffs)
        foreach (var effect in effects)
            if (effect.Effect == effectType)
                return true;
        return false;
    }

    static ISKillEffectValue? ValueFor(ISkillEffectData effect, BattleCharacter character) =>
        BattleUtility.CheckTrigger(effect.Triggers, SkillCategory.NONE, character, null, false)
            ? effect.TriggerTrueValue
            : effect.TriggerFalseValue;

    static BuffStatus Add(BuffStatus? sum, SkillEffectType type, ISKillEffectValue value)
    {
        sum ??= new BuffStatus { Type = BuffType.PASSIVE, Effect = type };
        sum.ValueX = Math.Min(sum.ValueX + value.ValueX, VeltoConfig.INGAME_BUFF_MAX_RATE);
        sum.ValueY = value.ValueY;
        return sum;
    }
}
