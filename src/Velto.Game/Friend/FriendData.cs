namespace Velto;

/// <inheritdoc cref="IFriendData"/>
public class FriendData : IFriendData
{
    public string UserId { get; set; } = "";
    public string Name { get; set; } = "";
    public FriendStatus Status { get; set; }
    public int Rank { get; set; }
    public int TotalPower { get; set; }
    public int MaxTotalPower { get; set; }
    public string Comment { get; set; } = "";
    public long AccessTime { get; set; }
    public long UpdateTime { get; set; }
    public IUserCharacterData? LeaderCharacter { get; set; }
    public int LeaderCharacterLevel { get; set; }
    public string? BattleId { get; set; }
    public bool IsRequestable { get; set; }

    public FriendData() { }

    public FriendData(IFriendData? source)
    {
        if (source is null)
            return;
        UserId = source.UserId;
        Name = source.Name;
        Status = source.Status;
        Rank = source.Rank;
        TotalPower = source.TotalPower;
        Comment = source.Comment;
        AccessTime = source.AccessTime;
        UpdateTime = source.UpdateTime;
        LeaderCharacter = new UserCharacterData(source.LeaderCharacter);
        LeaderCharacterLevel = source.LeaderCharacterLevel;
        BattleId = source.BattleId;
        IsRequestable = source.IsRequestable;
    }
}
