using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Logging;

namespace Velto.Server;

/// <summary>
/// All services of the game in one process. <code>using var server = GameServer.Start();</code> runs them inside a test;
/// a client needs no more than <see cref="BaseUrl"/> and <see cref="SharedSecret"/>.
/// </summary>
public sealed class GameServer : IDisposable
{
    const int LargestBody = 512 << 10, // the game's API sets limits of its own
        MostConnections = 2000;

    readonly WebApplication _app;
    readonly Store _store;
    readonly Transport _transport;
    readonly ChatService _chat;
    readonly LocalCertificate _certificate;
    readonly FileStream _lock;
    readonly string? _temporary;

    public RoomService Rooms { get; }

    GameServer(GameServerSettings settings)
    {
        Settings = settings;
        DataFolder = settings.DataFolder ?? (_temporary = Directory.CreateTempSubdirectory("velto-").FullName);
        var folder = Directory.CreateDirectory(DataFolder);
        if (!OperatingSystem.IsWindows())
            folder.UnixFileMode = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        try
        {
            _lock = new(Path.Combine(DataFolder, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException fault) when (Files.IsTaken(fault))
        {
            throw new AlreadyRunningException(DataFolder, fault);
        }
        SharedSecret = Secret.Of(DataFolder, Secret.New());

        var data = GameData.Load(settings.GameDataFolder ?? GameDataFolder.Of(""));
        if (data.Faults.Count > 0)
            throw new InvalidDataException(
                $"the game's data has {data.Faults.Count} faults; ./velto check shows all:\n{string.Join('\n', data.Faults.Take(10))}"
            );
        LocalHours.Follow(data, settings.Clock);
        _store = new(Path.Combine(DataFolder, "players.db"));
        Api = new(data, _store, settings.Clock, settings.Seed is { } seed ? new(seed) : new())
        {
            IsLocal = IPAddress.IsLoopback(settings.Address),
            Newcomer = new(settings.Start),
        };

        Api.Between(store =>
        {
            BattleCalls.Tidy(store, Api.Now);
            return true;
        });

        var certificate = _certificate = new(DataFolder);
        AuthorityFile = certificate.AuthorityFile;
        Rooms = new(new BattleRooms(Api));
        _chat = new(new ChatTopics(Api), Path.Combine(DataFolder, "chat"), settings.Clock);

        var builder = WebApplication.CreateSlimBuilder();
        builder
            .Logging.ClearProviders()
            .SetMinimumLevel(Microsoft.Extensions.Logging.LogLevel.Warning)
            .AddSimpleConsole()
            .AddFilter("Microsoft.Extensions.Hosting", Microsoft.Extensions.Logging.LogLevel.None); // what it tells is thrown as well
        builder
            .WebHost.UseKestrelHttpsConfiguration()
            .ConfigureKestrel(kestrel =>
            {
                kestrel.AddServerHeader = false;
                kestrel.Limits.MaxRequestBodySize = LargestBody;
                kestrel.Limits.MaxConcurrentConnections = kestrel.Limits.MaxConcurrentUpgradedConnections = MostConnections;
                kestrel.Listen(settings.Address, settings.Port);
                _chat.Listen(kestrel, settings.Address, settings.ChatPort, certificate);
            });
        builder.Services.AddSingleton<Microsoft.Extensions.Hosting.IHostLifetime, HostedByUs>();
        _app = builder.Build();
        _transport = new(Api, SharedSecret, Path.Combine(DataFolder, "clients"), _app.Services.GetRequiredService<ILogger<Transport>>());
        _app.Use((context, next) => Doorkeeper.Check(context, next, Api.IsLocal));
        if (settings.Mischief is { } mischief)
            _app.Use((context, next) => mischief.Meddle(context, next, _transport));
        _transport.Map(_app);
        Rooms.Map(_app);
        Visitors.Map(_app, SharedSecret, LocalServices.Edition);
        AccountCalls.Map(_app, Api);
        Pages.Map(_app, Api);
        var delivery = new Delivery(settings.ContentFolder ?? Path.Combine(data.Folder, "..", "content"));
        delivery.Map(_app);
        if (settings.ContentFolder is not null)
            Task.Run(delivery.Look);
    }

    public GameServerSettings Settings { get; }
    public GameApi Api { get; }
    public string DataFolder { get; }

    /// <summary>Clients that have said they are here; see <see cref="LocalServices"/>.</summary>
    public Visitors Visitors { get; } = new();

    /// <summary>The authority that clients of the chat must trust.</summary>
    public string AuthorityFile { get; }

    /// <summary>What last went wrong in the services themselves; a test that uses them wants none.</summary>
    public Exception? LastFault => _transport.LastFault;

    /// <summary>Scheme, host and port, without a slash at the end.</summary>
    public string BaseUrl { get; private set; } = "";

    /// <summary>The key of the body cipher, made at the first start in each data folder.</summary>
    public string SharedSecret { get; }

    public static GameServer Start(GameServerSettings? settings = null)
    {
        var server = new GameServer(settings ?? new());
        try
        {
            server._app.StartAsync().GetAwaiter().GetResult();
            var address = new Uri(server._app.Urls.First(url => url.StartsWith("http:", StringComparison.Ordinal)));
            server.BaseUrl = $"http://{(IPAddress.Any.Equals(server.Settings.Address) ? "127.0.0.1" : address.Host)}:{address.Port}";
            server.Announce(address.Port);
            return server;
        }
        catch
        {
            server.Dispose();
            throw;
        }
    }

    /// <summary>Points the game on this thread at these services.</summary>
    public void Use() => LocalServices.Use(BaseUrl, SharedSecret, AuthorityFile);

    public void Dispose()
    {
        Settings.Mischief?.Recover(); // an answer that is held back would hold up the end
        Rooms.Dispose();
        _app.DisposeAsync().AsTask().GetAwaiter().GetResult();
        _certificate.Certificate.Dispose(); // Windows keeps its key among the user's until then
        _store.Dispose();
        _lock.Dispose();
        if (_temporary != null)
            Files.Clear(_temporary);
    }

    /// <summary>Clients learn from the common settings where rooms and chat are.</summary>
    void Announce(int port)
    {
        var setting = Api.Data.Master.common_setting.data;
        setting.pallo.url = setting.whisko.url = new Uri(BaseUrl).Host;
        setting.pallo.port = port;
        setting.whisko.port = _chat.Port;
        Api.Data.Pack();
    }
}
