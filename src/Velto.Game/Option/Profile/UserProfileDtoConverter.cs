using static Velto.GameState;

namespace Velto;

/// <summary>Makes another player's profile of the server's answer.</summary>
public class UserProfileDtoConverter
{
    public IProfileData? ConvertProfileGetResponse(ProfileGetResponseDto? response) =>
        response is null
            ? null
            : new ProfileData
            {
                UserId = response.target_user_id,
                SearchUserId = response.search_user_id,
                Name = response.name,
                Rank = response.rank,
                Comment = response.comment,
                FriendStatus = Utility.FriendStatusStringToEnum(response.status),
                IsRequstable = response.is_requestable,
                BlackListStatus = Utility.BlackListStatusStringToEnum(response.blacklist_status),
                PublicChatId = response.public_chat_id,
                AccessTime = response.time?.access ?? 0,
                Deck = new UserDeckData
                {
                    TotalPower = response.total_power,
                    LeaderCharacterId = response.leader_character_id,
                    CharacterList =
                    [
                        .. (response.deck_characters ?? []).Select(character => new UserDeckCharacterData(
                            Works.UserCharacterDataManager.GetOtherUserCharacterData(
                                character.character_id,
                                character.limit_break,
                                character.level
                            )
                        )),
                    ],
                },
            };
}
