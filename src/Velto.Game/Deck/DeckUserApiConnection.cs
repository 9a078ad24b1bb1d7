using static Velto.GameState;

namespace Velto;

/// <summary>Saves the player's decks.</summary>
public sealed class DeckUserApiConnection : UserApiConnectionBase
{
    public void ExecuteChangeCurrent(IUserDeckData deckData, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new DeckChangeCurrentRequestDto(deckData.DeckId, 0), new UserGetBaseRequestDto(1)],
            onSuccess,
            onFail,
            onMissionComplete
        );

    /// <summary>Places stay places: an empty one is sent as an empty text.</summary>
    public void ExecuteSort(IUserDeckData deckData, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [
                new DeckSortRequestDto(
                    deckData.DeckId,
                    [.. deckData.CharacterList.Select(slot => slot?.CharacterId ?? "")],
                    deckData.LeaderCharacterId,
                    0
                ),
                new UserGetDeckRequestDto(1),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteEdit(IUserDeckData deckData, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete, bool isCopy)
    {
        var characters = Works.UserDeckDataManager.Converter.ConvertDeckEditCharactersDtoListRequest(deckData);
        if (characters.Count == 0)
        {
            Log.Error("input error");
            // Whoever saves a deck waits for an end, also when there was nothing to send.
            onFail?.Invoke(
                new ErrorData
                {
                    IsInternetReachable = true,
                    StatusCode = 400,
                    ErrorMessage = "input error",
                }
            );
            return;
        }
        ExecuteUserApi(
            [
                new DeckEditRequestDto(deckData.DeckId, [.. characters], deckData.LeaderCharacterId, isCopy, 0),
                new UserGetBaseRequestDto(1),
                new UserGetDeckRequestDto(1),
                new UserGetWeaponRequestDto(1),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );
    }
}
