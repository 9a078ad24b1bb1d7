namespace Velto.Server;

/// <summary>Tables that only the services read; they stand in the same files as the master tables.</summary>
public sealed class ServerTables
{
    public GachaOddsRow[] gacha_odds = [];
    public CompanionRow[] companion = [];
    public NewPlayerRow[] new_player = [];
    public ProductRow[] product = [];
    public SpendingLimitRow[] spending_limit = [];
    public BannerRow[] banner = [];
    public QuestTopRow[] quest_top = [];
    public TutorialBattleRow[] tutorial_battle = [];
    public HelperRow[] helper = [];
    public WarpMaterialRow[] warp_material = [];
    public LetterRow[] letter = [];
    public NewsRow[] news = [];
}

/// <summary>What a draw can bring. Within a rarity everything is equally likely, but for what "weight" says.</summary>
public sealed class GachaOddsRow
{
    public string gacha_set_id = "";

    /// <summary>Ten-thousandths for N, R, SR and SSR.</summary>
    public int n,
        r,
        sr,
        ssr;
    public GachaPrizeRow[] prizes = [];

    /// <summary>For each rarity, when the draw is sure to bring one of at least the given one.</summary>
    public (string Rarity, int Chance)[] Chances(string? atLeast = null)
    {
        var chances = new[] { ("N", n), ("R", r), ("SR", sr), ("SSR", ssr) };
        var lowest = Math.Max(0, Array.FindIndex(chances, chance => chance.Item1 == atLeast));
        // What lies below the fixed rarity falls to it: a sure SR is no better chance of an SSR.
        chances[lowest].Item2 += chances.Take(lowest).Sum(chance => chance.Item2);
        return chances[lowest..];
    }
}

/// <summary>Whoever is drawn brings a weapon, and a page that praises one praises both.</summary>
public sealed class CompanionRow
{
    public string character_id = "",
        weapon_id = "";
}

public sealed class GachaPrizeRow
{
    /// <summary>A weapon, a character or an item, whose own row says how rare it is; or "gold", "stone" or "gacha_ticket", which are as common as can be.</summary>
    public string id = "";
    public int weight = 1;

    /// <summary>Of an item or of points.</summary>
    public int quantity = 1;

    public string RarityIn(GameData data) =>
        data.Find<WeaponRow>(id)?.rarity
        ?? data.Find<CharacterRow>(id)?.rarity
        ?? data.Find<ItemRow>(id)?.rarity
        ?? (id is "gold" or "stone" or "gacha_ticket" ? "N" : "");
}

/// <summary>What somebody has on the first day of work.</summary>
public sealed class NewPlayerRow
{
    public string id = "";
    public string comment = "";
    public int stones,
        gold,
        weapon_box_limit;
    public string[] characters = [];

    /// <summary>The first four go to the characters, in their order; what is left lies on the shelf.</summary>
    public string[] weapons = [];
    public RewardDto[] items = [];
    public string[] phrases = [];
}

/// <summary>Something that the simulated store sells.</summary>
public sealed class ProductRow
{
    public string product_id = "";
    public string title = "",
        description = "";
    public int price,
        paid,
        earned;
}

/// <summary>What the shop sells in a month to somebody of an age. The first row that fits holds.</summary>
public sealed class SpendingLimitRow
{
    public string id = "";

    /// <summary>0: of any age.</summary>
    public int below_age;

    /// <summary>0: without an end.</summary>
    public int most;

    /// <summary>From this sum on he is asked each time. 0: never.</summary>
    public int warn_from;
}

public sealed class BannerRow
{
    public string banner_id = "";

    /// <summary>The screens that show it.</summary>
    public string[] display = [];
    public string asset_id = "",
        title = "",
        type = "";
    public int order;
    public string? notice_id,
        quest_id,
        event_id,
        gacha_id,
        event_schedule_id,
        exchange_id,
        mission_id,
        url,
        step_gacha_set_group_id;
    public bool discount;
    public string? condition_set_id;
}

/// <summary>One door of the quest menu.</summary>
public sealed class QuestTopRow
{
    public string id = "";
    public string asset_id = "",
        message = "";
    public int unlock_chapter;
    public string? event_schedule_id;
}

/// <summary>A battle of the first day, told rather than fought: who fights, and against whom.</summary>
public sealed class TutorialBattleRow
{
    public string tutorial_id = "";
    public string quest_id = "";
    public int level = 1;
    public LentFighterRow[] party = [];
}

/// <summary>Somebody who fights along without being anybody's.</summary>
public class LentFighterRow
{
    public string character_id = "",
        weapon_id = "";

    /// <summary>In place of the weapon's own.</summary>
    public string? chain;
    public string[] charge = [];
}

/// <summary>Who holds a place in a shared battle until a player comes.</summary>
public sealed class HelperRow : LentFighterRow
{
    public string helper_id = "";
    public string name = "";

    /// <summary>How hard he hits at each level, in per cent of what he could; the last one goes on.</summary>
    public int[] attack = [100];

    /// <summary>In per cent of one fighter's: he has nobody to change places with.</summary>
    public int health = 100;
    public string? condition_set_id;
}

public sealed class WarpMaterialRow
{
    public string warp_material_id = "";
    public string name = "",
        description = "",
        effect_type = "",
        item_id = "";
    public int effect_value,
        guild_level,
        gold,
        effect_minute;
}

/// <summary>A present that everybody gets once, with a note.</summary>
public sealed class LetterRow
{
    public string letter_id = "";
    public string note = "";
    public RewardDto[] rewards = [];
    public string? condition_set_id;

    /// <summary>When a gift that nobody has opened goes back; 0 never.</summary>
    public long until;

    /// <summary>Or how many days after its arrival.</summary>
    public int days;
}

/// <summary>Something new on the notice board; the page itself is a file.</summary>
public sealed class NewsRow
{
    public string news_id = "";
    public string title = "";
    public long since;
}
