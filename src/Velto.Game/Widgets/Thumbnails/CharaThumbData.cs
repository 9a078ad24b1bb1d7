namespace Velto;

/// <summary>What a character's thumbnail shows.</summary>
public class CharaThumbData
{
    public enum Size
    {
        NONE = 0,
        SIZE_90 = 90,
        SIZE_130 = 130,
        SIZE_140 = 140,
        SIZE_180 = 180,
        SIZE_210 = 210,
        SIZE_240 = 240,
    }

    public enum Mode
    {
        NONE,
        LEVEL,
        LIMITBREAK,
        TOTAL_POWER,
        P_ATTACK,
        P_DEFENCE,
        HP,
        M_ATTACK,
        M_DEFENCE,
    }

    public Size size;
    public Mode mode;
    public string id = "",
        assetId = "",
        skeletonType = "";
    public Rarity rare;
    public Attribute attr;
    public int lv,
        limitBreak;
    public IParameterData? param;
    public int totalPower;
    public bool isExpBoost;

    public CharaThumbData() { }

    public CharaThumbData(IUserCharacterData data)
    {
        Take(data);
        limitBreak = data.LimitBreak;
        isExpBoost = data.IsExpBoostCharacter;
    }

    public CharaThumbData(IUserCharacterData data, Size size, Mode mode) => SetValue(data, size, mode);

    public CharaThumbData(IUserCharacterData data, Size size, Sortkey sortKey) => SetValue(data, size, ResolveTypeFromSortKey(sortKey));

    public CharaThumbData(ICharacterData data) => Take(data);

    void Take(ICharacterData data)
    {
        id = data.CharacterId;
        assetId = data.AssetId;
        skeletonType = data.SkeletonType;
        rare = data.Rarity;
        attr = data.Attribute;
    }

    public void SetValue(IUserCharacterData data, Size size, Mode mode)
    {
        Take(data);
        lv = data.Level;
        limitBreak = data.LimitBreak;
        param = data.Param;
        totalPower = data.TotalPower;
        isExpBoost = data.IsExpBoostCharacter;
        this.size = size;
        this.mode = mode;
    }

    public void SetValue(ICharacterData data, int level)
    {
        Take(data);
        lv = level;
    }

    /// <summary>The thumbnail shows what the list is sorted by.</summary>
    public static Mode ResolveTypeFromSortKey(Sortkey key) =>
        key switch
        {
            Sortkey.TOTAL_POWER => Mode.TOTAL_POWER,
            Sortkey.ATTACK => Mode.P_ATTACK,
            Sortkey.DEFENSE => Mode.P_DEFENCE,
            Sortkey.HP => Mode.HP,
            Sortkey.MAGIC_ATTACK => Mode.M_ATTACK,
            Sortkey.MAGIC_DEFENSE => Mode.M_DEFENCE,
            Sortkey.LIMIT_BREAK => Mode.LIMITBREAK,
            _ => Mode.LEVEL,
        };

    public bool CheckData()
    {
        if (!string.IsNullOrEmpty(assetId))
            return true;
        Log.Error("assetId is null");
        return false;
    }
}
