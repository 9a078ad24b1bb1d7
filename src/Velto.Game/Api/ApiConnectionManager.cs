namespace Velto;

/// <summary>Has one connection for each feature's calls, for the whole run.</summary>
public class ApiConnectionManager : Component
{
    public PlatformApiConnection PlatformApiConnection { get; } = new();
    public MaintenanceApiConnection MaintenanceApiConnection { get; } = new();
    public StartUpMasterApiConnection StartUpMasterApiConnection { get; } = new();
    public SettingApiConnection SettingApiConnection { get; } = new();
    public StartUpUserApiConnection StartUpUserApiConnection { get; } = new();
    public ADVUserApiConnection ADVUserApiConnection { get; } = new();
    public GachaUserApiConnection GachaUserApiConnection { get; } = new();
    public MissionUserApiConnection MissionUserApiConnection { get; } = new();
    public ItemUserApiConnection ItemUserApiConnection { get; } = new();
    public WeaponUserApiConnection WeaponUserApiConnection { get; } = new();
    public CharacterUserApiConnection CharacterUserApiConnection { get; } = new();
    public QuestUserApiConnection QuestUserApiConnection { get; } = new();
    public PresentUserApiConnection PresentUserApiConnection { get; } = new();
    public TutorialUserApiConnection TutorialUserApiConnection { get; } = new();
    public PhraseUserApiConnection PhraseUserApiConnection { get; } = new();
    public FriendUserApiConnection FriendUserApiConnection { get; } = new();
    public ExchangeUserApiConnection ExchangeUserApiConnection { get; } = new();
    public ShopUserApiConnection ShopUserApiConnection { get; } = new();
    public ProfileUserApiConnection ProfileUserApiConnection { get; } = new();
    public ChatUserApiConnection ChatUserApiConnection { get; } = new();
    public DeckUserApiConnection DeckUserApiConnection { get; } = new();
    public BlackListUserApiConnection BlackListUserApiConnection { get; } = new();
    public NotificationUserApiConnection NotificationUserApiConnection { get; } = new();
    public LogincampaignApiConnection LogincampaignApiConnection { get; } = new();
    public BattleApiConnection BattleApiConnection { get; } = new();
    public BattleLabyrinthApiConnection BattleLabyrinthApiConnection { get; } = new();
    public BattleCommonApiConnection BattleCommonApiConnection { get; } = new();
    public BannerUserApiConnection BannerUserApiConnection { get; } = new();
    public OptionUserApiConnection OptionUserApiConnection { get; } = new();
    public EventUserApiConnection EventUserApiConnection { get; } = new();
    public NoticeUserApiConnection NoticeUserApiConnection { get; } = new();
    public HappyBoxUserApiConnection HappyBoxUserApiConnection { get; } = new();
    public WarehouseApiConnection WarehouseApiConnection { get; } = new();
    public GuildUserApiConnection GuildUserApiConnection { get; } = new();
    public LabyrinthMapUserApiConnection LabyrinthMapUserApiConnection { get; } = new();
}
