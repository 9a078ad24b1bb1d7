using System.Net;
using System.Text;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Velto.Server;

/// <summary>Web pages: help, terms, news and the chances of the arch. Plain HTML that a panel in the game can show too.</summary>
static class Pages
{
    /// <summary>Pages are files of gamedata/pages; what the game calls by other names leads to the nearest of them.</summary>
    public static void Map(WebApplication app, GameData data) => app.MapGet("/page/{**path}", (string? path) =>
    {
        var (title, body) = Find(data, path ?? "");
        return body == null ? Results.NotFound() : Results.Content($"<!DOCTYPE html><html lang=\"en\"><head><meta charset=\"utf-8\"><title>{Text(title)}</title></head><body>{body}</body></html>", "text/html", Encoding.UTF8);
    });

    static (string Title, string? Body) Find(GameData data, string path)
    {
        if (path.StartsWith("gacha_ratio/")) return Odds(data, path["gacha_ratio/".Length..]);
        // A page's name is letters, digits and dashes, so no path leads out of the folder.
        var name = path.Split('/')[^1];
        if (name.Length == 0 || !name.All(c => char.IsAsciiLetterOrDigit(c) || c is '-' or '_')) return ("", null);
        foreach (var known in new[] { name, name.TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9'), name.Split('-')[0] })
        {
            var file = Path.Combine(data.Folder, "pages", known.TrimEnd('-') + ".html");
            if (!File.Exists(file)) continue;
            var body = File.ReadAllText(file);
            return (known, body);
        }
        return ("", null);
    }

    /// <summary>The very numbers that draws are made with.</summary>
    static (string, string?) Odds(GameData data, string setId)
    {
        if (data.Find<GachaSetMasterResponseData>(setId) is not { } set || data.Find<GachaOddsRow>(setId) is not { } odds) return ("", null);
        var html = new StringBuilder($"<h1>{Text(set.name)}</h1><p>{Text(set.ratio_description ?? set.description)}</p>");
        foreach (var (rarity, chance) in new[] { ("SSR", odds.ssr), ("SR", odds.sr), ("R", odds.r), ("N", odds.n) })
        {
            var prizes = odds.prizes.Where(prize => prize.RarityIn(data) == rarity).ToList();
            if (chance == 0 || prizes.Count == 0) continue;
            var weight = prizes.Sum(prize => prize.weight);
            html.Append($"<h2>{rarity}: {Percent(chance / 100.0)}</h2><ul>");
            foreach (var prize in prizes) html.Append($"<li>{Text(NameOf(data, prize.id))}: {Percent(chance / 100.0 * prize.weight / weight)}</li>");
            html.Append("</ul>");
        }
        return (set.name, html.ToString());
    }

    static string NameOf(GameData data, string id) => data.Find<WeaponRow>(id)?.name ?? data.Find<CharacterRow>(id)?.name ?? data.Find<ItemRow>(id)?.name ?? id;

    static string Percent(double value) => value.ToString("0.###", System.Globalization.CultureInfo.InvariantCulture) + " %";

    static string Text(string text) => WebUtility.HtmlEncode(text);

    /// <summary>How many news have come since somebody last looked.</summary>
    public static int NewsSince(GameData data, long time) => data.All<NewsRow>().Count(news => news.since > time);
}
