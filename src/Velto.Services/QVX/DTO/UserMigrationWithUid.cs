namespace QVX.DTO;

/// <summary>The answer that carries the short form of the player's id.</summary>
public class UserMigrationWithUid
{
    public User? user;
    public UserMigration.Migration? migration;

    public class User
    {
        public string? uid;
    }
}
