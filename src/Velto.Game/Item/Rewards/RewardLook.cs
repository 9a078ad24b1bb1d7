namespace Velto;

/// <summary>Whose frame a reward's picture has.</summary>
public enum RewardFrame
{
    THING,
    WEAPON,
    PERSON,
}

/// <summary>The popup that announces a reward.</summary>
public enum RewardNews
{
    GAIN,
    CHANGED_PERSON,
    EMBLEM,
}

/// <summary>What a reward is called, and how it is shown and announced. Each kind is described here and nowhere else.</summary>
/// <param name="Picture">Loaded from the game's files.</param>
/// <param name="Sign">Built in; in place of a picture.</param>
public readonly record struct RewardLook(
    string? Name,
    RewardFrame Frame,
    LoadAssetBundleInfo? Picture = null,
    Sprite? Sign = null,
    RewardNews News = RewardNews.GAIN
)
{
    /// <summary>People and weapons fill their frames, so that they look as large as things do when they are smaller.</summary>
    public RewardThumbSize LargeSize => Frame == RewardFrame.THING ? RewardThumbSize.SIZE_240 : RewardThumbSize.SIZE_210;

    public static RewardLook Of(IReward reward) =>
        reward.RewardType switch
        {
            RewardType.NONE => new(null, RewardFrame.THING),
            RewardType.POINT => OfPoint(reward.PointType),
            RewardType.CHARACTER => new(reward.Character?.Name, RewardFrame.PERSON, Face(reward.Character)),
            RewardType.ITEM => new(reward.Item?.Name, RewardFrame.THING, Thing(reward.Item?.AssetId)),
            RewardType.STONE => new(I18nHelper.Get("STONE"), RewardFrame.THING, Thing(VeltoConfig.STONE_ASSET_ID)),
            RewardType.WEAPON => new(reward.Weapon?.BaseName, RewardFrame.WEAPON, Thing(reward.Weapon?.AssetId)),
            RewardType.WEAPON_BOX_EXPAND => new(
                I18nHelper.Get("REWARD_WEAPON_LIMIT_BREAK"),
                RewardFrame.THING,
                Thing(VeltoConfig.WEAPON_BOX_EXPAND_ASSET_ID)
            ),
            RewardType.CHANGE_CHARACTER => new(
                reward.Character?.Name,
                RewardFrame.PERSON,
                Face(reward.Character),
                News: RewardNews.CHANGED_PERSON
            ),
            RewardType.EMBLEM => new(
                reward.Emblem?.Name,
                RewardFrame.THING,
                reward.Emblem is { } emblem ? ABInfoResolver.GetEmblemInfo(emblem.AssetId) : null,
                News: RewardNews.EMBLEM
            ),
        };

    /// <summary>The others are limits and ranks, which nobody is given.</summary>
    static RewardLook OfPoint(PointType type) =>
        type switch
        {
            PointType.GOLD => new(I18nHelper.Get("END"), RewardFrame.THING, Sign: ItemContentsReference.Default.GetGoldTexture()),
            PointType.GACHA_TICKET => new(
                I18nHelper.Get("TICKET_GACHA"),
                RewardFrame.THING,
                Sign: ItemContentsReference.Default.GetTicketTexture()
            ),
            PointType.STAMINA => new(I18nHelper.Get("STAMINA"), RewardFrame.THING, Sign: ItemContentsReference.Default.GetStaminaTexture()),
            _ => new(null, RewardFrame.THING, Sign: Sprite.Named("missing")),
        };

    static LoadAssetBundleInfo? Thing(string? assetId) =>
        string.IsNullOrEmpty(assetId) ? null : ABInfoResolver.GetPropItemThumbInfo(assetId);

    static LoadAssetBundleInfo? Face(ICharacterData? character) =>
        character is null ? null : ABInfoResolver.GetCharaFaceupThumbInfo(character.AssetId, 0);
}
