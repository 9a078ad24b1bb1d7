namespace QVX;

/// <summary>Notices when the player's progress is out of reach, so that he is asked before he begins anew. It is remembered until he has answered.</summary>
public static class LostProgress
{
    static LocalAccount? Account => (QVXBase.bridge as AndroidBridge)?.Account;

    /// <summary>His account could not be read, or the services have forgotten it.</summary>
    public static bool IsNoticed => Account is { IsLost: true };

    public static void NoteLogin(bool isNewToServices)
    {
        if (Account is not { } account || account.HasLoggedIn && !isNewToServices)
            return;
        account.IsLost |= account.HasLoggedIn;
        account.HasLoggedIn = true;
        account.SaveIfThereIsRoom();
    }

    /// <summary>He begins anew, or has taken his progress over.</summary>
    public static void Settle()
    {
        Account?.IsLost = false;
        Account?.SaveIfThereIsRoom();
    }
}
