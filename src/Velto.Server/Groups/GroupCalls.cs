/*
 * Handles the chat group endpoints, where a caller founds, joins, leaves, renames and lists groups
 * and looks up other players. Membership is kept twice, in the group's Members and in the player's
 * Notes.Groups, so create, join and leave change both sides together. Leave, rename and the member
 * list go through Mine, which admits members only, while join needs just the id of an existing
 * group. ChatTopics reads the same Members to decide who may hear a group, so a change here also
 * changes who hears it.
 */
namespace Velto.Server;

/// <summary>Who may talk where. The talking itself is the chat service's.</summary>
static class GroupCalls
{
    // A list from before: nothing to be sent back to the title for.
    const string Changed = "friend.status_invalid";

    /// <summary>Lets the caller into the chat service, once.</summary>
    [Endpoint("chat.generateToken")]
    static ChatGenerateTokenResponseDto GenerateToken(Call call) => new() { chat_token = call.Passes.ToChat(call.Player.Id) };

    [Endpoint("chat.create")]
    static ChatCreateResponseDto Create(Call call, string? name)
    {
        // The limit counts the groups held before this one: with a maximum of 5, a caller in 4
        // groups may found one more.
        if (call.Player.Notes.Groups.Count >= call.Setting.chat.max_group_topic)
            throw new Refusal("chat.group.topic_upper_limit", "you talk in enough groups");
        // The id carries the "@" because ChatTopics knows a group's topic by "@" plus the prefix
        // and looks the group up under the whole topic. The founder is its first member.
        var group = new Group
        {
            Id = "@" + call.Setting.chat.group_prefix + Call.NewId(),
            Now = { Name = NameOf(name), Members = { call.Player.Id } },
        };
        call.Store.Add(group);
        call.Player.Notes.Groups.Add(group.Id);
        return new()
        {
            created_chat_id = group.Id,
            created_chat_name = group.Now.Name,
            time = new() { create = call.Now },
        };
    }

    [Endpoint("chat.join")]
    static ChatJoinResponseDto Join(Call call, string? id)
    {
        var group = call.Store.Find<Group>(id) ?? throw new Refusal("chat.group.not_found", "this group is over");
        // The limits apply to newcomers; someone already inside gets the name and member list
        // again even when the group is full.
        if (!group.Now.Members.Contains(call.Player.Id))
        {
            if (group.Now.Members.Count >= call.Setting.chat.max_group_member)
                throw new Refusal("chat.group.upper_limit", "this group is full");
            if (call.Player.Notes.Groups.Count >= call.Setting.chat.max_group_topic)
                throw new Refusal("chat.group.topic_upper_limit", "you talk in enough groups");
        }
        group.Now.Members.Add(call.Player.Id);
        call.Player.Notes.Groups.Add(group.Id);
        return new()
        {
            joined_chat_id = group.Id,
            joined_chat_name = group.Now.Name,
            list = [.. group.Now.Members.Select(member => new ChatJoinListResponseData { member_user_id = member })],
        };
    }

    [Endpoint("chat.leave")]
    static ChatLeaveResponseDto Leave(Call call, string? id)
    {
        var group = Mine(call, id);
        group.Now.Members.Remove(call.Player.Id);
        call.Player.Notes.Groups.Remove(group.Id);
        // The last one to leave takes the group with him, so no group without members stays in the
        // store.
        if (group.Now.Members.Count == 0)
            call.Store.Remove(group);
        // The list is built after the removal above, so the group just left is not in it.
        return new() { left_chat_id = group.Id, list = [.. All(call).AllAs<ChatLeaveListResponseData>()] };
    }

    [Endpoint("chat.rename")]
    static ChatRenameResponseDto Rename(Call call, string? id, string? name)
    {
        var group = Mine(call, id);
        group.Now.Name = NameOf(name);
        return new() { renamed_chat_id = group.Id, renamed_chat_name = group.Now.Name };
    }

    [Endpoint("chat.listAll")]
    static ChatListAllResponseDto ListAll(Call call) => new() { list = [.. All(call)] };

    [Endpoint("chat.listMember")]
    static ChatListMemberResponseDto Members(Call call, string? id)
    {
        var group = Mine(call, id);
        return new()
        {
            chat_id = group.Id,
            chat_name = group.Now.Name,
            user_list = [.. group.Now.Members.Select(member => new ChatListMemberUserListResponseData { member_user_id = member })],
        };
    }

    /// <summary>
    /// Repeated ids count once and ids without a player drop out. The cut at 100 comes before the
    /// lookup, so of 130 different ids 30 go unanswered; null gives an empty list.
    /// </summary>
    [Endpoint("chat.getInfo")]
    static ChatGetInfoResponseDto GetInfo(Call call, List<string>? userIds) =>
        new()
        {
            list =
            [
                .. (userIds ?? [])
                    .Distinct()
                    .Take(100)
                    .Select(id => call.Store.Peek<Player>(id))
                    .OfType<Player>()
                    .Select(other =>
                    {
                        var row = FriendCalls.Row(call, other, FriendCalls.StatusOf(call.Player, other.Id));
                        return new ChatGetInfoListResponseData
                        {
                            member_user_id = other.Id,
                            name = row.name,
                            status = row.status,
                            rank = row.rank,
                            comment = row.comment,
                            total_power = row.total_power.current,
                            time = new() { access = row.time.access },
                            leader_character = row.leader_character?.As<ChatGetInfoLeaderCharacterResponseData>(),
                        };
                    }),
            ],
        };

    /// <summary>
    /// An id whose group is gone gives null and falls out at OfType, so an outdated note does not
    /// break the listing.
    /// </summary>
    static IEnumerable<ChatListAllListResponseData> All(Call call) =>
        call
            .Player.Notes.Groups.Select(id => call.Store.Find<Group>(id))
            .OfType<Group>()
            .Select(group => new ChatListAllListResponseData
            {
                chat_id = group.Id,
                chat_name = group.Now.Name,
                user_count = group.Now.Members.Count,
            });

    /// <summary>
    /// A missing group and a group without the caller end in the same refusal, so the answer does
    /// not tell which of the two it was.
    /// </summary>
    static Group Mine(Call call, string? id) =>
        call.Store.Find<Group>(id) is { } group && group.Now.Members.Contains(call.Player.Id)
            ? group
            : throw new Refusal(Changed, "this group does not know you");

    static string NameOf(string? name) =>
        Words.Clean(name, 1, 20) ?? throw new Refusal("chat.name.invalid_length", "a group's name has one to twenty letters");
}
