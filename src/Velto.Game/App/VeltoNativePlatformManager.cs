using QVX;
using QVX.DTO;

namespace Velto;

/// <summary>The player's account on this machine: the key to it, the login, purchases, and moving it to another device.</summary>
public sealed class VeltoNativePlatformManager : Component
{
    const string USER_DIFFER = ErrorCode.Migration.UserDiffer,
        NOT_FOUND = ErrorCode.Migration.NotFound;

    bool _initQVXStarting,
        _initQVXSuccess;

    protected override void OnWake()
    {
        QVXBase.ServiceUrl = VeltoUrlConfig.BASE_URL;
        QVXBase.GooglePlay.WebClientId = DeploymentSettings.Get("GAMES_SERVICE_CLIENT_ID", "velto-desktop");
        InitQVXBase();
    }

    /// <summary>A call during a running start waits for its end.</summary>
    public void InitQVXBase(Action? onComplete = null, Action<Error>? onError = null)
    {
        if (_initQVXSuccess)
            onComplete.SafeInvoke();
        else
            Run(Start(onComplete, onError));
    }

    async Routine Start(Action? onComplete, Action<Error>? onError)
    {
        await Wait.Until(() => !_initQVXStarting);
        if (_initQVXSuccess)
        {
            onComplete.SafeInvoke();
            return;
        }
        _initQVXStarting = true;
        QVXBase.Init(
            GetSettingsAsset(),
            VeltoConfig.QVX_ENV,
            () =>
            {
                (_initQVXStarting, _initQVXSuccess) = (false, true);
                ExecuteInitPurchase(null);
                onComplete.SafeInvoke();
            },
            error =>
            {
                _initQVXStarting = false;
                Fail("Init", onError)(error);
            }
        );
    }

    public static Settings GetSettingsAsset() =>
        new()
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
            return;
        }
        CheckAndResetUserToken(token, onComplete, onError);
    }

    public void CreateUserToken(Action<string>? onComplete, Action<Error>? onError) =>
        QVXBase.CreateUserToken("", Keep(onComplete), Fail("CreateUserToken", onError));

    public void ResetUserToken(Action<string>? onComplete, Action<Error>? onError) =>
        QVXBase.ResetUserToken(Keep(onComplete), Fail("ResetUserToken", onError));

    public void CheckAndResetUserToken(string userToken, Action<string>? onComplete, Action<Error>? onError) =>
        QVXBase.CheckUserToken(
            () => onComplete.SafeInvoke(userToken),
            error =>
            {
                VeltoLogger.Info($"[QVXBase]CheckUserToken expired UserToken. domain={error.domain} code={error.code} msg:{error.message}");
                ResetUserToken(onComplete, onError);
            }
        );

    static Action<string?> Keep(Action<string>? onComplete) =>
        token =>
        {
            var expiry = DateUtils.ToDateTime(DateUtils.Now(), isLocalize: false).AddDays(VeltoConfig.USER_TOKEN_EXPIRE_DAY);
            VeltoUserDataStorageUtility.SaveStorage(VeltoUserPersistentDataStorageKey.USER_TOKEN_EXPIRE_TIME, $"{expiry.Ticks}");
            onComplete.SafeInvoke(token ?? "");
        };

    public void ExecuteLogin(string userToken, Action<IVeltoApiRequestOp<LoginResponseDto>>? onComplete) =>
        VeltoApiClient.Login(
            new() { token = userToken, device_id = QVXBase.DeviceId },
            operation =>
            {
                if (operation.Response is { } login)
                    LostProgress.NoteLogin(login.initialized);
                // A new account must not begin with the old one's settings and whispers.
                if (operation.Response is { initialized: true })
                {
                    VeltoUserDataStorageUtility.DeleteAllStorage();
                    VeltoUserDataStorageUtility.DeletePersistentStorage(VeltoUserPersistentDataStorageKey.WHISPER_ROOM);
                    VeltoAdTrackingManager.SendRegistMemberLTV();
                }
                onComplete.SafeInvoke(operation);
            }
        );

    public void CheckUserToken(Action<bool> onComplete) => QVXBase.CheckUserToken(() => onComplete(true), _ => onComplete(false));

    public void GetUserIdHash(Action<string?> onComplete, Action<Error>? onError) => QVXBase.GetUserIdHash(onComplete, onError);

    // ---- moving the account with a password

    public void CreateAccountMigration(string userId, string password, Action<bool>? onComplete, Action<Error>? onError) =>
        QVXBase.CreateAccountMigration(userId, password, () => onComplete.SafeInvoke(true), onError);

    public void ApplyAccountMigration(string userId, string password, Action<bool>? onComplete, Action<Error>? onError) =>
        GetUserToken(_ => QVXBase.ApplyAccountMigration(userId, password, _ => onComplete.SafeInvoke(true), onError), onError);

    // ---- moving the account with the games service

    /// <summary>The message of the error is the key of a text for the player.</summary>
    public void SocialAccountAuthenticate(Action? onSuccess, Action<Error>? onError) =>
        GetUserToken(
            _ =>
            {
                PlayGamesPlatform.Activate();
                if (QVXBase.GooglePlay.IsAuthenticated)
                    onSuccess.SafeInvoke();
                else
                    QVXBase.GooglePlay.SignIn(
                        onSuccess,
                        error =>
                            onError.SafeInvoke(
                                new Error(
                                    0,
                                    error.code == 0
                                        ? VeltoConfig.GOOGLEPLAY_LOGIN_CANCEL_MESSAGE
                                        : VeltoConfig.GOOGLEPLAY_LOGIN_ERROR_MESSAGE
                                )
                            )
                    );
            },
            onError
        );

    public void CreateMigration(Action? onSuccess, Action<Error>? onError) => QVXBase.GooglePlay.CreateMigration(true, onSuccess, onError);

    public void ApplyMigration(Action? onSuccess, Action<Error>? onError) =>
        QVXBase.GooglePlay.ApplyMigration(_ => onSuccess.SafeInvoke(), onError);

    public void RemoveMigration(Action? onSuccess, Action<Error>? onError) =>
        QVXBase.GooglePlay.RemoveMigration(onSuccess, onError, force: true);

    public void GetSocialAccountLinkState(Action<SocialAccountLinkState>? onSuccess, Action<Error>? onError) =>
        QVXBase.GooglePlay.CheckMigration(
            () => onSuccess.SafeInvoke(SocialAccountLinkState.SAME),
            error =>
            {
                if (error.message == USER_DIFFER)
                    onSuccess.SafeInvoke(SocialAccountLinkState.USER_DIFFER);
                else if (error.message == NOT_FOUND)
                    onSuccess.SafeInvoke(SocialAccountLinkState.NOT_CONNECT);
                else
                    onError.SafeInvoke(error);
            }
        );

    // ---- purchases; the server gives out what was bought

    public void ExecuteInitPurchase(Action<Error>? onFailed) =>
        QVXBase.InitServersidePurchase(null, Fail("InitServersidePurchase", onFailed));

    public void ExecuteGetProducts(Action<Error?, Product[]?> onFinished) =>
        QVXBase.GetProducts(products => onFinished(null, products), error => onFinished(error, null));

    /// <param name="tid">Given by the game's server for this one purchase.</param>
    public void ExecutePurchase(string? productId, string? description, string? tid, Action<Purchase?, PurchaseError?> onFinished) =>
        QVXBase.Purchase(
            productId ?? "",
            description ?? "",
            tid ?? "",
            purchase => onFinished(purchase, null),
            error =>
            {
                LogError("ExecutePurchase", error);
                onFinished(null, error);
            }
        );

    public void ExecuteFinishServersidePurchase(string? productId, Action<bool, Error?> onFinished) =>
        QVXBase.FinishServersidePurchase(
            productId ?? "",
            success => onFinished(success, null),
            Fail("FinishServersidePurchase", error => onFinished(false, error))
        );

    /// <summary>Paid, but not yet given out: the game ended in between.</summary>
    public Purchase[] GetUnfinishedPurchase() => QVXBase.IsServersidePurchase ? QVXBase.GetUnfinishedPurchases() : [];

    static Action<Error> Fail(string step, Action<Error>? onError) =>
        error =>
        {
            LogError(step, error);
            onError.SafeInvoke(error);
        };

    // A warning: no connection is no fault of the game, and whoever asked tells the player.
    static void LogError(string step, Error? error) =>
        VeltoLogger.Warning($"[QVXBase]{step} fail. domain={error?.domain} code={error?.code ?? 0} msg:{error?.message}");
}
