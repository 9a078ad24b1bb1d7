/*
 * Plays the game's client code against a running GameServer, for tests that need real answers. The
 * constructor points the settings at the server and opens an engine; Enter then logs in and
 * fetches tables and records, and OpenScreens, called after that, builds what the screens need.
 * Calls answer through callbacks that arrive while frames are turned, so Await, Finish, Succeed
 * and Fail all end in Until, which turns frames until the answer is there. Engine and services are
 * reached statically, so a session must be disposed before the thread's next one.
 */
using Velto.Server;
using Whisko.Network;

namespace Velto.Tests;

/// <summary>The game without screens, against the real services: one player in one engine.</summary>
sealed class GameSession : IDisposable
{
    readonly GameServer _server;
    readonly Engine _engine;
    /// <summary>
    /// Log.Written is shared by all threads; this number tells the session's own lines from those
    /// of tests running beside it.
    /// </summary>
    readonly int _thread = Environment.CurrentManagedThreadId;
    readonly string _folder;
    readonly bool _ownsFolder;
    /// <summary>
    /// Set by Refused, cleared by Await and watched by Until, which fails at once when it is
    /// filled.
    /// </summary>
    ErrorData? _refusal;

    /// <summary>
    /// A folder that is handed in belongs to the caller and outlives the session, so a second
    /// session can go on with what the first one stored.
    /// </summary>
    public GameSession(GameServer server, string? folder = null, int timeout = 60)
    {
        _server = server;
        _ownsFolder = folder is null;
        _folder = folder ?? Directory.CreateTempSubdirectory("velto-client-").FullName;
        DeploymentSettings.Use("BASE_URL", server.BaseUrl);
        DeploymentSettings.Use("SHARED_SECRET", server.SharedSecret);
        DateUtils.Follow(server.Settings.Clock);
        GameRandom.Seed(1);
        // Before the engine is made, so that what it logs while starting is kept too.
        Log.Written += Listen;
        _engine = new(new() { Storage = _folder });
        Marlo.MarloClient.Init("1.0.0", server.SharedSecret, timeout);
        // Read for its effect; the value isn't needed.
        _ = ServiceContainer.Instance;
        X509Manager.Load(File.ReadAllBytes(server.AuthorityFile));
        new SceneObject("Texts").Add<I18nHelper>();
    }

    /// <summary>What the game wrote about calls and faults on this thread.</summary>
    public List<string> Lines { get; } = [];

    public static WorkManager Works => ServiceContainer.WorkManager;
    public static UserDataResponseDto User => ServiceContainer.VeltoUserDataManager.UserData;

    /// <summary>Up to the point at which the first screen could open.</summary>
    public GameSession Enter(string token = "somebody")
    {
        try
        {
            Login(token);
            Succeed(new StartUpMasterApiConnection().ExecuteStartUp);
            // The tables have just come, and the settings are taken from them before the player's
            // records are asked for.
            VeltoCommonSetting.UpdateData(ServiceContainer.VeltoMasterDataManager.MasterData.common_setting);
            Succeed((onSuccess, onFail) => new StartUpUserApiConnection().ExecuteStartUp(onSuccess, onFail, null));
            return this;
        }
        catch
        {
            // Nobody else could, and the thread's next test needs the place.
            Dispose();
            throw;
        }
    }

    /// <summary>A player who has logged in, and what lies above every screen: popups, the loading screen, the sheet that keeps taps away.</summary>
    public GameSession OpenScreens()
    {
        try
        {
            // The start-up work hands over an error, or null when all went well.
            Assert.Null(Await<ErrorData?>(done => ServiceContainer.Instance.Run(Works.StartUpWork.Init(done, null))));
            _engine.Root.GetOrAdd<VeltoQualitySettingManager>();
            _engine.Root.GetOrAdd<VeltoVibrationManager>();
            _engine.Root.GetOrAdd<VeltoAudioManager>();
            _engine.Kernel.Add(new PopupService());
            Workshop.ScreenStage.Prepare();
            _engine.SceneRoot = new("Scene", _engine.Root) { Anchor = Anchor.Fill, Size = Screen.Size };
            _engine.Root.AddChild<CommonScene>();
            _engine.Turn(2); // its views find their view models
            return this;
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public void Login(string token) =>
        Assert.NotNull(
            Await<IVeltoApiRequestOp<LoginResponseDto>>(done =>
                VeltoApiClient.Login(new() { device_id = "test", token = token }, done)
            ).Response
        );

    /// <summary>For calls that must succeed: whoever waits for one hears of the refusal.</summary>
    public void Refused(ErrorData error) => _refusal = error;

    /// <summary>Turns frames until the callback has come.</summary>
    public T Await<T>(Action<Action<T>> call)
    {
        // A refusal of an earlier call must not fail this one.
        _refusal = null;
        // A list and not a single value, so that a callback that has come twice is noticed by
        // Assert.Single.
        var answers = new List<T>();
        call(answers.Add);
        Until(() => answers.Count > 0);
        return Assert.Single(answers);
    }

    public T Finish<T>(Routine<T> routine)
    {
        // The cast picks the overload below; without it this method would call itself forever.
        Finish((Routine)routine);
        return routine.Result;
    }

    public void Finish(Routine routine)
    {
        new SceneObject("Somebody").Add<Runner>().Run(routine);
        Until(() => routine.IsEnded);
    }

    public void Until(Func<bool> condition)
    {
        // Gives up after five minutes. The condition is tested before the first frame, so an
        // answer given at once costs none, and the short sleep leaves time to the threads that do
        // the work.
        for (var patience = Environment.TickCount64 + 300_000; !condition(); Thread.Sleep(1))
        {
            Assert.True(
                _refusal is null && Environment.TickCount64 < patience,
                $"It did not happen. {_refusal?.ErrorResponse?.message} {_server.LastFault}\n{string.Join('\n', Lines)}"
            );
            Frame();
        }
    }

    public void Frame() => _engine.Turn();

    /// <summary>
    /// Has no behaviour of its own; a routine needs some component to run on.
    /// </summary>
    sealed class Runner : Component;

    /// <summary>
    /// Folds the two callbacks into one answer: null for success, the error otherwise. Fail reads
    /// the same answer the other way round.
    /// </summary>
    public void Succeed(Action<Action, Action<ErrorData>> call)
    {
        var error = Await<ErrorData?>(done => call(() => done(null), done));
        Assert.True(error is null, $"{error?.ErrorResponse?.code}: {error?.ErrorResponse?.message}\n{string.Join('\n', Lines)}");
    }

    public ErrorData Fail(Action<Action, Action<ErrorData>> call) =>
        Await<ErrorData?>(done => call(() => done(null), done)) ?? throw new InvalidOperationException("The call succeeded.");

    void Listen(LogLevel level, string text)
    {
        if (Environment.CurrentManagedThreadId == _thread)
            Lines.Add($"{level}: {text}");
    }

    public void Dispose()
    {
        // The event is static and would go on filling the lines of a finished session.
        Log.Written -= Listen;
        _engine.Dispose();
        Leftovers.Forget();
        if (_ownsFolder)
            Files.Clear(_folder);
    }
}
