namespace Velto.Server;

/// <summary>A long table at the end of the lantern pier, and a rope.</summary>
public sealed class Guild : Document
{
    public State Now = new();

    internal override IEnumerable<(string Part, byte[] Data)> Pack() => [("guild", ToJson(Now))];

    internal override void Unpack(string part, byte[] data) => Now = FromJson<State>(data);

    public sealed class State
    {
        public string SearchId = "",
            Name = "",
            Description = "",
            Emblem = "";
        public int Level = 1,
            Gold,
            TotalGold,
            TaxRate;
        public bool AutoApprove;

        /// <summary>Members and what they are: "leader", "sub_leader" or "normal".</summary>
        public Dictionary<string, string> Members = [];
        public HashSet<string> Applicants = [];
        public long Created,
            Updated,
            NameUpdated,
            BoostUpdated;

        /// <summary>When Spring Tide begins, by the player's clock.</summary>
        public List<int>? BoostHours;

        /// <summary>The same in older guilds, as moments of 1970.</summary>
        public List<long> BoostStarts = [];
        public Dictionary<string, long> Materials = [];
    }

    public string Leader => Now.Members.First(member => member.Value == "leader").Key;
}
