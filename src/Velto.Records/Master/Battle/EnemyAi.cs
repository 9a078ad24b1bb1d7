namespace Velto;

[ApiRecord]
public sealed partial class EnemyAiMasterResponseDto
{
    public EnemyAiMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class EnemyAiMasterResponseData
{
    public string enemy_ai_id;
    public EnemyAiDefaultChainsMasterResponseData[] default_chains;
    public EnemyAiPatternsMasterResponseData[] patterns;
}

[ApiRecord]
public sealed partial class EnemyAiDefaultChainsMasterResponseData
{
    public List<int> chain;
    public int probability;
}

[ApiRecord]
public sealed partial class EnemyAiPatternsMasterResponseData
{
    public EnemyAiTriggerMasterResponseData trigger;
    public int cool_down;
    public int count;
    public EnemyAiChainsMasterResponseData[] chains;
    public EnemyAiTriggersMasterResponseData[] triggers;
}

[ApiRecord]
public sealed partial class EnemyAiTriggerMasterResponseData
{
    public string trigger_type;
    public string trigger_target;
    public int value;
    public string id;
    public string battle_status;
}

[ApiRecord]
public sealed partial class EnemyAiChainsMasterResponseData
{
    public List<int> chain;
    public int probability;
    public int duration;
    public int wait;
}

[ApiRecord]
public sealed partial class EnemyAiTriggersMasterResponseData
{
    public string trigger_type;
    public string trigger_target;
    public int value;
    public string id;
    public string battle_status;
}
