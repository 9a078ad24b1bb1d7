namespace QVX;

/// <summary>What the game's services are asked to keep or to give back when an account moves to another device.</summary>
public class AccountTransfer
{
    public string? id;
    public string? password;
    public string? token;

    /// <summary>Also when another player's account lies there, if the password is right.</summary>
    public bool overwrite;
}
