using static Velto.GameState;

namespace Velto;

/// <summary>The phrases that the player has ready for the chat.</summary>
public class UserPhraseDataManager : AbsDictionaryDataManager<string, IUserPhraseData>
{
    public override List<IUserPhraseData> GetAllDataList() =>
        [
            .. base.GetAllDataList()
                .OrderBy(phrase => int.TryParse(phrase.PhraseId, out var number) ? number : int.MaxValue)
                .ThenBy(phrase => phrase.PhraseId, StringComparer.Ordinal),
        ];

    protected override Dictionary<string, IUserPhraseData> LoadData() =>
        (User.userGetPhrase?.list ?? [])
            .Select(row => (IUserPhraseData)new UserPhraseData { PhraseId = row.phrase_id.ToString(), Text = row.text })
            .ToDictionary(phrase => phrase.PhraseId);
}
