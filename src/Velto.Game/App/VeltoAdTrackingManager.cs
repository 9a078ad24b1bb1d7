namespace Velto;

/// <summary>Tells advertisers which players came through them. On this machine the log is all that hears it.</summary>
public sealed class VeltoAdTrackingManager : Component
{
    const int LTV_REGIST_MEMBER = 7576,
        LTV_FINISH_TUTORIAL = 7577,
        LTV_PURCHASE = 7578;
    const string PARAMETER_USER_ID = "UserID",
        JAPANESE_CURRENCY = "JPY",
        PURCHASE_EVENT_NAME = "purchase";

    protected override void OnWake() => SendStartSesstion();

    protected override void OnFirstFrame() => SendConversion();

    protected override void OnEnabled() => Screen.PauseChanged += OnApplicationPause;

    protected override void OnDisabled() => Screen.PauseChanged -= OnApplicationPause;

    static void OnApplicationPause(bool paused)
    {
        if (!paused)
            SendStartSesstion();
    }

    public static void SendStartSesstion() => Send("session");

    public static void SendConversion() => Send("conversion default");

    public static void SendRegistMemberLTV() => Send($"ltv {LTV_REGIST_MEMBER}");

    public static void SendFinishTutorialLTV() => Send($"ltv {LTV_FINISH_TUTORIAL}");

    public static void SendPurchaseLTV(string userId, string? sku, string price) =>
        Send($"ltv {LTV_PURCHASE} {PARAMETER_USER_ID}={userId} _sku={sku} _price={price} _currency={JAPANESE_CURRENCY}");

    public static void SendEventPurchase(string? orderId, string? sku, string? itemName, double price) =>
        Send(FormattableString.Invariant($"event {PURCHASE_EVENT_NAME} {orderId} {sku} {itemName} {price} 1 {JAPANESE_CURRENCY}"));

    static void Send(string report) => Log.Info("[tracking] " + report);
}
