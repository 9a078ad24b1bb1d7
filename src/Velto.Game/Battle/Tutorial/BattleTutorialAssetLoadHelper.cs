namespace Velto;

/// <summary>The bosses of lessons neither announce themselves nor rage.</summary>
public class BattleTutorialAssetLoadHelper : BaseBattleAssetLoadHelper
{
    public override List<string> GetPreDownloadHumanoidBossVoiceAssets(BattleCharacter[] enemyHumanoidCharas) =>
        EnemyVoiceFiles(enemyHumanoidCharas, withBossVoices: false);
}
