using System.Diagnostics;
using System.Net.Sockets;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Velto.Server;

/// <summary>
/// The services that all games on this machine share. The first game starts them as a process of their own; they end a
/// minute after the last one has left. <code>using var services = LocalServices.Join();</code>
/// </summary>
public sealed class LocalServices : IDisposable
{
    const int UsualPort = 7850,
        Failed = 1,
        Taken = 3,
        NoRoom = 4;
    const string Address = "services.txt",
        LogFile = "services.log",
        Background = "--background";
    static readonly TimeSpan Linger = TimeSpan.FromMinutes(1),
        FirstVisit = TimeSpan.FromMinutes(10),
        Farewell = TimeSpan.FromSeconds(3),
        Patience = Linger + TimeSpan.FromSeconds(30); // those of an old version don't know that they should make room

    /// <summary>Where the shared services keep their players.</summary>
    public static string DefaultFolder =>
        Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create),
            "Velto",
            "services"
        );

    readonly HttpClient _http;
    readonly Stream _visit;

    LocalServices(string folder, string secret, string url, int process, HttpClient http, Stream visit)
    {
        BaseUrl = url;
        ProcessId = process;
        SharedSecret = secret;
        AuthorityFile = Path.Combine(folder, "cacert.pem");
        _http = http;
        _visit = visit;
    }

    public string BaseUrl { get; }
    public int ProcessId { get; }
    public string SharedSecret { get; }

    /// <summary>What the chat client must trust.</summary>
    public string AuthorityFile { get; }

    /// <summary>Done when they have died, or were left.</summary>
    public Task Gone => field ??= _visit.CopyToAsync(Stream.Null).ContinueWith(static visit => visit.Exception, TaskScheduler.Default);

    /// <summary>Uses the running services, or starts them, which takes about a second.</summary>
    /// <param name="program">What to start with the word "serve"; null means this very program.</param>
    /// <exception cref="ServicesDoNotStartException"/>
    public static LocalServices Join(string? folder = null, string? program = null)
    {
        folder ??= DefaultFolder;
        var clock = Stopwatch.StartNew();
        Process? started = null;
        DateTime strangers = default;
        while (true)
        {
            // Services of an old version stay awake for as long as somebody knocks.
            var settled = File.GetLastWriteTimeUtc(Path.Combine(folder, Address));
            if (settled != strangers)
            {
                // Those that it has started itself are the newest there are.
                if (Visit(folder, started is null ? Edition : null, out var isStranger) is { } services)
                    return services;
                if (isStranger)
                    strangers = settled;
            }
            if (started is { HasExited: true, ExitCode: not Taken } || clock.Elapsed > Patience)
                throw new ServicesDoNotStartException(
                    Path.Combine(folder, LogFile),
                    isDiskFull: started is { HasExited: true, ExitCode: NoRoom }
                );
            // Those that hold the folder are just starting, and then are joined, or just ending.
            if (started is null or { HasExited: true })
                started = Start(folder, program);
            Thread.Sleep(50);
        }
    }

    /// <summary>Program and game data: after an update, what still runs is of another edition.</summary>
    internal static string Edition
    {
        get
        {
            var programs = new[] { typeof(LocalServices), typeof(GameDataFolder) }.Select(static type => type.Module.ModuleVersionId);
            var data = new DirectoryInfo(GameDataFolder.Of(""));
            // A file that was taken away has changed its folder.
            var places = data.EnumerateFileSystemInfos("*", SearchOption.AllDirectories).Prepend(data);
            return $"{string.Join('-', programs)}-{places.Max(static place => place.LastWriteTimeUtc.Ticks)}";
        }
    }

    /// <param name="edition">When they are of another one and nobody is there, they end.</param>
    /// <param name="isStranger">Somebody answers there who can't prove that he keeps this folder.</param>
    static LocalServices? Visit(string folder, string? edition, out bool isStranger)
    {
        isStranger = false;
        var http = new HttpClient(new SocketsHttpHandler { UseProxy = false }) { Timeout = TimeSpan.FromSeconds(10) };
        try
        {
            var url = File.ReadAllText(Path.Combine(folder, Address));
            var secret = File.ReadAllText(Path.Combine(folder, "secret.txt")).Trim();
            var word = Guid.NewGuid().ToString();
            var question = $"{url}{Visitors.Path}?word={word}{(edition is null ? "" : "&wanted=" + edition)}";
            var visit = http.Send(new(HttpMethod.Get, question), HttpCompletionOption.ResponseHeadersRead)
                .EnsureSuccessStatusCode()
                .Content.ReadAsStream();
            // Somebody else may live there by now.
            if (
                new StreamReader(visit).ReadLine()?.Split(' ') is [Visitors.Greeting, var process, var proof]
                && proof == Visitors.Proof(secret, word)
            )
                return new(folder, secret, url, int.Parse(process), http, visit);
            isStranger = true;
            visit.Dispose(); // or he would take us for a guest who stays
        }
        catch (Exception fault)
            when (fault
                    is IOException
                        or HttpRequestException
                        or OperationCanceledException
                        or UriFormatException
                        or InvalidOperationException
            )
        {
            // Not running, or not yet.
        }
        http.Dispose();
        return null;
    }

    static Process Start(string folder, string? program)
    {
        var host = Environment.ProcessPath!;
        // On Windows a terminal takes all that share it along when it is closed.
        var start = new ProcessStartInfo(host) { RedirectStandardInput = true, CreateNoWindow = true };
        if (Path.GetFileNameWithoutExtension(host) == "dotnet")
            start.ArgumentList.Add(program ?? Assembly.GetEntryAssembly()!.Location);
        foreach (var argument in new[] { "serve", Background, folder })
            start.ArgumentList.Add(argument);
        return Process.Start(start)!;
    }

    /// <summary>Points the game on this thread at these services.</summary>
    public void Use() => Use(BaseUrl, SharedSecret, AuthorityFile);

    internal static void Use(string baseUrl, string secret, string authorityFile)
    {
        DeploymentSettings.Use("BASE_URL", baseUrl);
        DeploymentSettings.Use("SHARED_SECRET", secret);
        DeploymentSettings.Use("GAMES_SERVICE_FOLDER", Path.GetDirectoryName(authorityFile)!);
        Whisko.Network.X509Manager.Load(File.ReadAllBytes(authorityFile));
    }

    /// <summary>Leaves; the services end by themselves when nobody is left.</summary>
    public void Dispose()
    {
        _visit.Dispose();
        _http.Dispose();
    }

    /// <summary>What <code>./velto serve [folder]</code> does: runs the services until nobody needs them any more.</summary>
    /// <param name="contentFolder">See <see cref="GameServerSettings.ContentFolder"/>.</param>
    public static int Serve(string[] args, string? contentFolder = null)
    {
        var folder = args.LastOrDefault(arg => !arg.StartsWith('-')) ?? DefaultFolder;
        using var signals = args.Contains(Background) ? new Signals() : null;
        try
        {
            Directory.CreateDirectory(folder);
            if (signals != null)
                Console.SetOut(new StreamWriter(Path.Combine(folder, LogFile)) { AutoFlush = true });
            using var server = StartServer(folder, contentFolder);
            var address = Path.Combine(folder, Address);
            Files.Replace(address, System.Text.Encoding.UTF8.GetBytes(server.BaseUrl));
            Say($"The isles are open at {server.BaseUrl}; players are kept in {folder}");
            using var stop = new ManualResetEventSlim();
            using var interrupt =
                signals == null
                    ? PosixSignalRegistration.Create(
                        PosixSignal.SIGINT,
                        context =>
                        {
                            context.Cancel = true;
                            stop.Set();
                        }
                    )
                    : null;
            using var terminate = PosixSignalRegistration.Create(
                PosixSignal.SIGTERM,
                context =>
                {
                    context.Cancel = true;
                    stop.Set();
                }
            );
            var visitors = server.Visitors;
            while (
                !stop.Wait(TimeSpan.FromSeconds(1)) && !visitors.IsOutdated && visitors.Alone < (visitors.HaveCome ? Linger : FirstVisit)
            ) { }
            // The end of a session reaches games and services at once, and a game that closes has something left to save.
            if (signals != null)
                SpinWait.SpinUntil(() => visitors.Alone > TimeSpan.Zero, Farewell);
            // Whoever has deleted the players' folder to begin afresh may have newer services there already.
            if (File.Exists(address) && File.ReadAllText(address) == server.BaseUrl)
                File.Delete(address);
        }
        catch (Exception fault)
            when (fault is IOException or InvalidDataException or UnauthorizedAccessException or Microsoft.Data.Sqlite.SqliteException)
        {
            Say(fault.Message);
            return fault is AlreadyRunningException ? Taken
                : Store.IsDiskFull(fault) ? NoRoom
                : Failed;
        }
        Say("The isles are closed.");
        return 0;
    }

    static void Say(string line)
    {
        try
        {
            Console.WriteLine(line);
        }
        catch (IOException)
        {
            Console.Error.WriteLine(line);
        } // no room in the log
    }

    static GameServer StartServer(string folder, string? contentFolder)
    {
        // Games that were here when the last ones died ask again at the same address.
        var address = Path.Combine(folder, Address);
        var port = File.Exists(address) && Uri.TryCreate(File.ReadAllText(address), UriKind.Absolute, out var last) ? last.Port : UsualPort;
        var settings = new GameServerSettings
        {
            DataFolder = folder,
            ContentFolder = contentFolder,
            Port = port,
            ChatPort = port == UsualPort ? UsualPort + 1 : 0,
            Start = PlayerStart.FirstDay,
        };
        try
        {
            return GameServer.Start(settings);
        }
        catch (Exception fault)
            when (fault is SocketException { SocketErrorCode: SocketError.AccessDenied }
                || fault.InnerException is Microsoft.AspNetCore.Connections.AddressInUseException
            )
        {
            // Somebody else lives there, or Windows keeps it for its virtual machines.
            return GameServer.Start(settings with { Port = 0, ChatPort = 0 });
        }
    }

    /// <summary>Services in the background outlive the terminal of the game that started them.</summary>
    sealed class Signals : IDisposable
    {
        readonly PosixSignalRegistration[] _ignored =
        [
            .. new[] { PosixSignal.SIGINT, PosixSignal.SIGHUP }.Select(signal =>
                PosixSignalRegistration.Create(signal, context => context.Cancel = true)
            ),
        ];

        public void Dispose()
        {
            foreach (var signal in _ignored)
                signal.Dispose();
        }
    }
}
