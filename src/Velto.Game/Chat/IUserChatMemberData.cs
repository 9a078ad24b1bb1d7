namespace Velto;

/// <summary>A member of a chat group.</summary>
public interface IUserChatMemberData
{
    string UserId { get; }
    string Name { get; }
    FriendStatus Status { get; }
    int Rank { get; }
    string Comment { get; }
    long AccessTime { get; }
    ICharacterData LeaderCharacter { get; }
}
