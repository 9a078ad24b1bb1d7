namespace Velto;

/// <summary>Lets the player write to the support.</summary>
public static class MailUtil
{
    [ThreadStatic]
    static Mailer? _mailer;

    /// <summary>Made when it is needed. It outlives scenes, for the player may still be writing.</summary>
    public static Mailer Mailer
    {
        get => _mailer.Live ?? (_mailer = Engine.Current.Root.AddChild<Mailer>());
        set => _mailer = value;
    }

    public static IMailSetting GetDefaultSetting() => new DefaultMailSetting();

    /// <summary>A mail program can't be handed files, so the mail says where the log lies.</summary>
    public static void ShowContractMailer(Action<Mailer.Result>? onMailResult = null, IMailSetting? settings = null)
    {
        settings ??= GetDefaultSetting();
        var body = settings.Body;
        var log = VeltoLogger.CreateAttachmentLogFile(VeltoUserDataStorageUtility.GetStorage<string>(VeltoUserDataStorageKey.USER_ID));
        if (log is not null)
            body += "\n" + I18nHelper.Get("CONTACT_MAIL_LOG", log);
        if (!Mailer.Show(settings.To, settings.Subject, body, log, onMailResult))
            DestoryMailer();
    }

    /// <summary>With the logs that were packed for its mails.</summary>
    public static void DestoryMailer()
    {
        _mailer.Live?.Object.Destroy();
        _mailer = null;
    }
}
