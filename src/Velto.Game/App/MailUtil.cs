using System.Runtime.InteropServices;

namespace Velto;

/// <summary>Lets the player write to the support, with what the support has to know.</summary>
public static class MailUtil
{
    /// <summary>A mail program can't be handed files, so the mail says where the log lies.</summary>
    public static void ShowContractMailer()
    {
        var userId = VeltoUserDataStorageUtility.GetStorage<string>(VeltoUserDataStorageKey.USER_ID) ?? "";
        var body = I18nHelper.Get(
            "CONTACT_MAIL_BODY",
            userId,
            RuntimeInformation.OSDescription,
            RuntimeInformation.ProcessArchitecture,
            Marlo.AppVersion.Version
        );
        if (VeltoLogger.CreateAttachmentLogFile(userId) is { } log)
            body += "\n" + I18nHelper.Get("CONTACT_MAIL_LOG", log);
        Screen.WriteMail(VeltoConfig.CONTACT_MAILADDRESS, I18nHelper.Get("CONTACT_MAIL_SUBJECT"), body);
    }
}
