namespace Velto;

[ApiRecord]
public sealed partial class ConsumptionSetMasterResponseDto
{
    public ConsumptionSetMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class ConsumptionSetMasterResponseData
{
    public string set_id;
    public string name;
    public ConsumptionSetConsumptionsMasterResponseData[] consumptions;
}

[ApiRecord]
public sealed partial class ConsumptionSetConsumptionsMasterResponseData
{
    public string consumption_type;
    public string type;
    public int quantity;
    public string set_id;
    public string item_id;
    public string description;
    public string payment_type;
    public string user_weapon_id;
}
