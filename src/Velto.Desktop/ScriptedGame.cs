using System.Text.RegularExpressions;
using Velto.Content;
using Velto.Server;

namespace Velto.Desktop;

/// <summary>The game as a script plays it: with players and services of its own, and with the steps that make things go wrong.</summary>
sealed partial class ScriptedGame : IDisposable
{
    readonly DirectoryInfo _temporary = Directory.CreateTempSubdirectory("velto-script-");
    readonly List<string> _errors = [];
    readonly HashSet<string> _faults = [];
    readonly EngineSettings _settings;
    readonly string _shots;
    readonly bool _isAlone,
        _playsElsewhere;
    PictureWatch? _pictures;
    SoundWatch? _sounds;
    bool _hasProvoked;
    bool _hasOpenedDoors;

    /// <param name="settings">Without content it plays in a <see cref="ScantWorld"/>; without storage the player is new and not kept.</param>
    /// <param name="isAlone">No other game shares the process: it keeps log files, and the errors of all threads are its own.</param>
    public ScriptedGame(
        EngineSettings settings,
        GameServerSettings? services = null,
        string shots = "",
        Action<string>? tell = null,
        bool isAlone = false
    )
    {
        _settings = settings with { Storage = settings.Storage ?? Path.Combine(_temporary.FullName, "player") };
        _isAlone = isAlone;
        _shots = shots;
        _playsElsewhere = isAlone && DeploymentSettings.Get("BASE_URL", "").Length > 0; // a setting names other services
        var world = settings.Content ?? Path.Combine(_temporary.FullName, "world");
        if (settings.Content is null)
            ScantWorld.Write(world);
        services ??= new();
        // A player who is kept lives by the clock on the wall.
        if (services.Clock == TimeProvider.System && settings.Storage is null)
            services = services with { Clock = new ClockFrom() };
        if (services.Clock is ClockFrom clock)
            clock.Passed = () => Journey?.Length ?? default; // so that no hour strikes earlier on a slow machine
        // A player that is kept for the next script needs the services to remember him too.
        Server = GameServer.Start(
            services with
            {
                ContentFolder = world,
                DataFolder = ServicesOf(_settings.Storage),
                Mischief = Mischief,
                Seed = services.Seed ?? settings.Seed,
            }
        );
        Log.Written += Hear;
        _led = Sit(Newcomer.UsualName, Server.Settings.Start);
        Open(_led);
        Journey = new(Engine, shots, tell ?? (static _ => { }))
        {
            OwnSteps = Do,
            AtEngine = step => _led.Do(step),
            FrameTurned = AfterFrame,
        };
    }

    public GameServer Server { get; }
    public Mischief Mischief { get; } = new();
    public Journey Journey { get; }
    public string[] Errors
    {
        get
        {
            lock (_errors)
                return [.. _errors];
        }
    }

    string Ballast => Path.Combine(_temporary.FullName, "ballast");

    /// <returns>None when all went well.</returns>
    public string? Play(string script) =>
        Journey.Play(script)
        ?? (Errors is [var first, ..] all ? $"{script}: error: {all.Length} errors in the log, the first: {first}" : null);

    public static string ServicesOf(string player) => Path.Combine(player, "services");

    bool Do(string[] words)
    {
        switch (words)
        {
            case ["services", "recover"]:
                Mischief.Recover();
                Journey.Player.LongestAnswer = ScriptedPlayer.AnyAnswer;
                Server.Api.ClosedBecause = null;
                break;
            case ["services", "struck"]:
                Journey.Player.Await(() => Mischief.HasStruck, "see the services fail");
                break;
            case ["services", "heard", var count]:
                if (count != $"{Mischief.Arrivals}")
                    throw new JourneyException($"{Mischief.Arrivals} requests arrived, not {count}");
                break;
            case ["services", "close", var reason]:
                Server.Api.ClosedBecause = reason;
                break;
            case ["services", "open"]:
                BattleStart.OpenAllDay(Server.Api.Data);
                return true;
            case ["services", "update"]:
                Update();
                break;
            case ["services", "refuse", var key, .. var at]:
                Fail(Mischief.Fate.Refuse, at, key);
                break;
            case ["services", var how, .. var at] when Enum.TryParse<Mischief.Fate>(how, ignoreCase: true, out var fate):
                Fail(fate, at);
                break;
            case ["time", "out"]:
                Do(["services", "struck"]);
                Engine.CallTimeUp();
                break;
            case ["disk", "full"]:
                TinyDisk.Fill(Ballast);
                break;
            case ["disk", "free"]:
                File.Delete(Ballast);
                break;
            case ["battle", .. var battle]:
                _hasOpenedDoors = true;
                BattleStart.Begin(Server, Journey.Player, battle);
                return true;
            case ["screen", var scene]:
                CheckScenes.Open(Journey.Player, scene);
                return true;
            case ["error", var text]:
                AwaitError(text);
                return true;
            case ["watch"]:
                _pictures ??= new(Tell);
                _sounds ??= new(_shots, Tell);
                return true;
            case ["sp", "full"]:
                FillSp();
                return true;
            case ["restart"]:
                Restart();
                return true;
            case ["player", var name, "quits"]:
                Quit(name);
                return true;
            case ["player", var name, .. var options]:
                Lead(name, options);
                return true;
            default:
                return false;
        }
        return _hasProvoked = true;
    }

    void Fail(Mischief.Fate fate, string[] at, string key = "")
    {
        Journey.Player.LongestAnswer = fate == Mischief.Fate.Hang ? 1000 / Clock.Rate : ScriptedPlayer.AnyAnswer;
        try
        {
            Mischief.Begin(
                fate,
                at switch
                {
                    [] => "",
                    ["at", var step] => step,
                    _ => string.Join(' ', at),
                },
                key
            );
        }
        catch (ArgumentException unknown)
        {
            throw new JourneyException(unknown.Message);
        }
    }

    void Update() =>
        Server.Api.Between(_ =>
        {
            var data = Server.Api.Data;
            data.Master.tip.data = data.Master.tip.data[..^1];
            data.Pack();
            return true;
        });

    void Hear(LogLevel level, string text)
    {
        if (level != LogLevel.Error)
            return;
        lock (_errors)
            if ((_isAlone || _seats.Contains(Seat.Here!)) && !IsExpected(text))
                _errors.Add(text);
    }

    // Once, however long it lasts.
    void Tell(string fault)
    {
        if (_faults.Add(fault))
            Log.Error(FormattableString.Invariant($"At {Journey.Length.TotalSeconds:0.0} s {fault}"));
    }

    // It was asked for, so the journey does not end with it.
    void AwaitError(string text)
    {
        Journey.Player.Await(() => Errors.Any(IsMeant), $"hear of the error '{text}'");
        lock (_errors)
            _errors.RemoveAll(IsMeant);

        bool IsMeant(string error) => error.Contains(text);
    }

    // A file that nobody can make is a fault wherever it is asked for: also without the made world, and while the services fail.
    bool IsExpected(string error)
    {
        if (LostFile.Match(error) is { Success: true } lost && !CanBeMade(lost.Groups[1].Value))
            return false;
        // Opening all quests makes new game data, of which a call that is under way may hear.
        if (_hasOpenedDoors && error.Contains("code:master.version"))
            return true;
        var isProvoked = _hasProvoked && (FailedCall.IsMatch(error) || LostFile.IsMatch(error));
        // What is made for a player's eyes may be missing, or old, where nobody watches.
        var isScant = _settings.Content is null || !_settings.Window && !_settings.Offscreen;
        return isProvoked || isScant && ScantWorld.IsLacking(error);
    }

    // The delivery knows no case, and the game spells its stand-ins for missing figures in small letters.
    static bool CanBeMade(string path) =>
        Catalogue.Find(path.Replace("_l99", "_L99").Replace("_m99", "_M99").Replace("_m00", "_M00")) is not null;

    [GeneratedRegex(@"AssetBundleLoadError AssetBundleName:(\S*?)(?:\.dat)?\[")]
    static partial Regex LostFile { get; }

    [GeneratedRegex(@"\[API\] ERROR|\[QVXBase\]|QVXエラー|progress send error|JSONロードエラー")]
    static partial Regex FailedCall { get; }

    public void Dispose()
    {
        _sounds?.Dispose();
        foreach (var seat in Enumerable.Reverse(_seats))
            seat.Dispose();
        Log.Written -= Hear;
        DateUtils.Follow(TimeProvider.System);
        Server.Dispose();
        Files.Clear(_temporary.FullName);
    }
}
