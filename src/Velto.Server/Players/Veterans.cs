namespace Velto.Server;

/// <summary>A player some days into the job, for journeys through what a new one can't see yet.</summary>
static class Veterans
{
    /// <summary>The first chapter and some event quests are done, there are tokens to spend, a daily box and a guild with a rope out.</summary>
    public static void Season(Call call)
    {
        foreach (
            var questId in Enumerable
                .Range(1, 10)
                .Select(n => $"quest-main-1-{n}")
                .Concat(Enumerable.Range(1, 4).Select(n => $"quest-violet-{n}"))
                .Append("quest-bells-1")
        )
            QuestBook.Clear(call, call.Data.Get<QuestRow>(questId));
        call.Player.AddRankExp(call, 900);
        call.Player.AddItem(call, "item-violet-spark", 46);
        call.Player.AddItem(call, "item-small-bell", 35);
        HappyBoxCalls.Begin(call, "box-bread-bin");
        GuildCalls.Found(call, "Long Table", "", null, autoApprove: true, taxRate: 0).Now.Materials["warp-rope"] = call.Now;
    }
}
