namespace Whisko;

/// <summary>How the chat client proves who the user is, and how long it waits for answers.</summary>
public class Config
{
    public const float DefaultTimeout = 10;

    /// <summary>Gets the identity token, a new one for each connection.</summary>
    public Func<Routine<string?>>? OnAuthToken;

    /// <summary>Seconds.</summary>
    public float Timeout = DefaultTimeout;
}
