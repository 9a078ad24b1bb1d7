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

    /// <summary>False when this machine has no mail program; then nobody hears a result.</summary>
    /// <param name="onResult">The program keeps it as a draft; whether the player sends that, it doesn't tell.</param>
    public bool Show(string to, string subject, string body, string? attachment, Action<Result>? onResult)
    {
        if (attachment is not null)
            _attachments.Add(attachment);
        if (!Screen.WriteMail(to, subject, body))
            return false;
        onResult?.Invoke(Result.Saved);
        return true;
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
