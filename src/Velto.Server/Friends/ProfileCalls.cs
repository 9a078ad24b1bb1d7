namespace Velto.Server;

/// <summary>Who somebody is, for others to see.</summary>
static class ProfileCalls
{
    [Endpoint("profile.setName")]
    static ProfileSetNameResponseDto SetName(Call call, string? name)
    {
        call.Player.Base.name =
            Words.Clean(name, 1, 10) ?? throw new Refusal("profile.name.invalid_length", "a name has one to ten letters");
        call.Player.Base.time.change_name = call.Now;
        return new() { success = true };
    }

    [Endpoint("profile.setComment")]
    static ProfileSetCommentResponseDto SetComment(Call call, string? comment)
    {
        call.Player.Base.comment =
            Words.Clean(comment, 0, ProfileData.MAX_COMMENT_LENGTH)
            ?? throw new Refusal("profile.comment.invalid_length", "a comment has up to sixty letters");
        return new() { success = true };
    }

    [Endpoint("profile.get")]
    static ProfileGetResponseDto Get(Call call, string? userId)
    {
        var other = call.Other(userId);
        var deck = other.CurrentDeck;
        return new()
        {
            target_user_id = other.Id,
            search_user_id = other.Base.search_user_id,
            name = other.Base.name,
            comment = other.Base.comment,
            rank = other.Rank,
            status = FriendCalls.StatusOf(call.Player, other.Id),
            is_requestable = FriendCalls.MayBefriend(call.Player, other),
            total_power = other.Power(call),
            blacklist_status = call.Player.Refuses(other.Id) ? "refused" : "none",
            time = new() { access = other.Base.time.access },
            leader_character_id = deck.leader_character_id,
            public_chat_id = ChatTopics.EVERYBODY,
            deck_characters =
            [
                .. deck
                    .characters.Where(chair => chair.character_id != "")
                    .Select(chair =>
                    {
                        var shown = chair.As<ProfileGetDeckCharactersResponseData>();
                        var character = other.Character(chair.character_id);
                        shown.level = character.level;
                        shown.limit_break = character.limit_break;
                        return shown;
                    }),
            ],
        };
    }

    [Endpoint("blacklist.add")]
    static BlacklistAddResponseDto Refuse(Call call, string? userId)
    {
        var other = call.Other(userId);
        if (other == call.Player)
            throw new Refusal("nobody can refuse themselves");
        FriendCalls.Silence(call.Player, other);
        if (!call.Player.Refuses(other.Id))
            call.Player.Blacklist.Add(
                new()
                {
                    blacklist_user_id = other.Id,
                    blacklist_status = "refused",
                    time = new() { create = call.Now },
                }
            );
        return new() { success = true };
    }

    [Endpoint("blacklist.remove")]
    static BlacklistRemoveResponseDto Accept(Call call, string? userId)
    {
        call.Player.Blacklist.RemoveAll(each => each.blacklist_user_id == userId);
        return new() { success = true };
    }
}
