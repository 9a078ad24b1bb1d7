namespace Velto.Server;

/// <summary>A battle from its first wave until everybody who took part has collected the result.</summary>
public sealed class Battle : Document
{
    /// <summary>Players of one quest.</summary>
    public const int MostPlayers = 4;

    public State Now = new();

    /// <summary>The model as the host last reported it, for whoever takes over. Nobody here looks into it.</summary>
    public byte[] Snapshot = [];

    internal override IEnumerable<(string Part, byte[] Data)> Pack() => [("battle", ToJson(Now)), ("snapshot", Snapshot)];

    internal override void Unpack(string part, byte[] data)
    {
        if (part == "snapshot")
            Snapshot = data;
        else
            Now = FromJson<State>(data);
    }

    public bool IsWon => Now.Wave >= Now.Waves.Count;
    public bool HasRoom => !IsWon && Now.Party.Count < MostPlayers;

    /// <summary>Players, then helpers in the places that are left. Whoever comes next takes the first of these.</summary>
    public List<BattleGetInfoPartyResponseData> Seats => [.. Now.Party, .. Now.Helpers.Skip(Now.Party.Count - 1)];

    /// <summary>Anybody who has ever fought in it, also a helper whose place was taken.</summary>
    public BattleGetInfoPartyResponseData? Find(string? userId) =>
        Now.Party.Concat(Now.Helpers).FirstOrDefault(party => party.user_id == userId);

    /// <summary>He has joined, and has neither given up nor been paid.</summary>
    public bool HasMember(string userId) => !Now.Gone.Contains(userId) && Now.Party.Exists(party => party.user_id == userId);

    /// <summary>Whoever was paid still talks with the others about the result.</summary>
    public bool MayTalk(string userId) => IsWon ? Now.Party.Exists(party => party.user_id == userId) : HasMember(userId);

    public BattleGetInfoPartyResponseData PartyOf(string userId) =>
        Now.Party.Find(party => party.user_id == userId) ?? throw new Refusal("you do not take part in this battle");

    public sealed class State
    {
        public string QuestId = "",
            Host = "",
            RoomType = "",
            Kind = "";
        public string? Schedule;

        /// <summary>Its host has been in the room, or was given up.</summary>
        public bool IsLed;

        /// <summary>Its last player has left the room, and none has come back yet.</summary>
        public bool IsDeserted;
        public long Started;

        /// <summary>How many waves are done.</summary>
        public int Wave;

        /// <summary>Whom its members have called for help: friends, the guild, everybody, or the ids of groups.</summary>
        public HashSet<string> Called = [];

        /// <summary>Those of the party who came to help their friends or their guild.</summary>
        public HashSet<string> Favours = [];
        public List<BattleGetInfoWaveResponseData> Waves = [];

        /// <summary>Everybody who ever took part, in the order in which they came; a place is never given again.</summary>
        public List<BattleGetInfoPartyResponseData> Party = [];

        /// <summary>One for each place but the first; none where players want to be alone.</summary>
        public List<BattleGetInfoPartyResponseData> Helpers = [];

        /// <summary>What the enemies are worth to each player.</summary>
        public int CharacterExp,
            Gold;
        public int SnapshotSize;
        public HashSet<string> Gone = [];

        /// <summary>Those of them who went before it was won.</summary>
        public HashSet<string> GivenUp = [];

        /// <summary>How often each has paid to get up, and how often he is known to have done so.</summary>
        public Dictionary<string, int> Continues = [],
            Risen = [];
        public Score Score = new();
    }

    /// <summary>What the host has told of the waves so far.</summary>
    public sealed class Score
    {
        public int MaxDamage,
            Hp,
            MaxHp,
            Bonus,
            Combo;

        /// <summary>In milliseconds.</summary>
        public int ElapsedTime;
        public string? MaxDamageUser,
            TotalDamageUser;
        public long TotalDamage;
        public Dictionary<string, long> TotalDamages = [];
        public Dictionary<string, (int MaxDamage, int Points)> Users = [];
    }
}
