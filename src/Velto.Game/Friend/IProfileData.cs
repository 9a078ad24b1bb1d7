namespace Velto;

/// <summary>What a player shows of himself.</summary>
public interface IProfileData
{
    string UserId { get; }
    string Name { get; }
    int SearchUserId { get; }
    FriendStatus FriendStatus { get; }
    bool IsRequstable { get; }
    int Rank { get; }
    string Comment { get; }
    long AccessTime { get; }
    IUserDeckData? Deck { get; }
    IUserPointData? Stamina { get; }
    int Stone { get; }
    int Gold { get; }
    IUserPointData? Exp { get; }
    BlackListStatus BlackListStatus { get; }
    int FriendLimit { get; }
    string PublicChatId { get; }
}
