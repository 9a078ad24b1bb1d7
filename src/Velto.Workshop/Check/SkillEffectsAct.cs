using Velto.Server;
using static Velto.SkillEffectType;

namespace Velto.Workshop;

/// <summary>Some effects have a name and an icon, but no rule of the battle reads them.</summary>
sealed class SkillEffectsAct : ICheck
{
    static readonly SkillEffectType[] Unread = [EVASION_UP, CRITICAL_DOWN, DROP_UP, DIZZY, DEATH_SENTENCE];

    public IEnumerable<Finding> Run(GameData data) =>
        from member in GameRows.Texts(data)
        where member.Name == "effect_type" && member.Table.StartsWith("skill_", StringComparison.Ordinal)
        where Enum.TryParse<SkillEffectType>(member.Text, ignoreCase: true, out var effect) && Unread.Contains(effect)
        select new Finding(member.Place, $"no rule reads '{member.Text}', so it would do nothing");
}
