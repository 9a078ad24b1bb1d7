#nullable disable
namespace Velto;

public static partial class BattleUtility
{
    public static IEnemyTriggerData GetTriggerDataFromAliveCharacters(EnemyStatusChangeTriggersMasterResponseData trigger, BattleCharacter character) => throw new NotImplementedException();
}
