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
