/*
 * Turns server records from many sources into rewards through one shared method, Convert. Each
 * public method only chooses the last kind that its source fills in completely, and whether later
 * kinds become bare rewards or null; a few then adjust the result. Convert reads the kind from its
 * string, looks up weapons, characters, items and emblems in the data managers of Works, and
 * passes the result through Named, which sets the kind and the name. Callers must expect null,
 * both for a missing record and for a refused kind.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Makes a reward of the server's record. Which kinds of reward may appear depends on where it comes from.</summary>
public class RewardDtoConverter
{
    /// <summary>
    /// With EMBLEM as the last kind, this is the one source whose emblems are looked up; the others
    /// stop at an earlier kind.
    /// </summary>
    public Reward? ConvertRewardSetRewardsResponse(RewardDto? reward) => Convert(reward, RewardType.EMBLEM, bare: false);

    public Reward? ConvertEventGachaRewardsResponse(EventGachaPrizeRewardsMasterResponseData? reward) =>
        Convert(reward, RewardType.WEAPON_BOX_EXPAND);

    public Reward? ConvertLogincampaginRewardResponse(LoginCampaignDisplayRewardsMasterResponseData? reward) =>
        Convert(reward, RewardType.WEAPON_BOX_EXPAND, bare: false);

    public Reward? ConvertQuestLootResponse(QuestLootMasterResponseData? reward) => Convert(reward, RewardType.CHANGE_CHARACTER);

    public Reward? ConvertQuestOnceRewardsResponse(QuestOnceRewardsMasterResponseData? reward) =>
        Convert(reward, RewardType.CHANGE_CHARACTER);

    public Reward? ConvertExchangeRewardsResponse(ExchangeRewardsMasterResponseData? reward) =>
        Convert(reward, RewardType.WEAPON_BOX_EXPAND);

    public Reward? ConvertTrophyRewardsResponse(MissionRewardsMasterResponseData? reward) => Convert(reward, RewardType.WEAPON_BOX_EXPAND);

    public Reward? ConvertHuntRewardResponse(HuntMatchingRateRewardDisplayRewardsMasterResponseData? reward) =>
        Convert(reward, RewardType.WEAPON_BOX_EXPAND, bare: false);

    public Reward? ConvertGachaBonusRewardResponse(GachaRewardsMasterResponseData? reward)
    {
        // The record's own description wins, then that of the item, then empty text. When the
        // conversion gave null, the assignment is skipped together with its right side, so reward
        // is not null wherever it is read there.
        var converted = Convert(reward, RewardType.WEAPON_BOX_EXPAND, bare: false);
        converted?.Description = reward!.description ?? converted.Item?.Description ?? "";
        return converted;
    }

    /// <summary>A happy box holds points and stones, nothing else.</summary>
    public Reward? ConvertHappyBoxRewardsResponse(HappyBoxRewardsMasterResponseData? reward)
    {
        // A null record goes to Convert as well, which returns null without logging; a kind other
        // than these two is logged by Refuse.
        if (reward is null || Utility.RewardTypeStringToEnum(reward.reward_type) is RewardType.POINT or RewardType.STONE)
            return Convert(reward, RewardType.STONE);
        return Refuse(reward);
    }

    /// <summary>A weapon gives back more the more often its limit was broken; stones alone stay the same.</summary>
    public Reward? ConvertDissolveRewardsResponse(WeaponRewardsMasterResponseData? reward, IUserWeaponData weapon)
    {
        // A character is caught before Convert, so it keeps only its kind: nobody is looked up,
        // and Quantity stays 0.
        if (reward is not null && Utility.RewardTypeStringToEnum(reward.reward_type) == RewardType.CHARACTER)
            return Named(new() { RewardType = RewardType.CHARACTER });
        var converted = Convert(reward, RewardType.WEAPON_BOX_EXPAND);
        // One share for the weapon itself and one for each broken limit: with LimitBreak 2, a
        // quantity of 100 becomes 300. With LimitBreak 0 it stays 100.
        if (converted is { RewardType: not RewardType.STONE })
            converted.Quantity *= weapon.LimitBreak + 1;
        return converted;
    }

    /// <param name="last">Kinds up to this one are complete.</param>
    /// <param name="bare">The rest become rewards that only have their kind; otherwise none.</param>
    static Reward? Convert(RewardDto? reward, RewardType last, bool bare = true)
    {
        if (reward is null)
            return null;
        var type = Utility.RewardTypeStringToEnum(reward.reward_type);
        // An unreadable kind is logged, whereas a readable one beyond the limit, handled next, is
        // not.
        if (type == RewardType.NONE)
            return Refuse(reward);
        // Compares by the order in which RewardType declares its kinds, so moving or inserting a
        // kind there changes what every source accepts. With WEAPON_BOX_EXPAND as the limit, a
        // weapon is complete, but an emblem is bare or null.
        if (type > last)
            return !bare ? null : Named(new() { RewardType = type });
        // Characters, changes of character and emblems count as 1 whatever the record says, and a
        // weapon as at least 1, so a quantity of 0 becomes 1. Other kinds take the quantity as it
        // comes. In a change, Character is the one after it.
        return Named(
            type switch
            {
                RewardType.POINT => new()
                {
                    PointType = Utility.PointTypeStringToEnum(reward.type),
                    Min = reward.min,
                    Max = reward.max,
                    Quantity = reward.quantity,
                },
                RewardType.CHARACTER => new()
                {
                    Character = Works.CharacterDataManager.GetData(reward.character_id),
                    Quantity = 1,
                    Level = reward.level,
                },
                RewardType.ITEM => new()
                {
                    Item = Works.ItemDataManager.GetData(reward.item_id),
                    PointType = Utility.PointTypeStringToEnum(reward.type),
                    Min = reward.min,
                    Max = reward.max,
                    Quantity = reward.quantity,
                },
                RewardType.STONE => new() { Quantity = reward.quantity, Description = reward.description },
                RewardType.WEAPON => new()
                {
                    Weapon = Works.WeaponDataManager.GetData(reward.weapon_id),
                    Quantity = Math.Max(1, reward.quantity),
                    Level = reward.level,
                },
                RewardType.WEAPON_BOX_EXPAND => new()
                {
                    Weapon = Works.WeaponDataManager.GetData(reward.weapon_id),
                    Quantity = reward.quantity,
                },
                RewardType.CHANGE_CHARACTER => new()
                {
                    Character = Works.CharacterDataManager.GetData(reward.after_character_id),
                    BeforeCharacter = Works.CharacterDataManager.GetData(reward.before_character_id),
                    Quantity = 1,
                },
                _ => new Reward { Emblem = Works.EmblemDataManager.GetData(reward.emblem_id), Quantity = 1 },
            },
            type
        );
    }

    static Reward Named(Reward reward, RewardType? type = null)
    {
        // The kind must be set before the name, because GetRewardName picks the name by
        // RewardType. Without a type argument the reward keeps the kind it came with.
        reward.RewardType = type ?? reward.RewardType;
        reward.Name = Works.RewardDataManager.GetRewardName(reward);
        return reward;
    }

    static Reward? Refuse(RewardDto reward)
    {
        Log.Error("Invalid RewardType : " + reward.reward_type);
        return null;
    }
}
