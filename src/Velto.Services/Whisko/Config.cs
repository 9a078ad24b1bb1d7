namespace Whisko;

/// <summary>How the chat client proves who the user is, and how long it waits for answers.</summary>
/// <param name="onAuthToken">Gets the identity token, a new one for each connection.</param>
/// <param name="timeout">Seconds.</param>
public class Config(Func<Routine<string?>>? onAuthToken = null, float timeout = Config.DefaultTimeout)
{
    public const float DefaultTimeout = 10;

    public Func<Routine<string?>>? OnAuthToken = onAuthToken;
    public float Timeout = timeout;

    /// <summary>For whoever looks into a client; it changes nothing.</summary>
    public bool IsDebug;
}
