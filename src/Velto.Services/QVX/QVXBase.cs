using System.Diagnostics;
using System.Runtime.CompilerServices;
using QVX.DTO;

namespace QVX;

/// <summary>The game's door to the base SDK: the player's token, moving accounts, purchases, notices. Callbacks come on the scene's thread, never inside the call unless noted.</summary>
/// <remarks>Further files: Token, Migration, DeviceLink, GooglePlay, Purchase, Notification.</remarks>
public sealed partial class QVXBase : Component
{
    public const string VERSION = "1.5.0";
    public const string SETTINGS_ASSET = "QVX/Settings";

    /// <summary>What belongs to one running game.</summary>
    sealed class Session
    {
        public IAndroidBridge Bridge = new AndroidBridge();
        public readonly CallbackPool Pool = new();
        public QVXBase? Instance;
        public Marlo.ILogger Logger = new Marlo.EngineLogger();
        public bool DisableLocalNotification,
            IsServersidePurchase;
        public string? WebClientId;
        public GPGSBridge.IService GamesService = new LocalGamesService(static () => null);
        public string ServiceUrl = "";
    }

    static readonly ConditionalWeakTable<Engine, Session> Sessions = [];
    static Session Now => Sessions.GetOrCreateValue(Engine.Current);

    internal static IAndroidBridge bridge
    {
        get => Now.Bridge;
        set => Now.Bridge = value;
    }

    internal static GPGSBridge.IService GamesService
    {
        get => Now.GamesService;
        set => Now.GamesService = value;
    }

    /// <summary>Address of the game's services, for moving accounts and for the store.</summary>
    public static string ServiceUrl
    {
        get => Now.ServiceUrl;
        set => Now.ServiceUrl = value;
    }

    public static QVXBase? Instance => Now.Instance.Live;
    public static Marlo.ILogger Logger
    {
        get => Now.Logger;
        set => Now.Logger = value;
    }

    /// <summary>Empty until the device is registered.</summary>
    public static string? DeviceId => bridge.DeviceId;

    /// <summary>The key to the player's account. Empty until one was created.</summary>
    public static string? UserToken => bridge.UserToken;
    public static string? GooglePlayPublicKey
    {
        get => bridge.GooglePlayPublicKey;
        set => bridge.GooglePlayPublicKey = value;
    }

    public event Action<bool>? Paused;
    public event Action? Quit;

    public static void Init(Environment env, Action? callback = null, Action<Error>? errorCallback = null) =>
        Init(env, false, callback, errorCallback);

    public static void Init(Environment env, bool skipDeviceRegister, Action? callback = null, Action<Error>? errorCallback = null)
    {
        if (Packaged.Load<Settings>(SETTINGS_ASSET) is { } settings)
            Init(settings, env, skipDeviceRegister, callback, errorCallback);
        else
            errorCallback?.Invoke(new Error(1, "Not found asset of QVX settings at: " + SETTINGS_ASSET));
    }

    public static void Init(Settings settings, Environment env, Action? callback = null, Action<Error>? errorCallback = null) =>
        Init(settings, env, false, callback, errorCallback);

    public static void Init(
        Settings settings,
        Environment env,
        bool skipDeviceRegister,
        Action? callback = null,
        Action<Error>? errorCallback = null
    )
    {
        GooglePlayPublicKey = settings.googlePlayPublicKey;
        Init(settings.appId, settings.mineId, env, skipDeviceRegister, callback, errorCallback);
    }

    public static void Init(string appId, string mineId, Environment env, Action? callback = null, Action<Error>? errorCallback = null) =>
        Init(appId, mineId, env, false, callback, errorCallback);

    /// <summary>Until the first call no answer of the SDK reaches anybody.</summary>
    public static void Init(
        string appId,
        string mineId,
        Environment env,
        bool skipDeviceRegister,
        Action? callback = null,
        Action<Error>? errorCallback = null
    )
    {
        if (Instance is null)
            Now.Instance = new SceneObject("QVX", Engine.Current.Root).Add<QVXBase>();
        Log(DTO.Log.InitStart(appId, env));
        bridge.Init(
            appId,
            mineId,
            env,
            CreateCallbackAction(error =>
            {
                Log(DTO.Log.InitEnd(error));
                if (string.IsNullOrEmpty(DeviceId) && !skipDeviceRegister)
                    RegisterDevice(callback, errorCallback);
                else
                    CallbackResult(callback, errorCallback, error);
            })
        );
    }

    /// <summary>Calls back at once when the device is registered already.</summary>
    public static void RegisterDevice(Action? callback = null, Action<Error>? errorCallback = null)
    {
        if (!string.IsNullOrEmpty(DeviceId))
            callback?.Invoke();
        else
            bridge.RegisterDevice(
                CreateCallbackAction(error =>
                {
                    Log(DTO.Log.RegisterDevice(error));
                    CallbackResult(callback, errorCallback, error);
                })
            );
    }

    public static void Log(DTO.Log record) => Logger.Log(LogLevel.Info, "QVX", record.ToString());

    [Conditional("DEBUG")]
    public static void DebugLog(string message) => Logger.Log(LogLevel.Info, "QVX", "[QVX] " + message);

    [Conditional("DEBUG")]
    public static void DebugLogFormat(string format, params object?[] args) => DebugLog(string.Format(format, args));

    protected override void OnWake() => AndroidHandler.InitListener();

    protected override void OnEnabled() => Screen.PauseChanged += OnApplicationPause;

    protected override void OnDisabled() => Screen.PauseChanged -= OnApplicationPause;

    protected override void OnFrame() => CallAll();

    internal static void CallAll() => Now.Pool.CallAll();

    protected override void OnDestroyed()
    {
        // It lives as long as the game.
        Quit?.Invoke();
        Now.Instance = null;
    }

    void OnApplicationPause(bool paused) => Paused?.Invoke(paused);

    static BridgeCallback CreateCallbackAction(Action<Error?> onComplete) =>
        CreateCallbackAction<bool, Error>((_, error) => onComplete(error), static _ => false);

    static BridgeCallback CreateCallbackAction<T, E>(Action<T?, E?> onComplete)
        where E : Error => CreateCallbackAction(onComplete, JsonParser.ParseJson<T>);

    static BridgeCallback CreateCallbackAction<T, E>(Action<T?, E?> onComplete, Func<string, T?> resultConverter)
        where E : Error
    {
        var pool = Now.Pool; // the answer may come on a thread that has no engine
        return (result, error) =>
        {
            var value = string.IsNullOrEmpty(result) ? default : resultConverter(result);
            var failure = string.IsNullOrEmpty(error) ? null : JsonParser.ParseJson<E>(error) ?? Unreadable<E>(error);
            if (failure is null && value is null && !string.IsNullOrEmpty(result))
                failure = Unreadable<E>("The answer can't be read.");
            pool.AddToPool(() => onComplete(value, failure));
        };
    }

    // An error that can't be read is still an error, and so is an answer.
    static E Unreadable<E>(string error)
        where E : Error
    {
        var failure = Activator.CreateInstance<E>();
        failure.domain = Error.Domain.Localhost;
        failure.message = error;
        return failure;
    }

    static BridgeCallback CreateUserTokenCallbackAction(Action<string?, Error?> onComplete) =>
        CreateCallbackAction(onComplete, static result => JsonParser.ParseJson<UserToken>(result)?.user?.token);

    static void CallbackResult(Action? onSuccess, Action<Error>? onError, Error? error)
    {
        if (error is null)
            onSuccess?.Invoke();
        else
            onError?.Invoke(error);
    }

    static void CallbackResult<T, E>(Action<T>? onSuccess, T result, Action<E>? onError, E? error)
        where E : Error
    {
        if (error is null)
            onSuccess?.Invoke(result);
        else
            onError?.Invoke(error);
    }
}
