namespace Velto;

/// <summary>One draw as the hall shows it: its rewards in order, and which of them is being shown.</summary>
public class GachaFacilityModel
{
    /// <summary>What lies in the player's hands.</summary>
    public class Reward
    {
        public bool IsNew;
        public string Name { get; set; } = "";
        public string AssetId { get; set; } = "";
        public Rarity Rarity { get; set; }
        public RewardType Type { get; set; }
        public PointType PointType { get; set; }
    }

    /// <summary>Who comes with it.</summary>
    public class Character : Reward
    {
        public string Skeleton { get; set; } = "";
    }

    public class GachaData
    {
        public Character? Character { get; set; }
        public Reward Reward { get; set; } = new();

        /// <summary>Somebody comes with the reward.</summary>
        public bool IsVisible { get; set; }
    }

    readonly List<GachaData> _drawResultData = [];
    readonly int _gachaNum;
    int _currentGachaNum;

    public GachaFacilityModel(IGachaRewardData[] rewardData)
    {
        _gachaNum = rewardData.Length;
        foreach (var reward in rewardData)
            _drawResultData.Add(reward.PointType is PointType.GOLD or PointType.GACHA_TICKET ? Points(reward) : Thing(reward));
    }

    public List<GachaData> DrawResultData => _drawResultData;
    public int GachaNum => _gachaNum;
    public int CurrentGachaNum
    {
        get => _currentGachaNum;
        set => _currentGachaNum = value;
    }
    public bool EnableContinueGachaAnimation => _currentGachaNum < _gachaNum;

    public GachaData? CurrentGachaContentData => Current(nameof(CurrentGachaContentData));
    public Reward? CurrentGachaRewardData => Current(nameof(CurrentGachaRewardData))?.Reward;
    public Character? CurrentGachaCharacterData => CurrentGachaContentData?.Character;
    public bool IsVisibleCharacter => Current(nameof(IsVisibleCharacter)) is { IsVisible: true };

    /// <summary>There are no made-up draws in the game.</summary>
    public List<GachaData>? CreateDummyData(int drawCount, RewardType rewardType, Race race) => null;

    GachaData? Current(string asked)
    {
        if (_currentGachaNum >= 0 && _currentGachaNum < _drawResultData.Count)
            return _drawResultData[_currentGachaNum];
        Log.Error($"invalid {asked}. {_currentGachaNum}");
        return null;
    }

    static GachaData Points(IGachaRewardData reward)
    {
        var unit = I18nHelper.Get(reward.PointType == PointType.GACHA_TICKET ? "GACHA_TICKET" : "END");
        return new()
        {
            Reward = new()
            {
                Name = RewardListItem.WithQuantity(unit, reward.Quantity),
                Type = RewardType.POINT,
                PointType = reward.PointType,
                IsNew = reward.IsNew,
            },
        };
    }

    static GachaData Thing(IGachaRewardData reward)
    {
        var data = new GachaData();
        if (reward.WeaponReward is { } weapon)
            data.Reward = new()
            {
                Name = weapon.BaseName,
                AssetId = weapon.AssetId,
                Rarity = weapon.Rarity,
                Type = RewardType.WEAPON,
            };
        else if (reward.ItemReward is { } item)
            data.Reward = new()
            {
                Name = item.Name,
                AssetId = item.AssetId,
                Rarity = item.Rarity,
                Type = RewardType.ITEM,
            };
        data.Reward.IsNew = reward.IsNew;
        if (reward.CharacterReward is not { } character)
            return data;
        data.Character = new()
        {
            Name = character.Name,
            AssetId = character.AssetId,
            Skeleton = character.SkeletonType,
            Rarity = character.Rarity,
        };
        data.IsVisible = true;
        return data;
    }
}
