using System.Globalization;
using System.Text;

namespace QVX.DTO;

/// <summary>One step of a token, account or store flow, as a line of the log.</summary>
public readonly struct Log
{
    public enum Step
    {
        init_start,
        init_end,
        register_device,
        create_usertoken,
        check_usertoken,
        refresh_usertoken_start,
        refresh_usertoken_end,
        purge_usertoken,
        init_payment_start,
        init_payment_error,
        product_list,
        purchse_start,
        purchse_end,
        consume_start,
        consume_end,
        refresh_receipt_start,
        refresh_receipt_end,
        all_recovery_start,
        detect_recovery,
        recovery_start,
        recovery_end,
        all_recovery_end,
        create_migration,
        apply_migration,
        check_migration,
        remove_migration,
        switch_active,
        check_migration_key,
        add_self_device_link,
        remove_self_device_link,
        social_authenticate,
    }

    public enum MigrationType
    {
        account,
        game_center,
        play_games,
        device_link,
        andapp,
        token,
        pexlo,
        google_plus,
    }

    readonly DateTime _time = DateTime.Now;
    readonly Step _step;
    readonly (string Key, object? Value)[] _extra;

    Log(Step step, params (string, object?)[] extra)
    {
        _step = step;
        _extra = extra;
    }

    public static Log Error(Step step, Error? error) => new(step, ("result", error is null), ("error", error));

    public static Log Migration(Step step, MigrationType type, Error? error) =>
        new(step, ("type", type), ("result", error is null), ("error", error));

    public static Log ProductId(Step step, string? productId) => new(step, ("product_id", productId));

    public static Log ProductIdWithError(Step step, Error? error, string? productId) =>
        new(step, ("product_id", productId), ("result", error is null), ("error", error));

    // Both are the keys to the player's account, so their ends must do to tell them apart.
    public static Log UserToken(Step step, Error? error) =>
        new(
            step,
            ("result", error is null),
            ("error", error),
            ("device_id", End(QVXBase.DeviceId)),
            ("user_token", End(QVXBase.UserToken))
        );

    public static Log InitStart(string appId, Environment env) =>
        new(Step.init_start, ("appId", appId), ("env", env == Environment.Production ? "prd" : "stg"));

    public static Log InitEnd(Error? error) => Error(Step.init_end, error);

    public static Log RegisterDevice(Error? error) => UserToken(Step.register_device, error);

    public static Log CreateUserToken(Error? error) => UserToken(Step.create_usertoken, error);

    public static Log CheckUserToken(Error? error) => UserToken(Step.check_usertoken, error);

    public static Log RefreshUserTokenStart() => UserToken(Step.refresh_usertoken_start, null);

    public static Log RefreshUserTokenEnd(Error? error) => UserToken(Step.refresh_usertoken_end, error);

    public static Log PurgeUserToken() => UserToken(Step.purge_usertoken, null);

    public static Log SwitchActive(Error? error) => UserToken(Step.switch_active, error);

    public static Log InitPaymentStart() => new(Step.init_payment_start);

    public static Log InitPaymentError(Error? error) => Error(Step.init_payment_error, error);

    public static Log GetProducts(Error? error, Product[]? products) =>
        new(
            Step.product_list,
            ("result", error is null),
            ("error", error),
            ("product_list", Ids(products?.Select(product => product.productId)) ?? [])
        );

    public static Log PurchaseStart(string? productId) => ProductId(Step.purchse_start, productId);

    public static Log PurchaseEnd(Error? error, string? productId) => ProductIdWithError(Step.purchse_end, error, productId);

    public static Log ConsumeStart(string? productId) => ProductId(Step.consume_start, productId);

    public static Log ConsumeEnd(Error? error, string? productId) => ProductIdWithError(Step.consume_end, error, productId);

    public static Log RefreshReceiptStart() => new(Step.refresh_receipt_start);

    public static Log RefreshReceiptEnd(Error? error) => Error(Step.refresh_receipt_end, error);

    public static Log AllRecoveryStart(ICollection<Purchase> purchases) =>
        new(Step.all_recovery_start, ("remaining_count", purchases.Count), ("recovery_list", Ids(purchases)));

    public static Log DetectRecovery(Purchase? purchase) =>
        new(Step.detect_recovery, ("product_id", purchase?.productId), ("tid", purchase?.tid));

    public static Log RecoveryStart(string? productId) => ProductId(Step.recovery_start, productId);

    public static Log RecoveryEnd(string? productId, bool result, string? errorMessage) =>
        new(Step.recovery_end, ("product_id", productId), ("result", result), ("error_message", errorMessage));

    public static Log RecoveryEnd(string? productId, Error? error) => ProductIdWithError(Step.recovery_end, error, productId);

    public static Log AllRecoveryEnd(ICollection<Purchase>? succeededs, ICollection<Purchase>? faileds) =>
        new(
            Step.all_recovery_end,
            ("succeeded_count", succeededs?.Count ?? 0),
            ("failed_count", faileds?.Count ?? 0),
            ("succeeded_list", Ids(succeededs)),
            ("failed_list", Ids(faileds))
        );

    public static Log CreateMigration(Error? error, MigrationType type) => Migration(Step.create_migration, type, error);

    public static Log ApplyMigration(Error? error, MigrationType type) => Migration(Step.apply_migration, type, error);

    public static Log CheckMigration(Error? error, MigrationType type) => Migration(Step.check_migration, type, error);

    public static Log RemoveMigration(Error? error, MigrationType type) => Migration(Step.remove_migration, type, error);

    public static Log CheckMigrationKey(Error? error) => Error(Step.check_migration_key, error);

    public static Log AddSelfDeviceLink(Error? error) => Error(Step.add_self_device_link, error);

    public static Log RemoveSelfDeviceLink() => new(Step.remove_self_device_link);

    public static Log SocialAuthenticate(MigrationType type, bool isSuccess, Error? error) =>
        new(Step.social_authenticate, ("type", type), ("result", isSuccess), ("error", error));

    static string?[]? Ids(IEnumerable<Purchase>? purchases) => Ids(purchases?.Select(purchase => purchase.productId));

    static string?[]? Ids(IEnumerable<string?>? ids) => ids?.ToArray();

    static string? End(string? secret) =>
        secret is { Length: > 8 } ? "..." + secret[^4..]
        : secret is { Length: > 0 } ? "..."
        : secret;

    public override string ToString()
    {
        var text = new StringBuilder();
        Append(text, "time", _time.ToString("yyyy-MM-ddTHH:mm:sszzz", CultureInfo.InvariantCulture));
        Append(text, "step", _step);
        foreach (var (key, value) in _extra)
            Append(text, key, value);
        return text.ToString();
    }

    static void Append(StringBuilder text, string key, object? value)
    {
        if (value is null)
            return;
        if (text.Length > 0)
            text.Append(", ");
        text.Append(key)
            .Append('=')
            .Append(
                value switch
                {
                    Error error => $"{{code={error.code}{Pair("domain", error.domain)}{Pair("message", error.message)}}}",
                    string?[] items => $"[{string.Join(", ", items)}]",
                    bool yes => yes ? "true" : "false",
                    _ => value.ToString(),
                }
            );
    }

    static string Pair(string key, string? value) => value is null ? "" : $", {key}={value}";
}
