namespace Velto.Workshop;

/// <summary>A guild, its people and its ropes, without any server.</summary>
static class Guilds
{
    public static GuildSearchCellData Of(string name, string words, int number, GuildSearchCellData.CellType type) =>
        new()
        {
            GuildId = $"{number}",
            SearchId = $"{731_923_082 + number}",
            Name = name,
            Description = words,
            Emblem = new EmblemData { AssetId = $"emblem_0{number}", Name = name },
            Level = number * 3,
            TaxRate = 5,
            RegularMemberCount = number * 4,
            AutoApprove = number % 2 == 0,
            Type = type,
        };

    public static List<GuildSearchCellData> Some =>
        [
            Of("Biscuit Club", "A long table, and a chair for you.", 1, GuildSearchCellData.CellType.PENDING),
            Of(
                "Nine Sacks",
                "We carry things. Sometimes back. Bring gloves and something to put into a ninth sack.",
                2,
                GuildSearchCellData.CellType.CANCEL
            ),
            Of("The Long Table", "Soup at eight.", 3, GuildSearchCellData.CellType.PENDING),
            Of("WWWWWWWWWWWW", new('W', 100), 4, GuildSearchCellData.CellType.PENDING),
        ];

    /// <summary>As their leader sees them; a twelfth has no face.</summary>
    public static List<GuildMemberCellData> People(GuildMemberStatus status) =>
        [
            .. Enumerable
                .Range(0, 12)
                .Select(i =>
                {
                    var player = ResultExamples.Players[i % 3];
                    return new GuildMemberCellData
                    {
                        UserId = $"{i}",
                        Name = i == 3 ? "WWWWWWWWWWWW" : player.Name,
                        Status = status,
                        Role =
                            status == GuildMemberStatus.PENDING ? GuildRole.NONE
                            : i == 0 ? GuildRole.LEADER
                            : i < 3 ? GuildRole.SUB_LEADER
                            : GuildRole.NORMAL,
                        Rank = player.Rank,
                        MaxTotalPower = player.MaxTotalPower,
                        Comment = player.Comment,
                        AccessTime = player.AccessTime,
                        LeaderCharacter = i == 11 ? null : Examples.CharacterOf(i % 3 + 1),
                        VisibleFooter = status == GuildMemberStatus.PENDING || i > 0,
                    };
                }),
        ];

    public static List<GuildEmblemCellData> Emblems =>
        [
            .. Enumerable
                .Range(1, 9)
                .Select(static i => new GuildEmblemCellData
                {
                    emblemId = $"{i}",
                    assetId = $"emblem_0{i}",
                    name = $"Emblem {i}",
                    isSelected = i == 2,
                }),
        ];

    public static List<GuildWarpMaterialCellData> Ropes =>
        [
            Rope("rope", "Rope", "A little more solka for everybody, for an hour.", isActive: true),
            Rope("good", "Good Rope", "Everybody learns a little faster, for an hour.", isActive: false),
            Rope("story", "Rope With a Story", "More is found, for an hour. It takes three rounds of soup to tell.", isActive: false),
        ];

    static GuildWarpMaterialCellData Rope(string id, string name, string words, bool isActive) =>
        new()
        {
            WarpMaterialId = $"warp-{id}",
            Name = name,
            Description = words,
            Gold = 800,
            GuildLevel = 3,
            EffectMinute = 60,
            Term = isActive ? new TermData(DateUtils.NowDateTime(), DateUtils.NowDateTime().AddMinutes(47)) : null,
            IsActive = isActive,
            IsAvailable = id != "story",
            IsValid = true,
        };
}

static class GuildListViewBaseSamples
{
    [Sample]
    static void Members(GuildListViewBase list) =>
        list.Setup(Guilds.People(GuildMemberStatus.MEMBER), Template.For<GuildMemberCell>(), null);

    [Sample]
    static void Applicants(GuildListViewBase list) =>
        list.Setup(Guilds.People(GuildMemberStatus.PENDING), Template.For<GuildMemberCell>(), null);

    [Sample]
    static void Found(GuildListViewBase list) => list.Setup([.. Guilds.Some, .. Guilds.Some], Template.For<GuildSearchCell>(), null);

    [Sample]
    static void Ropes(GuildListViewBase list) => list.Setup(Guilds.Ropes, Template.For<GuildWarpMaterialCell>(), null);

    [Sample]
    static void Nobody(GuildListViewBase list)
    {
        list.Setup<GuildMemberCellData, GuildMemberCell>(null, Template.For<GuildMemberCell>(), null);
        list.SetEmptyMessage(I18nHelper.Get("GUILD_USER_NOT_FOUND"));
    }
}

static class GuildDetailPopupSamples
{
    [Sample]
    static void Open(GuildDetailPopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData();
        popup.Guild = Guilds.Some[0];
    }
}

static class GuildListPopupSamples
{
    [Sample]
    static void Three(GuildListPopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("GUILD_TITLE_SEARCH") };
        popup.GuildDataList = Guilds.Some;
    }
}

static class GuildCreatePopupSamples
{
    [Sample]
    public static void New(GuildCreatePopupViewModel popup) => Fill(popup, GuildEditData.EditMode.CREATE, "");

    [Sample]
    static void Change(GuildCreatePopupViewModel popup) => Fill(popup, GuildEditData.EditMode.EDIT, "Biscuit Club");

    static void Fill(GuildCreatePopupViewModel popup, GuildEditData.EditMode mode, string name)
    {
        Examples.UseSettings();
        popup.PopupData = new GenericPopupData();
        popup.EditData = new()
        {
            editMode = mode,
            name = name,
            description = "A long table, and a chair for you.",
            emblems = Guilds.Emblems,
            isEditNameEnabled = name == "",
            taxRate = 5,
        };
    }
}

static class GuildTaxRateEditPopupSamples
{
    [Sample]
    static void Five(GuildTaxRateEditPopupViewModel popup)
    {
        Examples.UseSettings();
        popup.PopupData = new GenericPopupData();
        popup.TaxRate = 5;
    }
}

static class GuildXBoostEditPopupSamples
{
    [Sample]
    static void Two(GuildXBoostEditPopupViewModel popup)
    {
        Examples.UseSettings();
        popup.PopupData = new GenericPopupData();
        popup.XBoostTimes = [DateTime.MinValue.AddHours(12), DateTime.MinValue.AddHours(20)];
        popup.IsEditEnabled = true;
    }
}

static class GuildRoleEditPopupSamples
{
    [Sample]
    public static void OfAMember(GuildRoleEditPopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData();
        popup.Role = GuildRole.NORMAL;
        popup.IsActiveLeader = true;
        popup.IsActiveSubLeader = true;
    }
}

static class GuildWarpMaterialActiveListPopupSamples
{
    [Sample]
    static void Some(GuildWarpMaterialActiveListPopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData();
        popup.GuildWarpMaterialDataList = Guilds.Ropes;
    }
}
