namespace Velto.Server;

/// <summary>Tibb's bag: what waits to be opened. Tabs are "none" (no hurry), "term" (goes away some day) and "history".</summary>
static class PresentCalls
{
    const int PageSize = VeltoConfig.PRESENT_PAGE_SIZE, // the game takes a smaller page for the last
        MostQueries = 10; // the game asks for one page of each tab
    const int Remembered = 3 * PageSize;

    [Endpoint("present.list")]
    static PresentListResponseDto List(Call call, PresentListQueriesDto[]? queries) =>
        new()
        {
            list =
            [
                .. (queries ?? [])
                    .Take(MostQueries)
                    .Select(query => new PresentListListResponseData
                    {
                        tab = query.tab,
                        page = query.page,
                        presents =
                        [
                            .. Of(call, query.tab, query.filter?.As<PresentOpenPackageFilterDto>())
                                .Skip(Math.Max(0, query.page) * PageSize)
                                .Take(PageSize)
                                .Select(present => new PresentListPresentsResponseData
                                {
                                    user_present_id = present.Id,
                                    description = present.Note,
                                    reward = present.Reward.ToDto(),
                                    // Of stamina that would be too much the game itself warns.
                                    openable = present.Opened == 0 && call.Player.HasRoomFor(present.Reward.ToDto()),
                                    time = new()
                                    {
                                        send = present.Sent,
                                        term = present.Until,
                                        open = present.Opened,
                                    },
                                }),
                        ],
                    }),
            ],
        };

    [Endpoint("present.open")]
    static PresentOpenResponseDto Open(Call call, string presentId)
    {
        var present =
            call.Player.Notes.Presents.Find(each => each.Id == presentId && each.CanBeOpened(call.Now))
            ?? throw new Refusal("present.invalid_present_id", "this present has been opened");
        return OpenAll(call, [present]);
    }

    /// <remarks>The game asks first whether stamina may be lost above its limit, and finds out itself how much came.</remarks>
    [Endpoint("present.openPackage")]
    static PresentOpenPackageResponseDto OpenPackage(Call call, string? tab, PresentOpenPackageFilterDto? filter) =>
        OpenAll(call, [.. Of(call, tab, filter).Where(present => present.Opened == 0)]).As<PresentOpenPackageResponseDto>();

    static PresentOpenResponseDto OpenAll(Call call, List<Present> presents)
    {
        var answer = new PresentOpenResponseDto();
        foreach (var present in presents)
        {
            var reward = present.Reward.ToDto();
            var full =
                !call.Player.HasRoomFor(reward)
                || reward.type == "stamina" && call.Player.Point("stamina").current >= call.Setting.user.max_stamina;
            if (!full)
            {
                present.Opened = call.Now;
                call.Player.Give(call, reward, present.Note);
            }
            var quantity = full ? 0 : reward.quantity;
            switch (reward.reward_type)
            {
                case "weapon":
                    answer.weapon = new()
                    {
                        quantity = (answer.weapon?.quantity ?? 0) + quantity,
                        upper_limit = full || answer.weapon?.upper_limit == true,
                    };
                    break;
                case "stone":
                    answer.stone = new() { quantity = (answer.stone?.quantity ?? 0) + quantity };
                    break;
                case "point" when reward.type == "gold":
                    answer.gold = new() { quantity = (answer.gold?.quantity ?? 0) + quantity };
                    break;
                case "point" when reward.type == "stamina":
                    answer.stamina = new() { quantity = (answer.stamina?.quantity ?? 0) + quantity, upper_limit = full };
                    break;
                // The game tells of no other kinds: a ticket would seem to have gone back.
                default:
                    answer.item = new() { quantity = (answer.item?.quantity ?? 0) + quantity };
                    break;
            }
        }
        var opened = call
            .Player.Notes.Presents.Where(present => present.Opened != 0)
            .OrderByDescending(present => present.Opened)
            .Skip(Remembered)
            .ToHashSet();
        call.Player.Notes.Presents.RemoveAll(opened.Contains);
        return answer;
    }

    static IEnumerable<Present> Of(Call call, string? tab, PresentOpenPackageFilterDto? filter)
    {
        var all = call.Player.Notes.Presents.Where(present =>
            present.Opened != 0 ? tab == "history" : present.CanBeOpened(call.Now) && tab == (present.Until == 0 ? "none" : "term")
        );
        return (tab == "history" ? all.OrderByDescending(present => present.Opened) : all.OrderByDescending(present => present.Sent)).Where(
            present => Fits(call, present, filter)
        );
    }

    static bool Fits(Call call, Present present, PresentOpenPackageFilterDto? filter)
    {
        var weapon = present.Reward.Kind == "weapon" ? call.Data.Find<WeaponRow>(present.Reward.Thing) : null;
        if (filter?.category is null or "" or "all")
            return true;
        if (filter.category == "other")
            return weapon == null;
        return weapon != null
            && In(filter.position, weapon.position)
            && In(filter.rarity, weapon.rarity)
            && In(filter.attribute, weapon.attribute);
    }

    static bool In(List<string>? wanted, string value) =>
        wanted is not { Count: > 0 }
        || wanted.Exists(each => each is "all" or "ALL" || string.Equals(each, value, StringComparison.OrdinalIgnoreCase));
}
