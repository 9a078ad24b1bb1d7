using SkiaSharp;
using Velto.Content;

namespace Velto.Desktop;

/// <summary>In place of the made world, for games that nobody watches: the menus' sounds, each a second of silence, the stories' scripts and a blank film. So there is something to download.</summary>
static class ScantWorld
{
    const float FilmSeconds = 30;
    static readonly Lazy<byte[]> Silence = new(static () => new Recording(1.0).Ogg());
    static readonly Lazy<(string Id, byte[] Bundle)[]> Stories = new(static () =>
        [.. StoryScript.In(GameDataFolder.Of("stories")).Select(static id => (id, Catalogue.Get(id).Make()))]
    );

    // After the file's own name, what a story says of stages, effects, voices and pictures that it didn't get.
    static readonly string[] Lacks =
    [
        ".dat",
        "【AB】",
        "【FALLBACK】",
        "Load Fail Init Effect",
        "No Asset :",
        "SkeletonProperty is null",
        "読み込みエラー",
        "のロードに失敗しました",
        "Effectが見つかりません :",
        "is not exist in AudioClips",
        "OnceVoice :",
        "nullのTexture2d",
        "_bgTex2dがnull",
        "TextureLoad Error",
    ];

    public static void Write(string folder)
    {
        foreach (
            var id in (string[])
                [OutGameAudioManager.OUTGAME_COMMON_BGM, OutGameAudioManager.WEAPON_ENHANCE_BGM, .. OutGameAudioManager.HOME_SE]
        )
            Add(id, new BundleWriter().Sound(id, Silence.Value));
        Add(
            $"property/{OutGameAudioManager.OUTGAME_COMMON_BGM}_property",
            new BundleWriter().Data("loop", nameof(AudioProperty), "{\"start\":0.25}")
        );
        using var picture = new SKBitmap(8, 8, isOpaque: true);
        var still = picture.Encode(SKEncodedImageFormat.Webp, 50).ToArray();
        Put(Opening.PATH + ".webp", Reel.Join([(still, 1), (still, FilmSeconds - 1)], 8, 8));
        Put(Opening.PATH + ".ogg", Silence.Value);

        WriteStories(folder);

        void Add(string path, BundleWriter bundle) => Put(path + ".dat", bundle.ToArray());
        void Put(string path, byte[] bytes) => Files.Replace(Path.Combine(folder, path), bytes, sure: false);
    }

    /// <summary>Their words are read before nothing.</summary>
    public static void WriteStories(string folder)
    {
        foreach (var (id, bundle) in Stories.Value)
            Files.Replace(Path.Combine(folder, id + ".dat"), bundle, sure: false);
    }

    /// <summary>An error that only says that a file is not among these.</summary>
    public static bool IsLacking(string error) => Lacks.Any(error.Contains);
}
