using System.Globalization;

namespace Velto;

/// <summary>Opens the shop over any screen; before the first time the player tells when he was born.</summary>
public class ShopController : ShopControllerBase
{
    // Nobody who is alive was born earlier.
    static readonly DateTime EarliestMonthEnd = new(1915, 12, 1, 1, 1, 1);

    static ShopWork Work => WorkManager.ShopWork;

    public override void Setup()
    {
        base.Setup();
        OnEvent<ShopOpenEvent>().Subscribe(_ => OpenShop());
    }

    void OpenShop()
    {
        if (GetViewModel<ShopPopupViewModel>() is { WillClose: false })
            return; // asked for from a page above it: it comes back when that has closed
        if (Work.IsVerifiedBirthday())
            ShowShopPopup();
        else
            ShowAgeVerifyPopup();
    }

    void ShowShopPopup()
    {
        if (!InternetReachability.IsReachable)
        {
            OnApiError(new() { ErrorMessage = "", Retry = ShowShopPopup });
            return;
        }
        PopupRequests.PublishPopup<ShopPopupViewModel>(
            Kernel,
            static (_, data) =>
            {
                data.Title = I18nHelper.Get("SHOP");
                data.ButtonType = PopupFooterButtonType.CLOSE;
            }
        );
    }

    // ---- the month of birth

    void ShowAgeVerifyPopup() =>
        PopupRequests.PublishPopup<AgeVerifyPopupViewModel>(
            Kernel,
            static (_, data) =>
            {
                data.Title = I18nHelper.Get("BIRTHDAY_VERIFY");
                data.ButtonType = PopupFooterButtonType.CONFIRM_OK;
            },
            onClose: (popup, canceled) =>
            {
                if (!canceled)
                    ShowAgeConfirmPopup(popup.Year ?? "", popup.Month ?? "");
            }
        );

    void ShowAgeConfirmPopup(string year, string month)
    {
        if (!IsCorrectBirthday(year, month))
        {
            PublishSimplePopup(
                static (popup, data) =>
                {
                    popup.FollowsAnswer = true;
                    data.SimplePopupType = SimplePopupType.SIMPLE_CAUTION;
                    data.ButtonType = PopupFooterButtonType.CLOSE;
                    data.Title = I18nHelper.Get("AGE_VERIFY_ERROR_TITLE");
                    data.BodyText = I18nHelper.Get("AGE_VERIFY_ERROR");
                }
            );
            return;
        }
        PublishSimplePopup(
            (popup, data) =>
            {
                popup.FollowsAnswer = true;
                data.SimplePopupType = SimplePopupType.SIMPLE_TITLE;
                data.ButtonType = PopupFooterButtonType.CONFIRM_OK;
                data.Title = I18nHelper.Get("BIRTHDAY_VERIFY");
                data.BodyText = I18nHelper.Get("AGE_VERIFY_CONFIRM", year, month);
            },
            onClose: canceled =>
            {
                if (!canceled)
                    StartRoutine(ExecuteAgeVerify(string.Create(CultureInfo.InvariantCulture, $"{year}{ToNumber(month):00}")));
            }
        );
    }

    /// <summary>From November 1915 to the month that ended last.</summary>
    public static bool IsCorrectBirthday(string yearStr, string monthStr)
    {
        if (yearStr.Length != 4 || monthStr.Length is not (1 or 2))
            return false;
        var year = ToNumber(yearStr);
        var month = ToNumber(monthStr);
        // Nobody can be born later than that either, and a date has no room for the month after it.
        if (month is < 1 or > 12 || year is < 1 or 9999)
            return false;
        var monthEnd = new DateTime(year, month, 1, 1, 1, 1).AddMonths(1);
        return monthEnd >= EarliestMonthEnd && monthEnd <= DateUtils.ToDateTime(DateUtils.Now(), isLocalize: true);
    }

    static int ToNumber(string digits) =>
        int.TryParse(digits, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;

    async Routine ExecuteAgeVerify(string birthday)
    {
        if (await Call((done, fail) => Work.ExecuteSetBirthday(birthday, done, fail, OnMissionComplete)))
            ShowBirthdayVerifiedPopup();
    }

    void ShowBirthdayVerifiedPopup() =>
        PublishSimplePopup(
            static (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
                data.ButtonType = PopupFooterButtonType.OK;
                data.BodyText = I18nHelper.Get("AGE_VERIFY_CONFIRMED");
            },
            onClose: _ => ShowShopPopup()
        );
}
