using static Velto.GameState;

namespace Velto;

/// <summary>One of the player's three lists of friends, as the server last sent it.</summary>
public abstract class FriendDataManager : AbsDictionaryDataManager<string, IFriendData>
{
    protected abstract IEnumerable<object>? Rows { get; }
    protected abstract FriendStatus Status { get; }

    protected override Dictionary<string, IFriendData> LoadData() => GetFriendDataMap();

    public Dictionary<string, IFriendData> GetFriendDataMap() =>
        ById<FriendListFriendListResponseData, IFriendData>(
            Rows.AllAs<FriendListFriendListResponseData>(),
            row => Convert(row, Status),
            static friend => friend.UserId
        );

    /// <param name="record">Any of the server's records of a friend.</param>
    public static FriendData Convert(ApiRecord record, FriendStatus status)
    {
        var row = record.As<FriendListFriendListResponseData>();
        return new()
        {
            UserId = row.friend_user_id,
            Name = row.name,
            Rank = row.rank,
            Comment = row.comment,
            Status = status,
            TotalPower = row.total_power?.current ?? 0,
            MaxTotalPower = row.total_power?.max ?? 0,
            AccessTime = row.time?.access ?? 0,
            UpdateTime = row.time?.update ?? 0,
            LeaderCharacter = row.leader_character is { } leader
                ? Works.UserCharacterDataManager.GetOtherUserCharacterData(leader.character_id, leader.limit_break, leader.level)
                : null,
            LeaderCharacterLevel = row.leader_character?.level ?? 0,
            BattleId = row.battle?.battle_id,
        };
    }
}
