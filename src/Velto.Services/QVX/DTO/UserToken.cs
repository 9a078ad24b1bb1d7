namespace QVX.DTO;

/// <summary>The answer that carries a player's token.</summary>
public class UserToken
{
    public User? user;

    public class User
    {
        public string? token;

        public User() { }
        public User(string token) => this.token = token;
    }
}

/// <summary>The answer that carries a token for moving an account.</summary>
public class UserMigration
{
    public Migration? migration;

    public class Migration
    {
        public string? token;
    }
}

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
