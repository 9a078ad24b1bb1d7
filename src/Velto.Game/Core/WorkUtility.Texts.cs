/*
 * Turns enumerations back into the texts that calls send, the reverse of the converters in
 * WorkUtility.cs. Each single method lists the values that have a text of their own and gives one
 * fixed text for the rest. The list methods run their single counterpart over each entry through
 * ToStrings, which relies on "all" meaning no restriction.
 */
namespace Velto;

public partial class WorkUtility
{
    /// <summary>
    /// Stays in capitals, because RarityStringToEnum reads capitals only.
    /// </summary>
    public string RarityEnumToString(Rarity value) => value is >= Rarity.N and <= Rarity.SSR ? value.ToString() : "all";

    public string AttributeEnumToString(Attribute value) => value is >= Attribute.DARK and <= Attribute.WIND ? Lower(value) : "all";

    public string WeaponPositionEnumToString(WeaponPosition value) =>
        value is >= WeaponPosition.ATTACK and <= WeaponPosition.BIO ? Lower(value) : "all";

    public string PresentTermEnumToString(PresentTerm value) => value is PresentTerm.NONE or PresentTerm.TERM ? Lower(value) : "all";

    public string PresentTabEnumToString(PresentTab value) =>
        value is PresentTab.TERM or PresentTab.NONE or PresentTab.HISTORY ? Lower(value) : "all";

    public string AutoMatchingTypeEnumToString(AutoMatchingType value) =>
        value is AutoMatchingType.CLOSED or AutoMatchingType.SOLO ? Lower(value) : "open";

    /// <summary>
    /// ALL is an ordinary value here and gives "all"; the fallback is "normal".
    /// </summary>
    public string BattleJoinTypeEnumToString(BattleJoinType value) =>
        value is >= BattleJoinType.ALL and <= BattleJoinType.RECOMMEND_GUILD ? Lower(value) : "normal";

    public string BattleAiTypeEnumToString(BattleAiType value) =>
        value is >= BattleAiType.SPEED and <= BattleAiType.DEFENSE ? Lower(value) : "none";

    public string SortTypeEnumToString(SortType value) => value == SortType.DESC ? "desc" : "asc";

    public List<string>? RarityEnumToStrings(List<Rarity>? values) => ToStrings(values, RarityEnumToString);

    public List<string>? AttributeEnumToStrings(List<Attribute>? values) => ToStrings(values, AttributeEnumToString);

    public List<string>? WeaponPositionEnumToStrings(List<WeaponPosition>? values) => ToStrings(values, WeaponPositionEnumToString);

    public List<string>? PresentTermEnumToStrings(List<PresentTerm>? values) => ToStrings(values, PresentTermEnumToString);

    /// <summary>
    /// Invariant, so that the device's language cannot change a letter, as Turkish does with I.
    /// </summary>
    static string Lower<T>(T value)
        where T : struct, Enum => value.ToString().ToLowerInvariant();

    // A filter that lets everything pass is sent as no filter.
    static List<string>? ToStrings<T>(List<T>? values, Func<T, string> toText)
    {
        if (values is not { Count: > 0 })
            return null;
        var texts = values.ConvertAll(value => toText(value));
        // One "all" cancels the whole filter: FIRE together with ALL gives null, not "fire".
        return texts.Contains("all") ? null : texts;
    }
}
