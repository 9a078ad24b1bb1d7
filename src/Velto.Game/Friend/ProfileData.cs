namespace Velto;

/// <inheritdoc cref="IProfileData"/>
public class ProfileData : IProfileData
{
    public const int MAX_COMMENT_LENGTH = 60;

    public string UserId { get; set; } = "";
    public string Name { get; set; } = "";
    public int SearchUserId { get; set; }
    public FriendStatus FriendStatus { get; set; }
    public bool IsRequstable { get; set; }
    public int Rank { get; set; }
    public string Comment { get; set; } = "";
    public long AccessTime { get; set; }
    public IUserDeckData? Deck { get; set; }
    public IUserPointData? Stamina { get; set; }
    public int Stone { get; set; }
    public int Gold { get; set; }
    public IUserPointData? Exp { get; set; }
    public BlackListStatus BlackListStatus { get; set; }
    public int FriendLimit { get; set; }
    public string PublicChatId { get; set; } = "";

    public override string ToString() =>
        $"[ProfileData: UserId={UserId}, Name={Name}, SearchUserId={SearchUserId}, FriendStatus={FriendStatus}, "
        + $"IsRequstable={IsRequstable}, Rank={Rank}, Comment={Comment}, AccessTime={AccessTime}, Deck={Deck}, "
        + $"Stamina={Stamina}, Stone={Stone}, Gold={Gold}, Exp={Exp}, BlackListStatus={BlackListStatus}, "
        + $"FriendLimit={FriendLimit}]";
}
