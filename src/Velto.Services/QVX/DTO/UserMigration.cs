namespace QVX.DTO;

/// <summary>The answer that carries a token for moving an account.</summary>
public class UserMigration
{
    public Migration? migration;

    public class Migration
    {
        public string? token;
    }
}
