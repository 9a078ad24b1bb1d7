namespace Velto.Content;

/// <summary>What the name of a weapon says about it: "prop_sword_001_ssr_wa".</summary>
/// <param name="Number">Weapons of one kind, grade and attribute differ in their leather and wood.</param>
sealed record WeaponName(string Kind, int Number, int Grade, int Attribute)
{
    static readonly string[] Tones = ["fi", "wa", "wi", "ea", "li", "da"];

    public static WeaponName? Parse(string id)
    {
        var parts = id.Split('_');
        if (parts is not ["prop", var kind, ..]) return null;
        var grade = parts.Contains("ssr") ? 2 : parts.Contains("sr") ? 1 : 0;
        return new(kind, parts.Select(static part => int.TryParse(part, out var number) ? number : 0).Max(), grade, Math.Max(0, Array.FindIndex(Tones, tone => parts[^1] == tone)));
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
