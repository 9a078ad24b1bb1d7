/*
 * Answers one GET route under /page with HTML put together from the game's data, the stored
 * players and files on disk. A request goes from Map to Find, which chooses a builder by the shape
 * of the path; the builder hands back a title and a body, and Map sets both into a common frame. A
 * null body means that there is no such page, and becomes a 404. Map encodes the title but inserts
 * the body as it is, so whoever builds a body must pass names and texts through Text first.
 */
using System.Net;
using System.Text;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Velto.Server;

/// <summary>Web pages: help, terms, news and the chances of the arch. Plain HTML that a panel in the game can show too.</summary>
static class Pages
{
    const int RankingLength = 20;

    // For browsers; the panel in the game has its own.
    const string Style =
        "body{max-width:40em;margin:2em auto;padding:0 1em;font:1.1em/1.5 sans-serif;color:#fff;background:#0d2d3a}h1,h2{color:#f2c562}a{color:#59c0c5}";

    /// <summary>Pages are files of gamedata/pages; what the game calls by other names leads to the nearest of them.</summary>
    public static void Map(WebApplication app, GameApi api) =>
        app.MapGet(
            "/page/{**path}",
            (string? path) =>
            {
                // A slash at the end makes no difference, and "/page/" alone arrives as the empty
                // path, which shows the news.
                var (title, body) = Find(api, (path ?? "").TrimEnd('/'));
                return body == null
                    ? Results.NotFound()
                    : Results.Content(
                        $"<!DOCTYPE html><html lang=\"en\"><head><meta charset=\"utf-8\"><title>{Text(title)}</title><style>{Style}</style></head><body>{body}</body></html>",
                        "text/html",
                        Encoding.UTF8
                    );
            }
        );

    /// <summary>
    /// The order of the tests matters: draws and news are told by the path, then events by their
    /// schedule, and files come last. An event page therefore wins over a file of the same name.
    /// </summary>
    static (string Title, string? Body) Find(GameApi api, string path)
    {
        var data = api.Data;
        // What follows the prefix is a key into the data and not the name of a file, so it need
        // not pass the test of characters below.
        if (path.StartsWith("gacha_ratio/"))
            return Odds(data, path["gacha_ratio/".Length..]);
        if (path is "" or "notice" or "notice_bug")
            return News(api);
        // A page's name is letters, digits and dashes, so no path leads out of the folder.
        var name = path.Split('/')[^1];
        // The ending is cut off to find the schedule: "summer-hunt-reward" asks for "summer-hunt".
        // If there is no such schedule, the name goes on to the files like any other.
        if (
            name.Split('-') is [_, .., "reward" or "ranking"]
            && data.Find<EventScheduleMasterResponseData>(name[..name.LastIndexOf('-')]) is { } schedule
        )
            return name.EndsWith("-reward", StringComparison.Ordinal) ? Rewards(data, schedule) : Ranking(api, schedule);
        if (name.Length == 0 || !name.All(c => char.IsAsciiLetterOrDigit(c) || c is '-' or '_'))
            return ("", null);
        // From the nearest to the most general: "help-battle12" tries help-battle12.html, then
        // help-battle.html without the digits, then help.html from before the first dash. The
        // first file that exists is shown.
        foreach (var known in new[] { name, name.TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9'), name.Split('-')[0] })
        {
            var file = Path.Combine(data.Folder, "pages", known.TrimEnd('-', '_') + ".html");
            if (!File.Exists(file))
                continue;
            // The file is markup already, so it must not go through Text.
            return (known, LocalHours.Tell(data, File.ReadAllText(file)));
        }
        return ("", null);
    }

    /// <summary>
    /// Each link ends in the news_id, and Find looks only at that last segment, so an entry's own
    /// text is a file found by the same fallbacks as other pages.
    /// </summary>
    static (string, string?) News(GameApi api) =>
        (
            "News",
            "<ul>"
                + string.Concat(
                    NewsAt(api.Data, api.Now)
                        .OrderByDescending(news => news.since)
                        .Select(news => $"<li><a href=\"/page/notice_detail/{news.news_id}\">{Text(news.title)}</a></li>")
                )
                + "</ul>"
        );

    /// <summary>What a hunt gives for each grade, or an event for what all did together.</summary>
    static (string, string?) Rewards(GameData data, EventScheduleMasterResponseData schedule)
    {
        var html = new StringBuilder($"<h1>{Text(schedule.title)}</h1>");
        // Three sources follow one another here, and one that the schedule lacks adds no headings:
        // a missing hunt row or a null list of mission groups counts as empty.
        foreach (var step in data.Find<HuntMatchingRateRewardMasterResponseData>(schedule.hunt_matching_rate_reward_id)?.thresholds ?? [])
            List($"{step.grade.ToUpperInvariant()}, from {step.threshold}", step.display_rewards);
        foreach (
            var step in data.All<EventAchievementRewardMasterResponseData>()
                .Where(goal => goal.event_schedule_id == schedule.event_schedule_id)
                .SelectMany(goal => goal.thresholds)
        )
            List(step.threshold.ToString("N0", System.Globalization.CultureInfo.InvariantCulture) + " together", step.display_rewards);
        foreach (
            var mission in (schedule.mission_group_ids ?? []).SelectMany(group =>
                data.Get<MissionGroupMasterResponseData>(group).flattened_mission_ids
            )
        )
        foreach (var phase in data.Get<MissionMasterResponseData>(mission).phase)
            List(phase.description, phase.rewards);
        return (schedule.title, html.ToString());

        // The first id that isn't empty names the reward, so the exact ones stand before the
        // kinds: with item_id set and reward_type "item", the item's own name is shown. At least
        // one of them must be filled, or First throws.
        void List(string title, IEnumerable<RewardDto> rewards) =>
            html.Append($"<h2>{Text(title)}</h2><ul>")
                .AppendJoin(
                    "",
                    rewards.Select(reward =>
                        $"<li>{Text(NameOf(data, new[] { reward.item_id, reward.weapon_id, reward.character_id, reward.emblem_id, reward.type, reward.reward_type }.First(id => !string.IsNullOrEmpty(id))))} ×{reward.quantity}</li>"
                    )
                )
                .Append("</ul>");
    }

    /// <summary>Who has counted most.</summary>
    static (string, string?) Ranking(GameApi api, EventScheduleMasterResponseData schedule)
    {
        // ToList runs the query inside the callback; without it, the players would be read only
        // later, when the page is written. Somebody without a rate for this event counts as 0 and
        // is left out, and equal rates keep the store's order.
        var best = api.Between(store =>
            store
                .All<Player>()
                .Select(player =>
                    (
                        player.Base.name,
                        Rate: player.HuntRates.Find(rate => rate.event_schedule_id == schedule.event_schedule_id)?.matching_rate ?? 0
                    )
                )
                .Where(player => player.Rate > 0)
                .OrderByDescending(player => player.Rate)
                .Take(RankingLength)
                .ToList()
        );
        return (
            schedule.title,
            $"<h1>{Text(schedule.title)}</h1>"
                + (
                    best.Count == 0
                        ? "<p>Nobody has counted yet.</p>"
                        : "<ol>" + string.Concat(best.Select(player => $"<li>{Text(player.name)}: {player.Rate}</li>")) + "</ol>"
                )
        );
    }

    /// <summary>The very numbers that draws are made with.</summary>
    static (string, string?) Odds(GameData data, string setId)
    {
        // Both the set and its odds must exist, otherwise the page is not found.
        if (data.Find<GachaSetMasterResponseData>(setId) is not { } set || data.Find<GachaOddsRow>(setId) is not { } odds)
            return ("", null);
        var html = new StringBuilder($"<h1 id=\"default\">{Text(set.name)}</h1><p>{Text(set.ratio_description ?? set.description)}</p>");
        Chances(null);
        // Draws with a promised rarity get a section of their own after the usual chances.
        // Distinct merges those that promise the same, and a bulk count of 0 is taken as 1. A draw
        // of 10 with "SR" gives "Draw 10: the last of them" and "SR or better, for sure."
        foreach (
            var (draws, atLeast) in set
                .gacha_ids.Select(data.Get<GachaMasterResponseData>)
                .Where(gacha => gacha.fixed_rarities is { Count: > 0 })
                .Select(gacha => (Math.Max(1, gacha.bulk_draw_count), gacha.fixed_rarities[0]))
                .Distinct()
        )
        {
            html.Append(
                $"<h1 id=\"fixed\">{(draws == 1 ? "Draw 1" : $"Draw {draws}: the last of them")}</h1><p>{atLeast}{(atLeast == "SSR" ? "" : " or better")}, for sure.</p>"
            );
            Chances(atLeast);
        }
        return (set.name, html.ToString());

        void Chances(string? atLeast)
        {
            // Chances are in hundredths of a percent, hence the division by 100: 300 is shown as 3
            // %.
            foreach (var (rarity, chance) in odds.Chances(atLeast).AsEnumerable().Reverse())
            {
                var prizes = odds.prizes.Where(prize => prize.RarityIn(data) == rarity).ToList();
                // A rarity that can't come, or has no prizes, gets no heading. This also keeps a
                // sum over no prizes from becoming the divisor below.
                if (chance == 0 || prizes.Count == 0)
                    continue;
                var weight = prizes.Sum(prize => prize.weight);
                html.Append($"<h2>{rarity}: {Percent(chance / 100.0)}</h2><ul>");
                // A prize has its share of the rarity's chance by weight. With a chance of 300 and
                // weights 1 and 3, the two show 0.75 % and 2.25 %. Dividing by 100.0 first keeps
                // the whole sum in floating point.
                foreach (var prize in prizes)
                    html.Append($"<li>{Text(PrizeName(data, prize))}: {Percent(chance / 100.0 * prize.weight / weight)}</li>");
                html.Append("</ul>");
            }
        }
    }

    /// <summary>
    /// A pair is looked for first, so its quantity is not shown. Other prizes tell theirs only
    /// above 1.
    /// </summary>
    static string PrizeName(GameData data, GachaPrizeRow prize) =>
        data.Find<CompanionRow>(prize.id) is { } pair ? $"{NameOf(data, pair.weapon_id)}, with {NameOf(data, prize.id)}"
        : prize.quantity > 1 ? FormattableString.Invariant($"{prize.quantity:N0} {NameOf(data, prize.id)}")
        : NameOf(data, prize.id);

    /// <summary>
    /// The tables are asked in turn, and the first name found wins. Some points have no row there
    /// and are named here; an id that nobody knows is shown as it is, rather than failing the page.
    /// </summary>
    static string NameOf(GameData data, string id) =>
        data.Find<WeaponRow>(id)?.name
        ?? data.Find<CharacterRow>(id)?.name
        ?? data.Find<ItemRow>(id)?.name
        ?? data.Find<EmblemMasterResponseData>(id)?.name
        ?? (
            id == "gold" ? "Solka"
            : id == "stone" ? "Stones"
            : id == "gacha_ticket" ? "Summon Ticket"
            : id
        );

    /// <summary>
    /// At most three decimals, with a point whatever the server's culture: 2.5 becomes "2.5 %".
    /// </summary>
    static string Percent(double value) => value.ToString("0.###", System.Globalization.CultureInfo.InvariantCulture) + " %";

    static string Text(string text) => WebUtility.HtmlEncode(text);

    // What is to be told later stands there already.
    static IEnumerable<NewsRow> NewsAt(GameData data, long now) => data.All<NewsRow>().Where(news => news.since <= now);

    /// <summary>How many news have come since somebody last looked.</summary>
    public static int NewsSince(GameData data, long time, long now) => NewsAt(data, now).Count(news => news.since > time);
}
