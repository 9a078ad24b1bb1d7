namespace Velto;

/// <summary>A change of an enemy and what brings it about.</summary>
public class EnemyStatusChangeTriggerData
{
    public string id { get; set; } = "";
    public IEnemyTriggerData[] triggers { get; set; } = [];
    public EnemyStatusChangeData data { get; set; } = null!;
}
