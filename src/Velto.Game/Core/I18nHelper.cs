#nullable disable
using Marlo;

namespace Velto;

/// <summary>Answers every text of the game by its key. Without a text for the key the answer is null.</summary>
public class I18nHelper : Component
{
    [ThreadStatic]
    static I18nHelper _instance;
    I18n _i18n;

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
        return values.Length == 0 ? _instance._i18n.Get(key) : _instance._i18n.Get(key, values);
    }

    protected override void OnWake()
    {
        if (_instance != null)
        {
            Object.Destroy();
            return;
        }
        _instance = this;
        Layouts.Translate = static key => _instance?._i18n.Get(key) ?? key;
        _i18n = new(Preferences.Get("language", "en"));
        if (_i18nTexts.Count == 0)
            _i18nTexts = ReadTextFolder();
        foreach (var asset in _i18nTexts)
        {
            Load(GetLangString(asset.Name), asset.Text);
            asset.Destroy();
        }
        _i18nTexts.Clear();
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(_instance, this))
            _instance = null;
    }

    // Later files win, so their order must not depend on the disk.
    static List<TextAsset> ReadTextFolder()
    {
        var folder = GameDataFolder.Of("text");
        if (Directory.Exists(folder))
            return
            [
                .. Directory
                    .GetFiles(folder, "*.txt")
                    .Order(StringComparer.Ordinal)
                    .Select(file => new TextAsset { Name = Path.GetFileNameWithoutExtension(file), Text = File.ReadAllText(file) }),
            ];
        Log.Warn($"No texts in {folder}: the player reads their keys");
        return [];
    }

    void Load(string lang, string text)
    {
        foreach (var line in text.Split('\n'))
            if (!IsCommentLine(line) && GetKeyValue(line) is var (key, value))
                _i18n.SetValue(key, lang, value);
    }

    protected virtual string GetLangString(string textAssetName) => textAssetName[^2..];

    protected virtual bool IsCommentLine(string line) => line.TrimStart().StartsWith("//", StringComparison.Ordinal);

    protected virtual KeyValuePair<string, string>? GetKeyValue(string line) =>
        line.IndexOf('=') is > 0 and var at ? new(line[..at].Trim(), line[(at + 1)..].Trim().Replace("\\n", "\n")) : null;
}
