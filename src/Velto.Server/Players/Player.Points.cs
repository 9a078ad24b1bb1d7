namespace Velto.Server;

// Amounts without a thing behind them: stamina, rank, solka and the limits that grow with rank.
partial class Player
{
    public UserGetPointListResponseData Point(string type)
    {
        var point = Points.Find(each => each.type == type);
        if (point == null) Points.Add(point = new() { type = type, max = int.MaxValue });
        return point;
    }

    public int Gold => Point("gold").current;
    public int Rank => Point("rank").current;

    /// <summary>One point each five minutes, up to the rank's own measure; what gifts put above it stays.</summary>
    void RecoverStamina(Call call)
    {
        var stamina = Point("stamina");
        var unit = call.Setting.user.stamina_recovery_unit;
        var points = Math.Min(stamina.max - stamina.current, (call.Now - stamina.last_recovered) / unit);
        if (stamina.current >= stamina.max) stamina.last_recovered = call.Now;
        else if (points > 0)
        {
            stamina.current += (int)points;
            stamina.last_recovered = stamina.current >= stamina.max ? call.Now : stamina.last_recovered + points * unit;
        }
    }
}
