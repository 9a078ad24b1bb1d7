namespace Velto;

[ApiRecord]
public sealed partial class StaminaAdjustmentMasterResponseDto
{
    public StaminaAdjustmentMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class StaminaAdjustmentMasterResponseData
{
    public string stamina_adjustment_id;
    public List<string> quest_ids;
    public int adjustment;
    public StaminaAdjustmentTermMasterResponseData term;
    public string stamina_adjustment_type;
}

[ApiRecord]
public sealed partial class StaminaAdjustmentTermMasterResponseData
{
    public long start;
    public long end;
}
