namespace Velto.Server;

/// <summary>What the services remember of a player beyond what the client is ever told in one piece.</summary>
public sealed class PlayerNotes
{
    /// <summary>The game day, counted from 1970, on which daily counts were last cleared.</summary>
    public long Day;

    /// <summary>The week on which weekly missions were last cleared.</summary>
    public long Week;

    /// <summary>Of the game's data that he has last played with.</summary>
    public string? DataVersion;

    /// <summary>Who shows this ticket is this player, until the next login.</summary>
    public string? Ticket;

    public List<Present> Presents = [];
    public List<string> Emblems = [];
    public HashSet<string> Friends = [],
        Asked = [],
        AskedBy = [];

    /// <summary>When something last changed between him and each of those.</summary>
    public Dictionary<string, long> FriendTimes = [];

    /// <summary>By weapon: how far the skills had risen that its tree has forgotten. They are as good when they are learnt again.</summary>
    public Dictionary<string, Dictionary<string, int>> ForgottenSkills = [];

    public string? Guild;
    public long LeftGuild;
    public HashSet<string> GuildsAsked = [];
    public HashSet<string> Groups = [];

    /// <summary>The gift for telling others of the first day comes once.</summary>
    public bool HasToldOthers;

    /// <summary>Battles of the first day that have paid. A restart plays them again.</summary>
    public HashSet<string> PaidLessons = [];

    /// <summary>A draw needs the token that the last one left, so that none happens twice.</summary>
    public string? GachaToken;

    /// <summary>Purchases that were announced and not yet delivered, by transaction.</summary>
    public Dictionary<string, string> Purchases = [];

    /// <summary>For what he has bought in this month.</summary>
    public int Spent;

    /// <summary>Days collected of each login campaign, and the last such day.</summary>
    public Dictionary<string, int> Campaigns = [];
    public long CampaignDay;

    /// <summary>What that day brought. Whoever closes the game before he has seen it asks again.</summary>
    public LogincampaignOpenListResponseData[] CampaignGifts = [];

    /// <summary>A weapon that had a second idea, and the skill it would be: the player still has to choose.</summary>
    public (string Weapon, string Skill)? Idea;
    public string? IdeaBattle,
        IdeaCharacter;

    /// <summary>The month, counted from year 0, in which monthly counts were last cleared.</summary>
    public int Month;

    /// <summary>Floors of the Storerooms that the map has announced.</summary>
    public HashSet<string> Floors = [];

    /// <summary>Letters that were sent to everybody and have arrived here.</summary>
    public HashSet<string> Letters = [];
}

/// <summary>Something that waits to be opened, or was opened and is remembered for a while.</summary>
public sealed class Present
{
    public string Id = "";
    public Reward Reward = null!;
    public string Note = "";
    public long Sent,
        Until,
        Opened;

    public bool CanBeOpened(long now) => Opened == 0 && (Until == 0 || now < Until);
}
