using System.Net;
using System.Security.Cryptography;
using System.Text;
using QVX.DTO;

namespace QVX;

/// <summary>The base SDK of a desktop: the account lies in the player's folder, moving it and buying go through the game's services.</summary>
/// <remarks>It does here what an Android device does for the game, hence its name. All state belongs to the scene's thread; answers of the services are brought there first.</remarks>
sealed class AndroidBridge : IAndroidBridge
{
    static readonly HttpClient Http = Web.CreateClient(largestBody: 1 << 20);
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    readonly Engine _engine = Engine.Current;
    readonly LocalAccount _account = LocalAccount.Open(Engine.Current.Settings.Storage);
    int _asking;

    public AndroidBridge() => _engine.ExpectAnswerWhile(() => Volatile.Read(ref _asking) > 0);

    static string ServiceUrl => QVXBase.ServiceUrl;

    public LocalAccount Account => _account;
    public string? DeviceId => _account.DeviceId;
    public string? UserToken => _account.UserToken;
    public string? MigrationKey => _account.LinkId;
    public string? GooglePlayPublicKey { get; set; }

    // ---- device and token

    public void Init(string appId, string mineId, Environment env, BridgeCallback callback) => callback(null, null);

    public void RegisterDevice(BridgeCallback callback)
    {
        var before = _account.DeviceId;
        _account.DeviceId ??= Guid.NewGuid().ToString();
        Save(callback, null, undo: () => _account.DeviceId = before);
    }

    public void UpdateDevice(BridgeCallback? callback) => callback?.Invoke(null, null);

    public void CreateUserToken(string frmId, BridgeCallback callback) => TakeToken(NewSecret(), callback);

    public void CheckUserToken(BridgeCallback callback) => callback(null, UserToken is null ? Failure(ErrorCode.User.NotFound) : null);

    // The player's progress hangs on the token and it never expires here: a new one would be a new player.
    public void ResetUserToken(BridgeCallback callback) => TakeToken(UserToken ?? NewSecret(), callback);

    public void PurgeUserToken()
    {
        _account.UserToken = null;
        _account.SaveIfThereIsRoom();
    }

    void TakeToken(string token, BridgeCallback callback)
    {
        var before = (_account.UserToken, _account.HasLoggedIn, _account.PlayerId);
        var result = JsonParser.ToJson(new UserToken { user = new(token) });
        if (token == _account.UserToken)
        {
            callback(result, null);
            return;
        }
        _account.UserToken = token;
        _account.HasLoggedIn = false;
        _account.PlayerId = null;
        Save(callback, result, undo: () => (_account.UserToken, _account.HasLoggedIn, _account.PlayerId) = before);
    }

    // What is not on the disk must not be used: all that was played with such a token would be gone at the next start.
    void Save(BridgeCallback callback, string? result, Action? undo = null)
    {
        try
        {
            _account.Save();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            undo?.Invoke();
            callback(null, Failure(Files.IsDiskFull(e) ? ErrorCode.Storage.Full : "The account could not be saved: " + e.Message));
            return;
        }
        callback(result, null);
    }

    static string NewSecret() => Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));

    // ---- moving the account

    public void CreateAccountMigration(string id, string password, BridgeCallback callback) =>
        SaveEntry(id, password, overwrite: false, callback);

    void SaveEntry(string id, string password, bool overwrite, BridgeCallback callback)
    {
        if (UserToken is not { } token)
            callback(null, Failure(ErrorCode.User.NotFound));
        else
            Ask(
                "/account/save",
                new()
                {
                    id = id,
                    password = password,
                    token = token,
                    overwrite = overwrite,
                },
                callback,
                (_, error) => callback(null, error)
            );
    }

    public void ApplyAccountMigration(string id, string password, BridgeCallback callback) =>
        Ask(
            "/account/load",
            new() { id = id, password = password },
            callback,
            (result, error) =>
            {
                if (error is null && JsonParser.ParseJson<AccountTransfer>(result)?.token is { Length: > 0 } token)
                    TakeToken(
                        token,
                        (taken, failure) =>
                        {
                            if (failure is null)
                                LostProgress.Settle();
                            callback(taken, failure);
                        }
                    );
                else
                    callback(null, error ?? Failure(ErrorCode.Migration.NotFound));
            }
        );

    public void CreateUserMigration(BridgeCallback callback)
    {
        var id = NewSecret()[..16];
        var password = NewSecret();
        CreateAccountMigration(
            id,
            password,
            (_, error) =>
                callback(
                    error is null ? JsonParser.ToJson(new UserMigration { migration = new() { token = $"{id}.{password}" } }) : null,
                    error
                )
        );
    }

    public void ApplyUserMigration(string migrationToken, BridgeCallback callback)
    {
        if (migrationToken.Split('.') is [var id, var password])
            ApplyAccountMigration(id, password, callback);
        else
            callback(null, Failure(ErrorCode.Migration.NotFound));
    }

    public void GetUserIdHash(BridgeCallback callback)
    {
        if (UserToken is not { } token)
            callback(null, Failure(ErrorCode.User.NotFound));
        else
            callback(
                JsonParser.ToJson(
                    new UserMigrationWithUid
                    {
                        user = new() { uid = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(token)))[..16] },
                    }
                ),
                null
            );
    }

    // ---- linked devices: an entry that each of them can load again

    public void CreateDeviceLink(string id, string password, BridgeCallback callback) =>
        CreateAccountMigration(id, password, (_, error) => Link(id, password, null, error, callback));

    public void ApplyDeviceLink(string id, string password, BridgeCallback callback) =>
        ApplyAccountMigration(id, password, (result, error) => Link(id, password, result, error, callback));

    void Link(string id, string password, string? result, string? error, BridgeCallback callback)
    {
        if (error is not null)
            callback(null, error);
        else
        {
            _account.LinkId = id;
            _account.LinkPassword = password;
            Save(callback, result);
        }
    }

    public void CheckDeviceLink(BridgeCallback callback) =>
        Linked(
            (id, password) => Ask("/account/load", new() { id = id, password = password }, callback, (_, error) => callback(null, error)),
            callback
        );

    public void CheckDeviceLinkKey(BridgeCallback callback) => Linked((_, _) => callback(null, null), callback);

    public void AddDeviceLink(BridgeCallback callback) =>
        Linked((id, password) => CreateAccountMigration(id, password, callback), callback);

    public void SwitchDeviceLink(BridgeCallback callback) =>
        Linked((id, password) => ApplyAccountMigration(id, password, callback), callback);

    public void RemoveDeviceLink(BridgeCallback callback) =>
        Linked(
            (id, password) =>
                Ask(
                    "/account/remove",
                    new() { id = id, password = password },
                    callback,
                    (_, error) =>
                    {
                        if (error is null)
                            PurgeMigrationKey(); // the entry it names is gone, whether or not this can be saved
                        callback(null, error);
                    }
                ),
            callback
        );

    public void PurgeMigrationKey()
    {
        _account.LinkId = _account.LinkPassword = null;
        _account.SaveIfThereIsRoom();
    }

    void Linked(Action<string, string> act, BridgeCallback callback)
    {
        if (_account is { LinkId: { } id, LinkPassword: { } password })
            act(id, password);
        else
            callback(null, Failure(ErrorCode.Migration.NotFound));
    }

    // ---- links to accounts elsewhere: an entry that only the owner of such an account can open

    public void SetServiceRequestsPexloIdDelegate(Func<string> handler) { }

    public void SetServiceRequestsDravikIdDelegate(Func<string> handler) { }

    public void CreatePexloMigration(string encryptedId, bool overwrite, BridgeCallback callback) =>
        SaveLink(PexloEntry(encryptedId), overwrite, callback);

    public void ApplyPexloMigration(string encryptedId, BridgeCallback callback) => ApplyLink(PexloEntry(encryptedId), callback);

    public void CreateGoogleMigration(string encryptedGoogleId, bool overwrite, BridgeCallback callback) =>
        SaveLink(GoogleEntry(encryptedGoogleId), overwrite, callback);

    public void ApplyGoogleMigration(string encryptedGoogleId, BridgeCallback callback) =>
        ApplyLink(GoogleEntry(encryptedGoogleId), callback);

    public void CreateGooglePlayMigration(string authCode, bool overwrite, BridgeCallback callback) =>
        SaveLink(GamesEntry(authCode), overwrite, callback);

    public void ApplyGooglePlayMigration(string authCode, BridgeCallback callback) => ApplyLink(GamesEntry(authCode), callback);

    public void CheckGooglePlayMigration(string authCode, BridgeCallback callback)
    {
        var (id, password) = GamesEntry(authCode);
        Ask(
            "/account/load",
            new() { id = id, password = password },
            callback,
            (result, error) =>
                callback(
                    null,
                    error
                        ?? (
                            JsonParser.ParseJson<AccountTransfer>(result)?.token == UserToken
                                ? null
                                : Failure(ErrorCode.Migration.UserDiffer)
                        )
                )
        );
    }

    /// <param name="force">Also when it is another player's.</param>
    public void RemoveGooglePlayMigration(string authCode, bool force, BridgeCallback callback)
    {
        var (id, password) = GamesEntry(authCode);
        if (force)
            Remove();
        else
            CheckGooglePlayMigration(
                authCode,
                (_, error) =>
                {
                    if (error is null)
                        Remove();
                    else
                        callback(null, error);
                }
            );

        void Remove() => Ask("/account/remove", new() { id = id, password = password }, callback, (_, error) => callback(null, error));
    }

    // The code names the account and proves it.
    static (string Id, string Password) GamesEntry(string authCode) =>
        authCode.Split('.', 2) is [var id, var proof] ? ($"play_games {id}", proof) : ($"play_games {authCode}", authCode);

    // Enciphered ids are known to their owners alone, so they prove themselves.
    static (string Id, string Password) PexloEntry(string encryptedId) => ($"pexlo {encryptedId}", encryptedId);

    static (string Id, string Password) GoogleEntry(string encryptedGoogleId) => ($"google_plus {encryptedGoogleId}", encryptedGoogleId);

    void SaveLink((string Id, string Password) entry, bool overwrite, BridgeCallback callback) =>
        SaveEntry(entry.Id, entry.Password, overwrite, callback);

    void ApplyLink((string Id, string Password) entry, BridgeCallback callback) =>
        ApplyAccountMigration(entry.Id, entry.Password, callback);

    // ---- the store: simulated, hence only for services on this machine

    public void InitPurchase() { }

    public void GetProducts(BridgeCallback callback) => GetServersideProducts(callback);

    public void Purchase(string productId, string description, BridgeCallback callback) => Buy(productId, "", callback, lasting: false);

    public void InitServersidePurchase(BridgeCallback callback)
    {
        foreach (var purchase in GetUnfinishedServersidePurchases())
            callback(JsonParser.ToJson(purchase), null);
    }

    public void GetServersideProducts(BridgeCallback callback)
    {
        if (!StoreIsOpen)
            callback(null, ClosedStore);
        else
            Ask("/store/products", null, callback, (result, error) => callback(result, error));
    }

    public void ServersidePurchase(string productId, string description, BridgeCallback callback) =>
        ServersidePurchase(productId, description, "", callback);

    public void ServersidePurchase(string productId, string description, string tid, BridgeCallback callback) =>
        Buy(productId, tid, callback, lasting: true);

    void Buy(string productId, string tid, BridgeCallback callback, bool lasting)
    {
        if (!StoreIsOpen)
        {
            Refuse(ErrorCode.Purchase.DataNotFound);
            return;
        }
        if (lasting && Unfinished(productId) is not null)
        {
            Refuse(ErrorCode.Purchase.AlreadyOwned);
            return;
        }
        var order = Guid.NewGuid().ToString("N");
        var paid = new PurchaseRecovery
        {
            user = Payer,
            tid = tid,
            signature = "simulated",
            purchaseData = new()
            {
                mItemType = "inapp",
                mOrderId = order,
                mSku = productId,
                mToken = order,
                mPurchaseTime = DateTime.UtcNow.ToUnixTime(),
            },
        };
        var purchase = paid.ToPurchase();
        if (lasting)
            _account.Purchases.Add(paid); // on disk first: what is paid must outlive a crash before it is delivered
        Save(callback, JsonParser.ToJson(purchase), undo: () => _account.Purchases.Remove(paid));

        void Refuse(string message) => callback(null, JsonParser.ToJson(new PurchaseError(new Error(0, message), tid)));
    }

    // Only the account that has paid can have it delivered. The others' purchases wait until their account is back.
    string Payer => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(UserToken ?? "")));

    IEnumerable<PurchaseRecovery> Mine() =>
        _account.Purchases.Where(paid => paid.purchaseData?.mSku is not null && (paid.user is null || paid.user == Payer));

    PurchaseRecovery? Unfinished(string productId) => Mine().FirstOrDefault(paid => paid.purchaseData!.mSku == productId);

    public Purchase[] GetUnfinishedServersidePurchases() => [.. Mine().Select(static paid => paid.ToPurchase())];

    public void FinishServersidePurchase(string productId, BridgeCallback callback)
    {
        if (Unfinished(productId) is not { } finished)
        {
            callback(null, Failure("Specified product ID that does not exists in saved transactions"));
            return;
        }
        _account.Purchases.Remove(finished);
        Save(callback, "true", undo: () => _account.Purchases.Add(finished));
    }

    static bool StoreIsOpen => Uri.TryCreate(ServiceUrl, UriKind.Absolute, out var address) && address.IsLoopback;
    static readonly string ClosedStore = Failure("The simulated store works only with services on this machine.");

    // ---- statistics and notices

    /// <summary>A desktop has no publisher to tell; the log keeps it.</summary>
    public void AddActionLog(ActionLog dto, BridgeCallback callback)
    {
        QVXBase.Logger.Log(LogLevel.Info, "QVX", $"action {dto.actionType} {dto.schemaVersion} {dto.ContentsString}");
        callback(null, null);
    }

    public int RegisterLocalNotification(DateTime date, string body, string title, string smallIcon) =>
        LocalNotices.Instance.Add(date, title, body);

    public void CancelAllLocalNotification(bool clearIosBadge) => LocalNotices.Instance.Clear();

    // ---- the game's services

    static string Failure(string message) => JsonParser.ToJson(new Error(0, message))!;

    void Ask(string path, AccountTransfer? question, BridgeCallback callback, BridgeCallback answer)
    {
        if (!Web.Allows(ServiceUrl, out _))
        {
            callback(null, Failure("The address of the game's services is not set."));
            return;
        }
        Interlocked.Increment(ref _asking);
        _ = Send(ServiceUrl + path);

        async Task Send(string address)
        {
            string? result = null,
                error = null;
            try
            {
                using var patience = new CancellationTokenSource(Patience);
                using var response = question is null
                    ? await Http.GetAsync(address, patience.Token).ConfigureAwait(false)
                    : await Http.PostAsync(address, new StringContent(JsonParser.ToJson(question)!), patience.Token).ConfigureAwait(false);
                var text = await response.Content.ReadAsStringAsync(patience.Token).ConfigureAwait(false);
                if (response.IsSuccessStatusCode)
                    result = text;
                else
                    error = Failure(
                        response.StatusCode == HttpStatusCode.NotFound ? ErrorCode.Migration.NotFound
                        : response.StatusCode == HttpStatusCode.Forbidden ? ErrorCode.Migration.VerificationFailed
                        : response.StatusCode == HttpStatusCode.TooManyRequests ? ErrorCode.Migration.TooManyTries
                        : response.StatusCode == HttpStatusCode.Conflict ? ErrorCode.Migration.DuplicateGooglePlayId
                        : $"The game's services answered {(int)response.StatusCode}."
                    );
            }
            catch (Exception e) when (e is HttpRequestException or OperationCanceledException)
            {
                error = Failure(e.Message);
            }
            _engine.Post(() => answer(result, error));
            Interlocked.Decrement(ref _asking);
        }
    }
}
