namespace Velto.Content;

/// <summary>All people by the name of their model.</summary>
static class Troupe
{
    public static IReadOnlyDictionary<string, Person> All { get; } = new Dictionary<string, Person>
    {
        ["chara_human_001_L00_M00"] = new Aria(),
    };
}
