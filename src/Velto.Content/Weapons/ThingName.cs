namespace Velto.Content;

/// <summary>What the name of a weapon or an item says about it: "prop_sword_001_ssr_wa", "item_rope_02".</summary>
/// <param name="Number">Weapons of one kind, grade and attribute differ in their leather and wood.</param>
sealed record ThingName(string Kind, int Number, int Grade, int Attribute)
{
    static readonly string[] Tones = ["fi", "wa", "wi", "ea", "li", "da"];

    public static ThingName? Parse(string id)
    {
        var parts = id.Split('_');
        if (parts is not ["prop" or "item", var kind, ..]) return null;
        var number = parts.Select(static part => int.TryParse(part, out var number) ? number : 0).Max();
        // Stones are blue, however many.
        if (parts[0] == "item") return new(kind, number, Math.Clamp(number - 1, 0, 2), kind == "stone" ? 1 : number % Tones.Length);
        return new(kind, number, parts.Contains("ssr") ? 2 : parts.Contains("sr") ? 1 : 0, Math.Max(0, Array.IndexOf(Tones, parts[^1])));
    }

    public Metals Metals
    {
        get
        {
            var other = Metals.Of[(Attribute + Number) % Metals.Of.Length];
            return Metals.Of[Attribute] with { Grip = other.Grip, Wood = Numbers.Mix(Metals.Of[Attribute].Wood, other.Wood, 0.5f) };
        }
    }
}
