namespace Velto;

/// <summary>Adds the start signal of a hunt, the counting of its result, and what the player's characters say about his placing.</summary>
public class BattleHuntAssetLoadHelper : BaseBattleAssetLoadHelper
{
    public override IBattleWork BattleWork => BattleHuntWork.Instance!;

    public override string[] GetRequiredEffectList() => [.. base.GetRequiredEffectList(), EffectDefine.EF_UI_RACE_00];

    public override string[] GetRequiredSEList() => InGameDefine.HUNT_REQUIRED_SE;

    public override string[] GetResultSEList() => [.. base.GetResultSEList(), .. InGameDefine.HUNT_RESULT_SE_LIST];

    public override string[] GetDefaultSEList() => [.. base.GetDefaultSEList(), .. InGameDefine.HUNT_RESULT_SE_LIST];

    public override List<string> GetPredownloadPlayerVoiceAssets(BattleCharacter[] playerCharacters) =>
        [
            .. base.GetPredownloadPlayerVoiceAssets(playerCharacters),
            .. playerCharacters.Where(static character => character.BattleUser.IsMyUser).SelectMany(RankVoiceFiles),
        ];

    static IEnumerable<string> RankVoiceFiles(BattleCharacter character) =>
        Enum.GetValues<HuntBattleVoice>().Select(voice => $"{character.VoiceId}_{(int)voice}.dat");
}
