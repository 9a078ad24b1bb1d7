namespace Velto;

[ApiRecord]
public sealed partial class ConsumptionDto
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
