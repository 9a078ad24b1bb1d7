namespace Velto;

/// <inheritdoc cref="IUserChatMemberData"/>
[Spare]
public class UserChatMemberData : IUserChatMemberData
{
    public string UserId { get; set; } = "";
    public string Name { get; set; } = "";
    public FriendStatus Status { get; set; }
    public int Rank { get; set; }
    public string Comment { get; set; } = "";
    public long AccessTime { get; set; }
    public ICharacterData LeaderCharacter { get; set; } = null!;

    public UserChatMemberData() { }

    public UserChatMemberData(IUserChatMemberData? source)
    {
        if (source is null)
            return;
        UserId = source.UserId;
        Name = source.Name;
        Status = source.Status;
        Rank = source.Rank;
        Comment = source.Comment;
        AccessTime = source.AccessTime;
        LeaderCharacter = new CharacterData(source.LeaderCharacter);
    }

    public override string ToString() =>
        $"userId: {UserId} name: {Name}, status:{Status} rank:{Rank} comment:{Comment} accessTime:{AccessTime} {LeaderCharacter}";
}
