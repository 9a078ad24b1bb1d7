using System.Globalization;

namespace Velto.Content;

/// <summary>Words of one stage direction, one after the other.</summary>
sealed class DirectionWords(string text)
{
    readonly string[] _words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
    int _at;

    public string Last { get; private set; } = "";
    public bool IsAtEnd => _at >= _words.Length;
    public bool IsAtName => !IsAtEnd && char.IsAsciiLetterUpper(_words[_at][0]);

    public string Next() => Last = IsAtEnd ? "" : _words[_at++];

    /// <summary>Reads that word when it comes next.</summary>
    public bool Takes(string word) => !IsAtEnd && _words[_at] == word && Next() == word;

    public float Number() => Number(Next());

    public Vector3 Point() => new(Number(), Number(), Number());

    /// <summary>"in 1.5", when it stands there.</summary>
    public float NumberAfter(string word, float otherwise) => Takes(word) ? Number() : otherwise;

    public T OneOf<T>()
        where T : struct, Enum => OneOf<T>(Next());

    public void End()
    {
        if (!IsAtEnd)
            throw new FormatException($"'{string.Join(' ', _words[_at..])}' is too much");
    }

    public static float Number(string word) =>
        float.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : throw new FormatException($"'{word}' is no number");

    /// <summary>Writers spell all members in small letters.</summary>
    public static T? Find<T>(string word)
        where T : struct, Enum => Enum.GetValues<T>().Cast<T?>().FirstOrDefault(member => $"{member}".ToLowerInvariant() == word);

    public static T OneOf<T>(string word)
        where T : struct, Enum =>
        Find<T>(word) ?? throw new FormatException($"'{word}' is none of: {string.Join(", ", Enum.GetNames<T>()).ToLowerInvariant()}");
}
