using System.Runtime.InteropServices;

namespace Velto;

/// <summary>A question to the support, with what it has to know.</summary>
public sealed class DefaultMailSetting : IMailSetting
{
    public string To => VeltoConfig.CONTACT_MAILADDRESS;
    public string Subject => I18nHelper.Get("CONTACT_MAIL_SUBJECT");
    public string Body =>
        I18nHelper.Get(
            "CONTACT_MAIL_BODY",
            VeltoUserDataStorageUtility.GetStorage<string>(VeltoUserDataStorageKey.USER_ID) ?? "",
            RuntimeInformation.OSDescription,
            RuntimeInformation.ProcessArchitecture,
            Marlo.AppVersion.Version
        );
}
