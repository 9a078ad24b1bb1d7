namespace Pallo.Entity;

public sealed partial class UserSession : IReadOnlyUserSession
{
    public string? userId => HasUserId ? UserId : null;
    public string? sessionId => HasSessionId ? SessionId : null;
}
