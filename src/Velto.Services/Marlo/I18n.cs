namespace Marlo;

/// <summary>The game's texts by language and key.</summary>
public class I18n(string activeLang = "")
{
    readonly Dictionary<string, Dictionary<string, string>> _i18nDics = [];

    public string ActiveLang { get; set; } = activeLang;

    /// <summary>Null for a missing text.</summary>
    public string? Get(string key) => Get(key, ActiveLang);

    public string? Get(string key, string lang) => _i18nDics.GetValueOrDefault(lang)?.GetValueOrDefault(key);

    /// <summary>The text with its places "{0}", "{1}" ... filled.</summary>
    public string? Get(string key, object?[] values) => Get(key, ActiveLang, values);

    public string? Get(string key, string lang, object?[] values) =>
        Get(key, lang) is { Length: > 0 } text ? string.Format(text, values) : Get(key, lang);

    public void SetValue(string key, string lang, string value)
    {
        if (!_i18nDics.TryGetValue(lang, out var texts))
            _i18nDics[lang] = texts = [];
        texts[key] = value;
    }
}
