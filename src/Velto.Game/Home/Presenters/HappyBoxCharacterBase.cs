namespace Velto;

/// <summary>Base of the groups that stand by the daily box, side by side.</summary>
public abstract class HappyBoxCharacterBase : PresentingCharacter
{
    protected const float Floor = 220;
    const float Apart = 330,
        Room = 760;

    [Scene]
    Template<Presenter> _characterTemplate;

    protected readonly List<HappyBoxCharacterLoadInfo> _infoList = [];

    protected virtual CommonAnimType[] LoadMotions => [];

    /// <param name="callback">Whether all have come.</param>
    public virtual void Setup(HappyBoxDisplayData data, IHappyBoxCharacterGroupData? characterGroupData, Action<bool>? callback)
    {
        var people = characterGroupData?.CharacterList.FindAll(static person => person.NpcData is not null) ?? [];
        var step = Math.Min(Apart, Room / Math.Max(1, people.Count - 1));
        foreach (var person in people)
        {
            var place = _characterTemplate.Create(Object);
            place.Object.Offset = new((_infoList.Count - (people.Count - 1) / 2f) * step, Floor);
            _infoList.Add(new(person, place));
        }
        Run(LoadCharacters(callback));
    }

    protected virtual async Routine LoadCharacters(Action<bool>? callback)
    {
        foreach (var loading in _infoList.ConvertAll(info => Run(LoadCharacter(info.happyBoxCharacterData, info.anchor))))
            await loading;
        callback?.Invoke(_infoList.TrueForAll(static info => info.characterController is not null));
    }

    Routine LoadCharacter(IHappyBoxCharacterData person, Presenter place)
    {
        var npc = person.NpcData;
        string?[] motions =
        [
            person.MessageMotionId,
            person.StandbyMotionId,
            "idle2_loop",
            .. LoadMotions.Select(static motion => motion.ToString().ToLowerInvariant()),
        ];
        return place.Load(
            CoreCharaCreateInfo.CreateHumanoidInfo(
                npc.AssetId,
                npc.SkeletonType,
                Rarity.ALL,
                0,
                WeaponUtil.GetSpecialSkillWeaponAssetId(person.WeaponCategory, Rarity.ALL) ?? "",
                person.WeaponCategory,
                CharacterAssetUtility.ResolveCommonClipNameList(
                    motions.OfType<string>().Where(static motion => motion.Length > 0).Distinct(),
                    npc.SkeletonType
                ),
                IdleType.IDLE2
            )
        );
    }

    protected static void Enter(HappyBoxCharacterLoadInfo info)
    {
        var (person, place) = info;
        place.Show();
        place.Act(person.StandbyMotionId, person.StandbyFace);
        place.CreateAppearEffect();
    }
}
