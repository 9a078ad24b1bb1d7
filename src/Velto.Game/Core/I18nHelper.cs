#nullable disable

namespace Velto;

/// <summary>Answers every text of the game by its key. Without a text for the key the answer is null.</summary>
public class I18nHelper : Component
{
    [ThreadStatic] static I18nHelper _instance;
    readonly Dictionary<string, Dictionary<string, string>> _i18n = [];
    string _activeLang;

    /// <summary>The files to load; empty: all of the game's text folder.</summary>
    public List<TextAsset> _i18nTexts = [];

    public static I18nHelper Instance => _instance;
    public static bool HasInstance() => _instance != null;

    /// <summary>The text as a format of the values; without values as it is.</summary>
    public static string Get(string key, params object[] values)
    {
        if (_instance == null || key is null)
        {
            Log.Error(key is null ? "A text was asked for without a key" : $"The text '{key}' was asked for before the texts are loaded");
            return "";
        }
        var text = _instance._i18n.GetValueOrDefault(_instance._activeLang)?.GetValueOrDefault(key);
        return text is { Length: > 0 } && values.Length > 0 ? string.Format(VeltoConfig.Culture, text, values) : text;
    }

    protected override void OnWake()
    {
        if (_instance != null)
        {
            Object.Destroy();
            return;
        }
        _instance = this;
        _activeLang = Preferences.Get("language", "en");
        if (_i18nTexts.Count == 0) _i18nTexts = ReadTextFolder();
        foreach (var asset in _i18nTexts)
        {
            Load(GetLangString(asset.Name), asset.Text);
            asset.Destroy();
        }
        _i18nTexts.Clear();
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(_instance, this)) _instance = null;
    }

    // Later files win, so their order must not depend on the disk.
    static List<TextAsset> ReadTextFolder() =>
        [.. Directory.GetFiles(GameDataFolder.Of("text"), "*.txt").Order(StringComparer.Ordinal)
            .Select(file => new TextAsset { Name = Path.GetFileNameWithoutExtension(file), Text = File.ReadAllText(file) })];

    void Load(string lang, string text)
    {
        if (!_i18n.TryGetValue(lang, out var texts)) _i18n[lang] = texts = [];
        foreach (var line in text.Split('\n'))
            if (!IsCommentLine(line) && GetKeyValue(line) is var (key, value)) texts[key] = value;
    }

    protected virtual string GetLangString(string textAssetName) => textAssetName[^2..];
    protected virtual bool IsCommentLine(string line) => line.TrimStart().StartsWith("//", StringComparison.Ordinal);
    protected virtual KeyValuePair<string, string>? GetKeyValue(string line) =>
        line.IndexOf('=') is > 0 and var at ? new(line[..at].Trim(), line[(at + 1)..].Trim().Replace("\\n", "\n")) : null;
}
