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

    /// <summary>Who he is to the services. One whom they knew before has lost nothing, whatever the login has said.</summary>
    public static void NotePlayer(string id)
    {
        if (Account is not { } account)
            return;
        var isKnown = account.PlayerId == id;
        if (isKnown != account.IsLost)
            return; // nothing new: he is the same as ever, or still to be asked
        account.IsLost = false;
        account.PlayerId = id;
        account.SaveIfThereIsRoom();
    }

    /// <summary>He begins anew, or has taken his progress over.</summary>
    public static void Settle()
    {
        Account?.IsLost = false;
        Account?.SaveIfThereIsRoom();
    }
}
