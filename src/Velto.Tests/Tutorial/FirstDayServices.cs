using R3;
using SkiaSharp;
using Velto.Content;
using Velto.Server;

namespace Velto.Tests;

/// <summary>Services at which new players begin with the tutorial. They deliver a tiny film, one file for the first steps and one for later.</summary>
sealed class FirstDayServices : IDisposable
{
    public const string FIRST = "tutorial_tips_001.dat",
        LATER = "later.dat";
    public const float FILM_SECONDS = 8;

    readonly DirectoryInfo _content = Directory.CreateTempSubdirectory("velto-content-");
    readonly GameServer _server;

    public FirstDayServices()
    {
        using var picture = new SKBitmap(8, 8, isOpaque: true);
        picture.Erase(SKColors.Teal);
        var still = picture.Encode(SKEncodedImageFormat.Webp, 50).ToArray();
        Directory.CreateDirectory(Path.GetDirectoryName(FileOf(Opening.PATH))!);
        File.WriteAllBytes(FileOf(Opening.PATH + ".webp"), Reel.Join([(still, 1), (still, FILM_SECONDS - 1)], 8, 8));
        File.WriteAllBytes(FileOf(Opening.PATH + ".ogg"), new Recording(1.0).Ogg());
        foreach (var file in (string[])[FIRST, LATER])
            File.WriteAllBytes(FileOf(file), new BundleWriter().Texture(file[..^4], still).ToArray());
        ScantWorld.WriteStories(_content.FullName);
        _server = SteadyServer.Start(
            new()
            {
                ContentFolder = _content.FullName,
                Start = PlayerStart.FirstDay,
                Seed = 1,
                Mischief = Mischief,
            }
        );
        DeploymentSettings.Use("BASE_URL", _server.BaseUrl);
        DeploymentSettings.Use("SHARED_SECRET", _server.SharedSecret);
    }

    public Mischief Mischief { get; } = new();

    public string FileOf(string path) => Path.Combine(_content.FullName, path);

    /// <summary>The file arrives damaged for a while.</summary>
    public IDisposable Spoil(string path)
    {
        var whole = File.ReadAllBytes(FileOf(path));
        var written = File.GetLastWriteTimeUtc(FileOf(path));
        Write(new byte[whole.Length]);
        return Disposable.Create(() => Write(whole));

        void Write(byte[] bytes)
        {
            File.WriteAllBytes(FileOf(path), bytes);
            File.SetLastWriteTimeUtc(FileOf(path), written); // the delivery would list it as a new file
        }
    }

    public void OfferStonesForTelling(int stones) =>
        _server.Api.Between(_ =>
        {
            _server.Api.Data.Master.common_setting.data.tutorial_tweet = new() { enable = true, stone = stones };
            _server.Api.Data.Pack();
            return true;
        });

    /// <summary>Looks at the one player, or changes him.</summary>
    public void Change(Action<Player> change) =>
        _server.Api.Between(store =>
        {
            change(store.Find<Player>(ServiceContainer.WorkManager.UserProfileDataManager.GetMyUserId())!);
            return true;
        });

    public void Clear(string questId) =>
        Desktop.BattleStart.Change(_server, (_, call) => QuestBook.Clear(call, call.Data.Get<QuestMasterResponseData>(questId)));

    public void Dispose()
    {
        _server.Dispose();
        Files.Clear(_content.FullName);
    }
}
