using QVX;
using QVX.DTO;

namespace Velto;

/// <summary>The player's account on this machine: the key to it, the login, purchases, and moving it to another device.</summary>
public sealed class VeltoNativePlatformManager : Component
{
    /// <summary>Whether the games service knows the player, and as whom.</summary>
    public enum SocialAccountLinkState
    {
        NONE,
        SAME,
        USER_DIFFER,
        NOT_CONNECT,
    }

    const string TAG = "[VeltoNativePlatformManager]";

    bool _initQVXStarting,
        _initQVXSuccess;

    protected override void OnWake()
    {
        QVXBase.ServiceUrl = VeltoUrlConfig.BASE_URL;
        QVXBase.GooglePlay.WebClientId = DeploymentSettings.Get("GAMES_SERVICE_CLIENT_ID", "velto-desktop");
        if (Engine.Current.Settings.Storage is not null)
            GPGSBridge.Service = new LocalGamesService(static () => DeploymentSettings.Get("GAMES_SERVICE_FOLDER", GamesFolder));
    }

    // For whoever plays on services elsewhere; those of this machine name a folder of their own.
    static string GamesFolder =>
        Path.Combine(
            System.Environment.GetFolderPath(
                System.Environment.SpecialFolder.LocalApplicationData,
                System.Environment.SpecialFolderOption.Create
            ),
            "Velto"
        );

    /// <summary>The base SDK writes into the game's log as soon as there is one.</summary>
    protected override void OnFirstFrame() => Run(LendLogger());

    static async Routine LendLogger()
    {
        await Wait.Until(static () => VeltoLogger.Logger is not null);
        QVXBase.Logger = VeltoLogger.Logger!;
    }

    public void Init() => InitQVXBase();

    /// <summary>A call during a running start waits for its end.</summary>
    public void InitQVXBase(Action? onComplete = null, Action<Error>? onError = null)
    {
        if (_initQVXSuccess)
            onComplete?.Invoke();
        else
            Run(Start(onComplete, onError));
    }

    async Routine Start(Action? onComplete, Action<Error>? onError)
    {
        await Wait.Until(() => !_initQVXStarting);
        if (_initQVXSuccess)
        {
            Log.Info("[QVXBase]Init success(already successful)");
            onComplete?.Invoke();
            return;
        }
        _initQVXStarting = true;
        QVXBase.Init(
            GetSettingsAsset(),
            VeltoConfig.QVX_ENV,
            () =>
            {
                Log.Info("[QVXBase]Init success");
                _initQVXStarting = false;
                _initQVXSuccess = true;
                ExecuteInitPurchase(static error => LogError("[QVXBase] InitServerSidePurchase", error));
                onComplete?.Invoke();
            },
            error =>
            {
                _initQVXStarting = false;
                Fail("[QVXBase]Init fail. ", onError)(error);
            }
        );
    }

    /// <summary>That which is packaged with the client, or else what the deployment says.</summary>
    public static Settings GetSettingsAsset() =>
        Packaged.Has(VeltoConfig.SETTING_ASSET_PATH) && Packaged.Load<Settings>(VeltoConfig.SETTING_ASSET_PATH) is { } packaged
            ? packaged
            : new()
            {
                appId = DeploymentSettings.Get("QVX_APP_ID", "velto"),
                mineId = DeploymentSettings.Get("QVX_MINE_ID", "velto"),
                googlePlayPublicKey = DeploymentSettings.Get("QVX_STORE_KEY", ""),
            };

    // ---- the key to the account, and the login

    /// <summary>Logs in; a player without an account gets one.</summary>
    public void ExecuteStartUp(Action<IVeltoApiRequestOp<LoginResponseDto>>? onComplete, Action<Error>? onError) =>
        GetUserToken(token => ExecuteLogin(token, onComplete), onError);

    public void GetUserToken(Action<string>? onComplete, Action<Error>? onError)
    {
        if (QVXBase.UserToken is not { Length: > 0 } token)
        {
            InitQVXBase(() => CreateUserToken(onComplete, onError), onError);
            return;
        }
        var stored = VeltoUserDataStorageUtility.GetStorage<string>(VeltoUserPersistentDataStorageKey.USER_TOKEN_EXPIRE_TIME);
        if (!long.TryParse(stored, out var expiry) || expiry == 0)
        {
            if (stored is not null)
                Log.Error($"save UserToken expire date is fail ! strExpireDate : {stored}");
        }
        else if (expiry < DateUtils.ToDateTime(DateUtils.Now(), isLocalize: false).Ticks)
        {
            ResetUserToken(onComplete, onError);
            Log.Info($"UserToken expire date is passed ! (expire date : {new DateTime(expiry)})");
            return;
        }
        CheckAndResetUserToken(token, onComplete, onError);
    }

    public void CreateUserToken(Action<string>? onComplete, Action<Error>? onError) =>
        QVXBase.CreateUserToken("", Keep("CreateUserToken", onComplete), Fail("[QVXBase]CreateUserToken fail. ", onError));

    public void ResetUserToken(Action<string>? onComplete, Action<Error>? onError) =>
        QVXBase.ResetUserToken(Keep("ResetUserToken", onComplete), Fail("[QVXBase]ResetUserToken fail. ", onError));

    public void CheckAndResetUserToken(string userToken, Action<string>? onComplete, Action<Error>? onError) =>
        QVXBase.CheckUserToken(
            () =>
            {
                Log.Info("[QVXBase]CheckUserToken success");
                onComplete?.Invoke(userToken);
            },
            error =>
            {
                VeltoLogger.InfoFormat(
                    "[QVXBase]CheckUserToken expired UserToken. domain={0} code={1} msg:{2}",
                    error.domain,
                    error.code,
                    error.message
                );
                ResetUserToken(onComplete, onError);
            }
        );

    static Action<string?> Keep(string step, Action<string>? onComplete) =>
        token =>
        {
            Log.Info($"[QVXBase]{step} success");
            var expiry = DateUtils.ToDateTime(DateUtils.Now(), isLocalize: false).AddDays(VeltoConfig.USER_TOKEN_EXPIRE_DAY);
            VeltoUserDataStorageUtility.SaveStorage(VeltoUserPersistentDataStorageKey.USER_TOKEN_EXPIRE_TIME, $"{expiry.Ticks}");
            Log.Info($"UserToken expire date is {expiry}");
            onComplete?.Invoke(token ?? "");
        };

    public void ExecuteLogin(string userToken, Action<IVeltoApiRequestOp<LoginResponseDto>>? onComplete) =>
        VeltoApiClient.Login(
            new() { token = userToken, device_id = QVXBase.DeviceId },
            operation =>
            {
                if (operation.Response is { } login)
                    LostProgress.NoteLogin(login.initialized);
                if (operation.Response is { initialized: true })
                    VeltoAdTrackingManager.SendRegistMemberLTV();
                onComplete?.Invoke(operation);
            }
        );

    public void CheckUserToken(Action<bool> onComplete) => QVXBase.CheckUserToken(() => onComplete(true), _ => onComplete(false));

    public void GetUserIdHash(Action<string?> onComplete, Action<Error>? onError) => QVXBase.GetUserIdHash(onComplete, onError);

    // ---- moving the account with a password

    public void CreateAccountMigration(string userId, string password, Action<bool>? onComplete, Action<Error>? onError) =>
        QVXBase.CreateAccountMigration(userId, password, () => onComplete?.Invoke(true), onError);

    public void ApplyAccountMigration(string userId, string password, Action<bool>? onComplete, Action<Error>? onError) =>
        GetUserToken(_ => QVXBase.ApplyAccountMigration(userId, password, _ => onComplete?.Invoke(true), onError), onError);

    // ---- moving the account with the games service

    /// <summary>The message of the error is the key of a text for the player.</summary>
    public void SocialAccountAuthenticate(Action? onSuccess, Action<Error>? onError) =>
        GetUserToken(
            _ =>
            {
                PlayGamesPlatform.Activate();
                if (QVXBase.GooglePlay.IsAuthenticated)
                    onSuccess?.Invoke();
                else
                    QVXBase.GooglePlay.SignIn(
                        Told("Authenticate GooglePlay is success", onSuccess),
                        error =>
                        {
                            var isCanceled = error.code == ErrorCode.GooglePlay.UserCancel;
                            Log.Info($"{TAG} Authenticate GooglePlay is {(isCanceled ? "userCanceled" : "fail")}");
                            onError?.Invoke(
                                new Error(
                                    0,
                                    isCanceled ? VeltoConfig.GOOGLEPLAY_LOGIN_CANCEL_MESSAGE : VeltoConfig.GOOGLEPLAY_LOGIN_ERROR_MESSAGE
                                )
                            );
                        }
                    );
            },
            onError
        );

    /// <summary>Signs the player in there, and tells how this account stands to the one that is linked.</summary>
    public void FindLink(Action<(SocialAccountLinkState State, Error? Error)> answered)
    {
        SocialAccountAuthenticate(() => GetSocialAccountLinkState(state => answered((state, null)), Fail), Fail);

        void Fail(Error error) => answered((default, error));
    }

    public void CreateMigration(Action? onSuccess, Action<Error>? onError) =>
        QVXBase.GooglePlay.CreateMigration(true, Told("CreateMigration success", onSuccess), onError);

    public void ApplyMigration(Action? onSuccess, Action<Error>? onError)
    {
        var succeeded = Told("ApplyMigration success", onSuccess);
        QVXBase.GooglePlay.ApplyMigration(_ => succeeded(), onError);
    }

    public void RemoveMigration(Action? onSuccess, Action<Error>? onError) =>
        QVXBase.GooglePlay.RemoveMigration(Told("RemoveMigration success", onSuccess), onError, force: true);

    static Action Told(string line, Action? next) =>
        () =>
        {
            Log.Info($"{TAG} {line}");
            next?.Invoke();
        };

    public void GetSocialAccountLinkState(Action<SocialAccountLinkState>? onSuccess, Action<Error>? onError)
    {
        QVXBase.GooglePlay.CheckMigration(
            () => Know("same", SocialAccountLinkState.SAME),
            error =>
            {
                VeltoLogger.InfoFormat("domain:{0}, code:{1}, msg:{2}", error.domain, error.code, error.message);
                if (error.message == ErrorCode.Migration.UserDiffer)
                    Know("user_differ", SocialAccountLinkState.USER_DIFFER);
                else if (error.message == ErrorCode.Migration.NotFound)
                    Know("not_found", SocialAccountLinkState.NOT_CONNECT);
                else
                    onError?.Invoke(error);
            }
        );

        void Know(string word, SocialAccountLinkState state)
        {
            Log.Info($"{TAG} CheckMigration success {word}");
            onSuccess?.Invoke(state);
        }
    }

    // ---- purchases; the server gives out what was bought

    public void ExecuteInitPurchase(Action<Error>? onFailed)
    {
        Log.Info($"{TAG} ExecuteInitPurchase");
        QVXBase.InitServersidePurchase(null, Fail("[QVXBase]InitServersidePurchase fail. ", onFailed));
    }

    public void ExecuteGetProducts(Action<Error?, Product[]?> onFinished)
    {
        Log.Info($"{TAG} ExecuteGetProducts 1");
        QVXBase.GetProducts(products => onFinished(null, products), error => onFinished(error, null));
    }

    /// <param name="tid">Given by the game's server for this one purchase.</param>
    public void ExecutePurchase(string? productId, string? description, string? tid, Action<Purchase?, PurchaseError?> onFinished)
    {
        Log.Info($"{TAG} ExecutePurchase");
        QVXBase.Purchase(
            productId ?? "",
            description ?? "",
            tid ?? "",
            purchase =>
            {
                Log.Info("[QVXBase]ExecutePurchase success");
                onFinished(purchase, null);
            },
            error =>
            {
                LogError("[QVXBase]ExecutePurchase fail. ", error);
                onFinished(null, error);
            }
        );
    }

    public void ExecuteFinishServersidePurchase(string? productId, Action<bool, Error?> onFinished)
    {
        Log.Info("[QVXBase] ExecuteFinishServersidePurchase");
        QVXBase.FinishServersidePurchase(
            productId ?? "",
            success =>
            {
                Log.Info("[QVXBase]FinishServersidePurchase success");
                onFinished(success, null);
            },
            Fail("[QVXBase]FinishServersidePurchase fail. ", error => onFinished(false, error))
        );
    }

    /// <summary>Paid, but not yet given out: the game ended in between.</summary>
    public Purchase[] GetUnfinishedPurchase() => QVXBase.IsServersidePurchase ? QVXBase.GetUnfinishedPurchases() : [];

    static Action<Error> Fail(string funcName, Action<Error>? onError) =>
        error =>
        {
            LogError(funcName, error);
            onError?.Invoke(error);
        };

    public static void LogError(string funcName, Error? error) =>
        VeltoLogger.ErrorFormat("{0} domain={1} code={2} msg:{3}", funcName, error?.domain, error?.code ?? 0, error?.message);
}
