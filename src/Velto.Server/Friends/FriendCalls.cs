namespace Velto.Server;

/// <summary>Friends: asked, asking, and found. Both sides of a friendship change in one transaction.</summary>
static class FriendCalls
{
    const int MostWaiting = 30;

    public static string StatusOf(Player player, string other) =>
        player.Notes.Friends.Contains(other) ? "friend"
        : player.Notes.Asked.Contains(other) ? "pending"
        : player.Notes.AskedBy.Contains(other) ? "unapproved"
        : "none";

    public static bool HasRoom(Player player) => player.Notes.Friends.Count < player.Point("friend_limit").current;

    /// <summary>How many more he may ask, so that there is a place for each who says yes.</summary>
    public static int RoomToAsk(Player player) =>
        Math.Max(0, player.Point("friend_limit").current - player.Notes.Friends.Count - player.Notes.Asked.Count);

    /// <summary>Whether he may ask the other one, or say yes to him.</summary>
    public static bool MayBefriend(Player player, Player other) =>
        (player.Notes.AskedBy.Contains(other.Id) ? HasRoom(player) : RoomToAsk(player) > 0) && HasRoomFor(player, other);

    /// <summary>Whether the other one has a place left, and an ear for one more question.</summary>
    public static bool HasRoomFor(Player player, Player other) =>
        HasRoom(other) && (player.Notes.AskedBy.Contains(other.Id) || MayAsk(player, other));

    static bool MayAsk(Player player, Player other) => player.Notes.Asked.Count < MostWaiting && other.Notes.AskedBy.Count < MostWaiting;

    [Endpoint("friend.listFriend")]
    static FriendListFriendResponseDto Friends(Call call) => new() { list = [.. Rows(call, call.Player.Notes.Friends, "friend")] };

    [Endpoint("friend.listPending")]
    static FriendListPendingResponseDto Pending(Call call) =>
        new() { list = [.. Rows(call, call.Player.Notes.Asked, "pending").AllAs<FriendListPendingListResponseData>()] };

    [Endpoint("friend.listUnapproved")]
    static FriendListUnapprovedResponseDto Unapproved(Call call) =>
        new() { list = [.. Rows(call, call.Player.Notes.AskedBy, "unapproved").AllAs<FriendListUnapprovedListResponseData>()] };

    [Endpoint("friend.search")]
    static FriendSearchResponseDto Search(Call call, int searchId)
    {
        // Nobody found is an answer, not an error: the screen has words for it.
        if (call.Store.Find<Player>(call.Store.IdOf("search", searchId.ToString())) is not { } other)
            return new();
        var found = Row(call, other, StatusOf(call.Player, other.Id)).As<FriendSearchResponseDto>();
        found.is_requestable = other != call.Player && found.status == "none" && MayBefriend(call.Player, other);
        return found;
    }

    [Endpoint("friend.pending")]
    static FriendPendingResponseDto Ask(Call call, List<string>? userIds) =>
        Each<FriendPendingResponseDto>(
            call,
            userIds,
            other =>
            {
                if (other == call.Player)
                    throw new Refusal("friend.status_invalid", "nobody befriends themselves");
                // They want each other: one needn't wait for the other's answer.
                if (other.Notes.Asked.Contains(call.Player.Id))
                {
                    Befriend(call, other);
                    return false;
                }
                if (StatusOf(call.Player, other.Id) != "none")
                    return false;
                if (!MayBefriend(call.Player, other))
                    throw new Refusal("friend.upper_limit", "there is no room for another friend");
                // Whoever refuses somebody never hears of the request.
                if (!other.Refuses(call.Player.Id))
                    other.Notes.AskedBy.Add(call.Player.Id);
                call.Player.Notes.Asked.Add(other.Id);
                Date(call, other);
                return true;
            }
        );

    [Endpoint("friend.approve")]
    static FriendApproveResponseDto Approve(Call call, List<string>? userIds) =>
        Each<FriendApproveResponseDto>(
            call,
            userIds,
            other =>
            {
                if (!call.Player.Notes.AskedBy.Contains(other.Id))
                    return false;
                Befriend(call, other);
                return true;
            }
        );

    static void Befriend(Call call, Player other)
    {
        if (!MayBefriend(call.Player, other))
            throw new Refusal("friend.upper_limit", "there is no room for another friend");
        Part(call.Player, other);
        call.Player.Notes.Friends.Add(other.Id);
        other.Notes.Friends.Add(call.Player.Id);
        Date(call, other);
        call.Count("friend");
        call.For(other).Count("friend");
    }

    [Endpoint("friend.reject")]
    static FriendRejectResponseDto Reject(Call call, List<string>? userIds) =>
        Each<FriendRejectResponseDto>(call, userIds, other => call.Player.Notes.AskedBy.Contains(other.Id) && Part(call.Player, other));

    // Also takes a request back.
    [Endpoint("friend.remove")]
    static FriendRemoveResponseDto Remove(Call call, List<string>? userIds) =>
        Each<FriendRemoveResponseDto>(
            call,
            userIds,
            other => StatusOf(call.Player, other.Id) is "friend" or "pending" && Part(call.Player, other)
        );

    /// <summary>Whom he refuses doesn't ask him any more, and isn't told. Neither does he ask him.</summary>
    public static void Silence(Player player, Player refused)
    {
        player.Notes.AskedBy.Remove(refused.Id);
        if (player.Notes.Asked.Remove(refused.Id))
            refused.Notes.AskedBy.Remove(player.Id);
    }

    static bool Part(Player one, Player other)
    {
        foreach (var (mine, theirs) in new[] { (one, other), (other, one) })
        {
            mine.Notes.Friends.Remove(theirs.Id);
            mine.Notes.Asked.Remove(theirs.Id);
            mine.Notes.AskedBy.Remove(theirs.Id);
            mine.Notes.FriendTimes.Remove(theirs.Id);
        }
        return true;
    }

    static void Date(Call call, Player other) =>
        call.Player.Notes.FriendTimes[other.Id] = other.Notes.FriendTimes[call.Player.Id] = call.Now;

    /// <param name="change">False when the other one has changed something meanwhile, so that there was nothing to do.</param>
    static T Each<T>(Call call, List<string>? userIds, Func<Player, bool> change)
        where T : class
    {
        var others = (userIds ?? []).Distinct().Select(call.Other).ToList();
        var isOutdated = false;
        foreach (var other in others)
            isOutdated |= !change(other);
        return new FriendPendingResponseDto
        {
            list =
            [
                .. others.Select(other => new FriendPendingListResponseData
                {
                    friend_user_id = other.Id,
                    status = StatusOf(call.Player, other.Id),
                }),
            ],
            refresh = isOutdated,
        }.As<T>();
    }

    static IEnumerable<FriendListFriendListResponseData> Rows(Call call, IEnumerable<string> ids, string status) =>
        ids.Select(id => call.Store.Peek<Player>(id)).OfType<Player>().Select(other => Row(call, other, status));

    /// <summary>One line about a player, as friend lists, groups and guilds show it.</summary>
    public static FriendListFriendListResponseData Row(Call call, Player other, string status)
    {
        var leader = other.Characters.Find(character => character.character_id == other.Base.leader_character_id);
        // Whoever has left his game in a battle still remembers it when it is long over.
        var battle = call.Store.Peek<Battle>(other.Battle.battle_id);
        return new()
        {
            friend_user_id = other.Id,
            name = other.Base.name,
            status = status,
            rank = other.Rank,
            comment = other.Base.comment,
            total_power = new() { current = other.Power(call), max = other.Power(call) },
            time = new()
            {
                access = other.Base.time.access,
                update = call.Player.Notes.FriendTimes.GetValueOrDefault(other.Id, other.Base.time.access),
            },
            leader_character = leader?.As<FriendListFriendLeaderCharacterResponseData>(),
            battle = battle == null ? null : new() { battle_id = battle.Id, quest_id = battle.Now.QuestId },
            labyrinth =
                other.Labyrinth.latest_quest_id == null
                    ? null
                    : new()
                    {
                        latest_quest_id = other.Labyrinth.latest_quest_id,
                        latest_quest_clear = other.Labyrinth.time?.latest_quest_clear ?? 0,
                        max_score = other.Labyrinth.score_detail?.max_score ?? 0,
                    },
        };
    }
}
