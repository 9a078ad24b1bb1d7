namespace Velto;

/// <summary>Hands mails to the player's mail program. What was packed for them goes when this does.</summary>
public sealed class Mailer : Component
{
    public enum Result
    {
        Sent,
        Canceled,
        Saved,
        Failed,
        NotSent,
    }

    readonly HashSet<string> _attachments = [];

    /// <summary>The program keeps it as a draft; whether the player sends that, nobody tells.</summary>
    public void Show(string to, string subject, string body, string? attachment, Action<Result>? onResult)
    {
        if (attachment is not null)
            _attachments.Add(attachment);
        onResult.SafeInvoke(Screen.WriteMail(to, subject, body) ? Result.Saved : Result.Failed);
    }

    protected override void OnDestroyed()
    {
        foreach (var attachment in _attachments)
        {
            try
            {
                File.Delete(attachment);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Log.Error("[MailUtil] " + e.Message);
            }
        }
    }
}
