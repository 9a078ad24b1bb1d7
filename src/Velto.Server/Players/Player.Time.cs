namespace Velto.Server;

// What passes by itself: stamina comes back, days and months begin anew, letters arrive.
partial class Player
{
    const long Hour = 3_600_000;

    /// <summary>The game's day, which begins at 05:00 in UTC+9.</summary>
    public static long DayOf(long time) => (time + 4 * Hour) / (24 * Hour);

    /// <summary>The prizes of events wait among the presents for thirty days.</summary>
    public static long PrizeDeadline(long now) => now + 30 * 24 * Hour;

    /// <summary>Brings everything that changes with time up to now; done before each batch.</summary>
    internal void Settle(Call call)
    {
        TakeBack(call.Now);
        RecoverStamina(call);
        // Unseen they stay for another year, if it was only the machine's clock that was ahead.
        Notes.Presents.RemoveAll(present => present.Opened == 0 && present.Until != 0 && present.Until <= call.Now - 366 * 24 * Hour);
        // Others see it as "five minutes ago", so it need not be written with every call.
        if (call.Now - Base.time.access > 5 * 60_000)
            Base.time.access = call.Now;
        var today = DayOf(call.Now);
        if (Notes.Day == today && Notes.DataVersion == call.Data.Version)
            return;
        if (Notes.Day != today)
        {
            Notes.Day = today;
            BeginDay(call);
        }
        Notes.DataVersion = call.Data.Version;
        TakeWhatIsNew(call);
    }

    // The machine's clock may have been ahead for a while: what happened then has happened by now.
    void TakeBack(long now)
    {
        Bound(ref Base.time.created);
        Bound(ref Base.time.access);
        Bound(ref Base.time.free_key_quest);
        Bound(ref Base.time.notice);
        Bound(ref Notes.LeftGuild);
        Notes.CampaignDay = Math.Min(Notes.CampaignDay, DayOf(now));
        foreach (var box in HappyBoxes)
        {
            Bound(ref box.time.start);
            Bound(ref box.time.update);
        }

        void Bound(ref long stamp) => stamp = Math.Min(stamp, now);
    }

    void BeginDay(Call call)
    {
        foreach (var quest in Quests)
            quest.clear_count.daily = 0;
        foreach (var gacha in Gachas)
            gacha.execute_count.daily = 0;
        foreach (var hunt in HuntRates)
            hunt.daily_count = 0;
        foreach (var exchange in Exchanges)
            exchange.count.daily = 0;
        // The week begins on Monday; day 0 was a Thursday.
        var week = (Notes.Day + 3) / 7;
        var kept = Notes.Week == week ? call.Data.Find<MissionGroupMasterResponseData>("group-weekly")?.flattened_mission_ids ?? [] : [];
        if (Notes.Week != week)
            Hunts.EndWeek(call);
        Notes.Week = week;
        Missions.RemoveAll(mission =>
            !kept.Contains(mission.mission_id) && call.Data.Find<MissionMasterResponseData>(mission.mission_id)?.category == "daily"
        );

        var date = DateTimeOffset.FromUnixTimeMilliseconds(call.Now + 4 * Hour);
        if (Notes.Month != date.Year * 12 + date.Month)
        {
            Notes.Month = date.Year * 12 + date.Month;
            Notes.Spent = 0;
            foreach (var exchange in Exchanges)
                exchange.count.monthly = 0;
        }
    }

    // Offers, missions and letters: a day may bring them, and so may an update.
    void TakeWhatIsNew(Call call)
    {
        call.FollowMissions();
        // Who stopped before the polishing bench gets what its lesson needs by now.
        if (!Tutorials.Exists(static step => step.tutorial_id is "ENHANCE" or "END_HOME"))
            foreach (var item in call.Data.Get<NewPlayerRow>("default").items.Where(item => ItemCount(item.item_id) == 0))
                Give(call, item, "");
        // The counter shows only what stands in this list, so everything on offer has its line.
        foreach (var row in call.Data.All<ExchangeMasterResponseData>())
            if (!Exchanges.Exists(exchange => exchange.exchange_id == row.exchange_id))
                Exchanges.Add(
                    new()
                    {
                        exchange_id = row.exchange_id,
                        count = new(),
                        time = new(),
                    }
                );
        foreach (var letter in call.Data.All<LetterRow>())
            if (Conditions.Met(call, letter.condition_set_id) && Notes.Letters.Add(letter.letter_id))
                foreach (var reward in letter.rewards)
                    Send(call, reward, letter.note, letter.days > 0 ? call.Now + letter.days * 24 * Hour : letter.until);
    }
}
