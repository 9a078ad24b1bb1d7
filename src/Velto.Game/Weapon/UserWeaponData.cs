/*
 * Carries a weapon's master data, through its base class, together with what its owner has made of
 * it. Most members are plain values that the converter and the weapon manager fill in by object
 * initialisers; the name, the joined skill list and the two growth checks are worked out on each
 * read. The copy constructor mixes new objects with shared ones, so a copy isn't fully
 * independent. Equality rests on the id alone.
 */
namespace Velto;

/// <inheritdoc cref="IUserWeaponData"/>
public class UserWeaponData : WeaponData, IUserWeaponData
{
    public string UserWeaponId { get; set; } = "";
    public int MaxLevel { get; set; }
    /// <summary>
    /// Counts from the start of the current level, whereas TotalExp holds the whole sum from the
    /// server.
    /// </summary>
    public int Exp { get; set; }
    /// <summary>
    /// A fraction in spite of its name: the converter stores 30 of 120 as 0.25, and 1 when the
    /// level has no range.
    /// </summary>
    public float ExpPercentage { get; set; }
    public int MaxExp { get; set; }
    public int TotalExp { get; set; }
    public int MaxTotalExp { get; set; }
    public IParameterData Param { get; set; } = null!;
    public int LimitBreak { get; set; }
    public int Evolution { get; set; }
    /// <summary>
    /// May be null or empty, both meaning no such skill: the copy constructor turns an empty list
    /// into null, while SetActiveSkills leaves it empty.
    /// </summary>
    public List<IUserWeaponSkillData>? ChainSkillList { get; set; }
    public List<IUserWeaponSkillData>? ChargeSkillList { get; set; }
    public IUserWeaponSkillData? PassiveSkill { get; set; }
    public IUserWeaponSkillData? SkillFlash { get; set; }
    public bool IsLock { get; set; }
    public bool IsInstalled { get; set; }
    public int Level { get; set; }
    public int TotalPower { get; set; }
    public long CreateTime { get; set; }
    public long UpdateTime { get; set; }
    public int[]? SkillTreeIds { get; set; }
    public List<ISkillTree>? SkillTreeNodes { get; set; }
    public int Liberation { get; set; }

    /// <summary>Of the player's own weapons: what their trees would bring back, with its old level.</summary>
    public List<IUserWeaponSkillData> ForgottenSkills { get; init; } = [];

    public UserWeaponData() { }

    /// <summary>
    /// The growth members keep their defaults, and Param stays null until the caller sets it.
    /// </summary>
    public UserWeaponData(IWeaponData source)
        : base(source) { }

    public UserWeaponData(IUserWeaponData? source)
        : base(source)
    {
        if (source is null)
            return;
        UserWeaponId = source.UserWeaponId;
        MaxLevel = source.MaxLevel;
        Exp = source.Exp;
        ExpPercentage = source.ExpPercentage;
        MaxExp = source.MaxExp;
        TotalExp = source.TotalExp;
        MaxTotalExp = source.MaxTotalExp;
        Param = new ParameterData(source.Param);
        LimitBreak = source.LimitBreak;
        Evolution = source.Evolution;
        ChainSkillList = source.ChainSkillList is { Count: > 0 }
            ? [.. source.ChainSkillList.Select(each => new UserWeaponSkillData(each))]
            : null;
        ChargeSkillList = source.ChargeSkillList is { Count: > 0 }
            ? [.. source.ChargeSkillList.Select(each => new UserWeaponSkillData(each))]
            : null;
        PassiveSkill = source.PassiveSkill;
        SkillFlash = new UserWeaponSkillData(source.SkillFlash);
        IsLock = source.IsLock;
        IsInstalled = source.IsInstalled;
        Level = source.Level;
        TotalPower = source.TotalPower;
        CreateTime = source.CreateTime;
        SkillTreeIds = source.SkillTreeIds is null ? null : [.. source.SkillTreeIds];
        // Shared with the source, unlike the ids above: a node changed through the copy changes
        // there too.
        SkillTreeNodes = source.SkillTreeNodes;
        Liberation = source.Liberation;
    }

    /// <summary>
    /// The latest stage with a name wins: a liberated weapon without a liberated name falls back to
    /// the evolved name, if it has evolved, and then to the base name.
    /// </summary>
    public string Name =>
        Liberation == 1 && LiberateName.IsNotNullOrEmpty() ? LiberateName
        : Evolution == 1 && EvolutionName.IsNotNullOrEmpty() ? EvolutionName
        : BaseName;

    /// <summary>Its chain skills, then its charge skills.</summary>
    public List<IUserWeaponSkillData> UserWeaponSkillList => [.. ChainSkillList ?? [], .. ChargeSkillList ?? []];

    /// <summary>
    /// Asks the manager anew on each read, so the answer follows the player's items and gold while
    /// the weapon stays the same.
    /// </summary>
    public bool CanEvolution => ServiceContainer.WorkManager.UserWeaponDataManager.CanEvolve(EvolutionUserConsumptionSetId, Rarity);
    public bool CanLiberation => ServiceContainer.WorkManager.UserWeaponDataManager.CanLiberation(LiberateUserConsumptionSetId);

    /// <summary>Owned weapons are the same by their id.</summary>
    public override bool Equals(object? obj) => obj is UserWeaponData { UserWeaponId: { Length: > 0 } id } && id == UserWeaponId;

    /// <summary>
    /// Uses the same id as Equals, so the id must not change while the weapon is in a hash set or
    /// is a dictionary key.
    /// </summary>
    public override int GetHashCode() => (UserWeaponId ?? "").GetHashCode();

    public override string ToString() =>
        $"{base.ToString()}[UserWeaponData: UserWeaponId={UserWeaponId}, Name={Name}, MaxLevel={MaxLevel}, "
        + $"Exp={Exp}, ExpPercentage={ExpPercentage}, MaxExp={MaxExp}, TotalExp={TotalExp}, "
        + $"MaxTotalExp={MaxTotalExp}, Param={Param}, LimitBreak={LimitBreak}, Evolution={Evolution}, "
        + $"ChainSkillList={ChainSkillList}, ChargeSkillList={ChargeSkillList}, "
        + $"UserWeaponSkillList={UserWeaponSkillList}, PassiveSkill={PassiveSkill}, SkillFlash={SkillFlash}, "
        + $"IsLock={IsLock}, IsInstalled={IsInstalled}, Level={Level}, TotalPower={TotalPower}, "
        + $"CreateTime={CreateTime}, UpdateTime={UpdateTime}, SkillTreeIds={SkillTreeIds}, Liberation={Liberation}]";
}
