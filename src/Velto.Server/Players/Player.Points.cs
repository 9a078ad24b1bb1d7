namespace Velto.Server;

// Amounts without a thing behind them: stamina, rank, solka and the limits that grow with rank.
partial class Player
{
    public UserGetPointListResponseData Point(string type)
    {
        var point = Points.Find(each => each.type == type);
        if (point == null)
            Points.Add(point = new() { type = type, max = int.MaxValue });
        return point;
    }

    public int Gold => Point("gold").current;
    public int Rank => Point("rank").current;

    /// <summary>One point each five minutes, up to the rank's own measure; what gifts put above it stays.</summary>
    void RecoverStamina(Call call)
    {
        var stamina = Point("stamina");
        var unit = call.Setting.user.stamina_recovery_unit;
        stamina.last_recovered = Math.Min(stamina.last_recovered, call.Now);
        var points = Math.Min(stamina.max - stamina.current, (call.Now - stamina.last_recovered) / unit);
        if (stamina.current >= stamina.max)
            stamina.last_recovered = call.Now;
        else if (points > 0)
        {
            stamina.current += (int)points;
            stamina.last_recovered = stamina.current >= stamina.max ? call.Now : stamina.last_recovered + points * unit;
        }
    }

    public void SpendStamina(Call call, int quantity)
    {
        PayPoints("stamina", quantity);
        Point("stamina").last_decreased = call.Now;
    }

    /// <summary>A new rank brings more breath and more friends, and fills the breath up.</summary>
    /// <returns>How many ranks were gained.</returns>
    public int AddRankExp(Call call, int exp)
    {
        var points = Point("exp");
        points.current = checked(points.current + exp);
        var rank = Math.Min(Levels.Reached(call.Data, "rank", points.current), call.Setting.user.max_rank);
        var gained = rank - Rank;
        if (gained <= 0)
            return 0;
        Point("rank").current = rank;
        SetRankLimits(call.Data);
        var stamina = Point("stamina");
        stamina.current = Math.Max(stamina.current, stamina.max);
        call.Count("rank", value: rank);
        return gained;
    }

    internal void SetRankLimits(GameData data)
    {
        var row = Levels.Row(data, "rank", Rank);
        Point("stamina").max = row.max_stamina;
        Point("friend_limit").current = Point("friend_limit").max = row.max_friends;
    }
}
