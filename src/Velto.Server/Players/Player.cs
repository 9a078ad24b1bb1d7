namespace Velto.Server;

/// <summary>One player's whole state. What the client asks for by "user.get..." is kept as the very records that it gets.</summary>
public sealed partial class Player : Document
{
    static readonly VeltoApiSerializer Serializer = new();

    public UserGetBaseResponseDto Base = new();
    public UserGetStoneResponseDto Stones = new();
    public UserGetOptionResponseDto Option = new();
    public UserGetBattleResponseDto Battle = new();
    public UserGetLabyrinthResponseDto Labyrinth = new();
    public List<UserGetItemListResponseData> Items = [];
    public List<UserGetWeaponListResponseData> Weapons = [];
    public List<UserGetCharacterListResponseData> Characters = [];
    public List<UserGetDeckListResponseData> Decks = [];
    public List<UserGetPointListResponseData> Points = [];
    public List<UserGetQuestListResponseData> Quests = [];
    public List<UserGetExchangeListResponseData> Exchanges = [];
    public List<UserGetMissionListResponseData> Missions = [];
    public List<UserGetGachaListResponseData> Gachas = [];
    public List<UserGetEventSchedulePointListResponseData> EventPoints = [];
    public List<UserGetEventAchievementListResponseData> EventAchievements = [];
    public List<UserGetEventGachaSetListResponseData> EventGachas = [];
    public List<UserGetStepGachaSetGroupListResponseData> StepGachas = [];
    public List<UserGetHuntMatchingRateListResponseData> HuntRates = [];
    public List<UserGetHappyBoxListResponseData> HappyBoxes = [];
    public List<UserGetPhraseListResponseData> Phrases = [];
    public List<UserGetTutorialListResponseData> Tutorials = [];
    public List<UserGetWarehouseListResponseData> Warehouses = [];
    public List<UserGetBlacklistListResponseData> Blacklist = [];
    public List<UserGetWeaponBookListResponseData> WeaponBook = [];
    public List<UserGetCharacterBookListResponseData> CharacterBook = [];

    /// <summary>What only the services know.</summary>
    public PlayerNotes Notes = new();

    /// <summary>He wants to hear nothing of that player.</summary>
    public bool Refuses(string userId) => Blacklist.Exists(each => each.blacklist_user_id == userId);

    static readonly Dictionary<string, Slot> Slots = new Slot[]
    {
        new Slot<UserGetBaseResponseDto>(p => p.Base, (p, r) => p.Base = r),
        new Slot<UserGetStoneResponseDto>(p => p.Stones, (p, r) => p.Stones = r),
        new Slot<UserGetOptionResponseDto>(p => p.Option, (p, r) => p.Option = r),
        new Slot<UserGetBattleResponseDto>(p => p.Battle, (p, r) => p.Battle = r),
        new Slot<UserGetLabyrinthResponseDto>(p => p.Labyrinth, (p, r) => p.Labyrinth = r),
        new Slot<UserGetItemResponseDto>(p => new() { list = [.. p.Items] }, (p, r) => p.Items = [.. r.list]),
        new Slot<UserGetWeaponResponseDto>(p => p.TellWeapons(), (p, r) => p.Weapons = [.. r.list]),
        new Slot<UserGetCharacterResponseDto>(p => new() { list = [.. p.Characters] }, (p, r) => p.Characters = [.. r.list]),
        new Slot<UserGetDeckResponseDto>(p => new() { list = [.. p.Decks] }, (p, r) => p.Decks = [.. r.list]),
        new Slot<UserGetPointResponseDto>(p => new() { list = [.. p.Points] }, (p, r) => p.Points = [.. r.list]),
        new Slot<UserGetQuestResponseDto>(p => new() { list = [.. p.Quests] }, (p, r) => p.Quests = [.. r.list]),
        new Slot<UserGetExchangeResponseDto>(p => new() { list = [.. p.Exchanges] }, (p, r) => p.Exchanges = [.. r.list]),
        new Slot<UserGetMissionResponseDto>(p => new() { list = [.. p.Missions] }, (p, r) => p.Missions = [.. r.list]),
        new Slot<UserGetGachaResponseDto>(p => new() { list = [.. p.Gachas] }, (p, r) => p.Gachas = [.. r.list]),
        new Slot<UserGetEventSchedulePointResponseDto>(p => new() { list = [.. p.EventPoints] }, (p, r) => p.EventPoints = [.. r.list]),
        new Slot<UserGetEventAchievementResponseDto>(
            p => new() { list = [.. p.EventAchievements] },
            (p, r) => p.EventAchievements = [.. r.list]
        ),
        new Slot<UserGetEventGachaSetResponseDto>(p => new() { list = [.. p.EventGachas] }, (p, r) => p.EventGachas = [.. r.list]),
        new Slot<UserGetStepGachaSetGroupResponseDto>(p => new() { list = [.. p.StepGachas] }, (p, r) => p.StepGachas = [.. r.list]),
        new Slot<UserGetHuntMatchingRateResponseDto>(p => new() { list = [.. p.HuntRates] }, (p, r) => p.HuntRates = [.. r.list]),
        new Slot<UserGetHappyBoxResponseDto>(p => new() { list = [.. p.HappyBoxes] }, (p, r) => p.HappyBoxes = [.. r.list]),
        new Slot<UserGetPhraseResponseDto>(p => new() { list = [.. p.Phrases] }, (p, r) => p.Phrases = [.. r.list]),
        new Slot<UserGetTutorialResponseDto>(p => new() { list = [.. p.Tutorials] }, (p, r) => p.Tutorials = [.. r.list]),
        new Slot<UserGetWarehouseResponseDto>(p => new() { list = [.. p.Warehouses] }, (p, r) => p.Warehouses = [.. r.list]),
        new Slot<UserGetBlacklistResponseDto>(p => new() { list = [.. p.Blacklist] }, (p, r) => p.Blacklist = [.. r.list]),
        new Slot<UserGetWeaponBookResponseDto>(p => new() { list = [.. p.WeaponBook] }, (p, r) => p.WeaponBook = [.. r.list]),
        new Slot<UserGetCharacterBookResponseDto>(p => new() { list = [.. p.CharacterBook] }, (p, r) => p.CharacterBook = [.. r.list]),
    }.ToDictionary(slot => slot.Endpoint);

    /// <summary>The endpoints that are answered from a player's state as it stands.</summary>
    internal static IEnumerable<string> SlotEndpoints => Slots.Keys;

    internal ApiRecord Answer(string endpoint) => Slots[endpoint].Get(this);

    /// <summary>Paid and left, but an idea waits for his choice: he may never have seen the result that told of it.</summary>
    internal UserGetBattleResponseDto? UndecidedBattle() =>
        Battle.battle_id != null || Notes.Idea is not { } idea || !Weapons.Exists(weapon => weapon.user_weapon_id == idea.Weapon)
            ? null
            : new()
            {
                status = "win",
                battle_id = Notes.IdeaBattle,
                room_type = "solo",
                battle_type = "nomal",
                pallo_status = "disconnect",
                skill_flash = new()
                {
                    user_weapon_id = idea.Weapon,
                    hit_skill_id = idea.Skill,
                    character_id = Notes.IdeaCharacter,
                    is_overwrite = true,
                },
            };

    internal override IEnumerable<(string Part, byte[] Data)> Pack() =>
        Slots.Values.Select(slot => (slot.Endpoint, Serializer.Get(slot.Type).Pack(slot.Get(this)))).Append(("notes", ToJson(Notes)));

    internal override void Unpack(string part, byte[] data)
    {
        if (part == "notes")
            Notes = FromJson<PlayerNotes>(data);
        else if (Slots.TryGetValue(part, out var slot))
            slot.Set(this, (ApiRecord)Serializer.Get(slot.Type).Unpack(data));
    }

    /// <summary>One "user.get..." endpoint and where its record lies.</summary>
    abstract class Slot(Type type)
    {
        public Type Type { get; } = type;

        /// <remarks>UserGetBaseResponseDto answers "user.getBase".</remarks>
        public string Endpoint { get; } = $"user.get{type.Name["UserGet".Length..^"ResponseDto".Length]}";
        public abstract ApiRecord Get(Player player);
        public abstract void Set(Player player, ApiRecord record);
    }

    sealed class Slot<T>(Func<Player, T> get, Action<Player, T> set) : Slot(typeof(T))
        where T : ApiRecord
    {
        public override ApiRecord Get(Player player) => get(player);

        public override void Set(Player player, ApiRecord record) => set(player, (T)record);
    }
}
