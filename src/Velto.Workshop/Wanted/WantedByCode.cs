using System.Text.RegularExpressions;
using Velto.Content;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Sounds, effects, weapons and people whose names stand in the client's sources and layouts.</summary>
sealed partial class WantedByCode : IWants
{
    public IEnumerable<Want> Of(GameData data) =>
        from source in SourceFile.Below("Velto.Game", ".cs", ".ui")
        from name in Name.Matches(source.Text)
        from want in Want.All(source.PlaceOf(name.Index), Files(name.Value))
        select want;

    /// <summary>Effects and sounds that end in no number are stems: the game adds attribute, weapon or level.</summary>
    public static IEnumerable<object?> Files(string name)
    {
        var whole = WantedScenes.Named(name);
        if (name.Split('_')[0] is not ("ef" or "se") || whole is not [string file])
            return whole;
        if (name is [.., >= '0' and <= '9', >= '0' and <= '9'])
            return whole;
        var stem = file.Replace(".dat", "", StringComparison.Ordinal);
        var family = Catalogue.All.Keys.Where(path => path.StartsWith(stem, StringComparison.Ordinal));
        return name.EndsWith('_') ? family : family.DefaultIfEmpty(stem);
    }

    // The hall of the draws has names of its own for its effects; WantedEffects asks for what they stand for.
    [GeneratedRegex(
        """(?<=["=])(?:(?:se|me|bgm|adv_bgm)_[a-z][\w-]*|voice_\w+_\d+|ef_(?!ga_)[a-z]+_[a-z]\w*|prop_[a-z]+_\d\w+|chara_[a-z]+_\d+_L00_M00)(?=["\s])"""
    )]
    static partial Regex Name { get; }
}
