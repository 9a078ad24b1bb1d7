namespace Velto;

/// <summary>Saves the player's phrases for the chat.</summary>
public sealed class PhraseUserApiConnection : UserApiConnectionBase
{
    public void ExecuteUpdate(
        List<IUserPhraseData> datas,
        Action<List<IUserPhraseData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new PhraseUpdateRequestDto(
                    [.. datas.Select(phrase => new PhraseUpdatePhrasesDto { phrase_id = phrase.PhraseId, text = phrase.Text })],
                    0
                ),
                new UserGetPhraseRequestDto(1),
            ],
            () => onSuccess?.Invoke(datas),
            onFail,
            onMissionComplete
        );
}
