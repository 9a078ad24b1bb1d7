using System.Text.RegularExpressions;

namespace Velto;

/// <inheritdoc cref="ISkillData"/>
public partial class SkillData : ISkillData
{
    public string SkillId { get; set; } = "";
    public string Name { get; set; } = "";
    public string ShortName { get; set; } = "";
    public SkillCategory Category { get; set; }
    public string? DescriptionFormat { get; set; }
    public Attribute Attribute { get; set; }
    public ISkillEffectData[]? SkillEffects { get; set; }
    public SkillType SkillType { get; set; }
    public int Priority { get; set; }
    public string MotionAssetId { get; set; } = "";
    public string EffectAssetId { get; set; } = "";
    public int Kp { get; set; }
    public int GainSp { get; set; }
    public ISkillTriggerData[]? Triggers { get; set; }
    public int CooldownTime { get; set; }
    public ISkillAiRuleData? AiRuleData { get; set; }
    public Rarity Rarity { get; set; }

    public SkillData() { }

    public SkillData(ISkillData? source)
    {
        if (source is null)
            return;
        SkillId = source.SkillId;
        Name = source.Name;
        ShortName = source.ShortName;
        Category = source.Category;
        DescriptionFormat = source.DescriptionFormat;
        Attribute = source.Attribute;
        SkillEffects = source.SkillEffects is { Length: > 0 } ? [.. source.SkillEffects.Select(each => new SkillEffectData(each))] : null;
        SkillType = source.SkillType;
        Priority = source.Priority;
        MotionAssetId = source.MotionAssetId;
        EffectAssetId = source.EffectAssetId;
        Kp = source.Kp;
        GainSp = source.GainSp;
        Triggers = source.Triggers is { Length: > 0 } ? [.. source.Triggers.Select(each => new SkillTriggerData(each))] : null;
        CooldownTime = source.CooldownTime;
        AiRuleData = source.AiRuleData;
        Rarity = source.Rarity;
    }

    public virtual string NameWithLevel => Name;
    public string Description => GetSkillDescription();

    /// <summary>The text with its marks filled in: %cd% is the cool-down, %d-2% how long the third effect lasts.</summary>
    public string GetSkillDescription()
    {
        if (DescriptionFormat is not { } text)
            return "";
        foreach (Match match in Placeholder().Matches(text))
        {
            var name = match.Groups["prop"].Value;
            _ = int.TryParse(match.Groups["index"].Value, out var index);
            if (name != "")
                text = text.Replace(match.Value, GetTargetSkillPropValue(name, index).ToString());
        }
        return text;
    }

    public int GetTargetSkillPropValue(string propName, int index) =>
        propName == "cd" ? CooldownTime : GetTargetSkillPropEffectValue(propName, index);

    public int GetTargetSkillPropEffectValue(string propName, int index)
    {
        var effect = SkillEffects.GetSafeValue(index);
        if (effect?.TriggerTrueValue is null)
            effect = SkillEffects.GetSafeValue(0);
        return propName == "d" ? effect?.TriggerTrueValue?.Duration ?? 0 : 0;
    }

    /// <summary>Skills are the same by their id; levels and owners don't count.</summary>
    public override bool Equals(object? obj) => obj is SkillData other && other.SkillId == SkillId;

    public override int GetHashCode() => (SkillId ?? "").GetHashCode();

    [GeneratedRegex("%(?<prop>[^%-]*)-?(?<index>[0-9]*).*?%")]
    private static partial Regex Placeholder();
}
