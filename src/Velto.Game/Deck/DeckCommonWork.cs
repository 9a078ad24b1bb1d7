using static Velto.GameState;

namespace Velto;

/// <summary>Builds good decks: which characters, which weapons, which skills in which order.</summary>
public class DeckCommonWork
{
    /// <summary>Of the party's worth. For less nobody is sent away: the next quests may want his attribute.</summary>
    const double LeastGainByNewcomers = 0.01;

    public string? GetLeaderCharacterId(IUserDeckData? userDeckData) =>
        userDeckData is { CharacterList.Length: > 0 } ? userDeckData.LeaderCharacterId : null;

    /// <summary>The deck with those of the characters who find a place in it, equipped.</summary>
    /// <inheritdoc cref="Recommend"/>
    public UserDeckData RecommendDeck(
        IUserDeckData deck,
        List<UserDeckCharacterData> characters,
        DeckImportantPoint point,
        Attribute attr,
        bool isOrderFixed
    )
    {
        var members = Recommend(characters, point, attr, isOrderFixed);
        if (attr == Attribute.ALL)
            members = Strongest([.. deck.CharacterList.Where(static chair => !string.IsNullOrEmpty(chair.CharacterId))], members, point);
        // Friends know the player by his leader's face: who stays in the party goes on leading it.
        var leader = members.Find(member => member.CharacterId == deck.LeaderCharacterId) ?? members[0];
        return new()
        {
            DeckId = deck.DeckId,
            DeckIndex = deck.DeckIndex,
            LeaderCharacterId = leader.CharacterId,
            // Who stays keeps his own chair, also beside an empty one.
            CharacterList = isOrderFixed ? [.. deck.CharacterList.Select(chair => members.Find(chair.IsEquals) ?? chair)] : [.. members],
        };
    }

    /// <summary>Gives the characters their weapons and skills, and leaves out who finds no place.</summary>
    /// <param name="isOrderFixed">Keeps the places; otherwise the best come first.</param>
    public List<IUserDeckCharacterData> Recommend(
        List<UserDeckCharacterData> characters,
        DeckImportantPoint point,
        Attribute attr,
        bool isOrderFixed
    )
    {
        var given = new HashSet<string>();
        foreach (var character in characters)
            SetDeckWeaponRecommend(point, attr, given, character);
        var order = isOrderFixed
            ? characters
            : characters
                .Select(character => Rate(character, point, attr))
                .OrderByDescending(static each => each.rating)
                .Select(static each => each.character);
        return WithSkills(attr, [.. order.Take(VeltoCommonSetting.deck.DECK_CHARACTER_MAX_COUNT)]);
    }

    List<IUserDeckCharacterData> WithSkills(Attribute attr, List<UserDeckCharacterData> members)
    {
        foreach (var member in members)
            SetSkills(attr, member);
        return [.. members];
    }

    /// <summary>The recommended party, unless those who sit there do as well with new weapons, or with those that they have.</summary>
    List<IUserDeckCharacterData> Strongest(
        List<IUserDeckCharacterData> seated,
        List<IUserDeckCharacterData> recommended,
        DeckImportantPoint point
    )
    {
        // An empty chair is filled in any case.
        if (seated.Count < recommended.Count)
            return recommended;
        var hasNewcomers = recommended.Exists(member => !seated.Exists(member.IsEquals));
        var equipped = hasNewcomers ? Recommend(ByStrength(), point, Attribute.ALL, isOrderFixed: false) : recommended;
        // Each takes what suits him best, which need not be the best for all of them.
        var stayed = Worth(equipped, point) < Worth(seated, point) ? WithSkills(Attribute.ALL, Copy()) : equipped;
        return Worth(recommended, point) < (1 + LeastGainByNewcomers) * Worth(stayed, point) ? stayed : recommended;

        List<UserDeckCharacterData> Copy() => [.. seated.Select(static member => new UserDeckCharacterData(member))];

        // The first has the pick of the weapons. If that went by chairs, the next press would hand them out anew.
        List<UserDeckCharacterData> ByStrength() =>
            [.. Copy().OrderByDescending(member => GetDeckImportantPointRating(point, member.Param))];
    }

    /// <summary>One member's weapons and skills. He keeps his weapons if they are worth more.</summary>
    /// <param name="held">What the others carry.</param>
    public UserDeckCharacterData RecommendEquipment(
        IUserDeckCharacterData member,
        HashSet<string> held,
        DeckImportantPoint point,
        Attribute attr
    )
    {
        var equipped = new UserDeckCharacterData(member);
        SetDeckWeaponRecommend(point, attr, held, equipped);
        if (attr == Attribute.ALL && Worth([equipped], point) < Worth([member], point))
            equipped = new(member);
        SetSkills(attr, equipped);
        return equipped;
    }

    /// <summary>What they show of what the player finds important.</summary>
    double Worth(IEnumerable<IUserDeckCharacterData> members, DeckImportantPoint point) =>
        members.Sum(member => GetDeckImportantPointRating(point, member.EquippedParam));

    DeckRecommend Rate(UserDeckCharacterData character, DeckImportantPoint point, Attribute attr)
    {
        var baseRating = GetDeckImportantPointRating(point, GetTotalParamConsiderPassiveSkill(character, character.AllWeapons));
        return new()
        {
            character = character,
            baseRating = baseRating,
            rating = GetDeckCharacterAttributeRating(attr, character.Attribute, baseRating),
        };
    }

    public void SetSkills(Attribute attr, UserDeckCharacterData character)
    {
        SetDeckChainSetRecommend(attr, character);
        SetDeckChargeSkillRecommend(attr, character);
    }

    // ---- characters

    /// <summary>The best first, one of each group; null when the player has none.</summary>
    public List<UserDeckCharacterData>? SetDeckCharacterRecommend(
        DeckImportantPoint point,
        Attribute attr,
        int choiseCount,
        HashSet<string>? settingCharacterIdSet
    )
    {
        if (Works.UserCharacterDataManager.IsEmptyData())
        {
            Log.Error("input error");
            return null;
        }
        return
        [
            .. Works
                .UserCharacterDataManager.GetAllDataList()
                .Where(character => settingCharacterIdSet?.Contains(character.CharacterId) is not true)
                .Select(character => new DeckCharacterRecommend
                {
                    character = character,
                    rating = GetDeckCharacterAttributeRating(
                        attr,
                        character.Attribute,
                        GetDeckImportantPointRating(point, character.Param)
                    ),
                })
                .OrderByDescending(static each => each.rating)
                .DistinctBy(static each => each.character.CharacterGroupId)
                .Take(choiseCount)
                .Select(static each => new UserDeckCharacterData((IUserCharacterData)each.character)),
        ];
    }

    public double GetDeckImportantPointRating(DeckImportantPoint point, IParameterData? param) =>
        point switch
        {
            DeckImportantPoint.ATTACK_RATING => param?.PhysicalAttack ?? 0,
            DeckImportantPoint.DEFENSE_RATING => param?.PhysicalDefense ?? 0,
            DeckImportantPoint.MAGIC_ATTACK_RATING => param?.MagicAttack ?? 0,
            DeckImportantPoint.MAGIC_DEFENSE_RATING => param?.MagicDefense ?? 0,
            DeckImportantPoint.HP => param?.Hp ?? 0,
            _ => Utility.GetTotalPower(param),
        };

    public double GetDeckCharacterAttributeRating(Attribute choinceAttr, Attribute characterAttr, double baseRating) =>
        baseRating
        * Preference(
            choinceAttr,
            characterAttr,
            VeltoConfig.RECOMMEND_CHARA_IMPORTANT_ATTR_RATE,
            VeltoConfig.RECOMMEND_CHARA_UNIMPORTANT_ATTR_RATE
        );

    // Light and dark are weak against nothing, so they cost nobody anything.
    static double Preference(Attribute wanted, Attribute attribute, double same, double opposite) =>
        wanted == Attribute.ALL ? 1
        : attribute == wanted ? same
        : wanted is not (Attribute.DARK or Attribute.LIGHT) && wanted.IsOppositeAttribute(attribute) ? opposite
        : 1;

    // ---- weapons

    /// <param name="settingUserWeaponIds">Weapons that somebody else holds already; those given out here are added.</param>
    public void SetDeckWeaponRecommend(
        DeckImportantPoint point,
        Attribute attr,
        HashSet<string> settingUserWeaponIds,
        UserDeckCharacterData? character
    )
    {
        if (character is null || Works.UserWeaponDataManager.IsEmptyData())
            return;
        var places = Works.WeaponCommonWork.GetUserWeaponPositionMap(Works.UserWeaponDataManager.GetAllDataList());
        foreach (
            var position in (ReadOnlySpan<WeaponPosition>)
                [WeaponPosition.ATTACK, WeaponPosition.DEFENSE, WeaponPosition.ACCESSORY, WeaponPosition.BIO]
        )
        {
            if (GetRecommendWeapon(character, places[position], settingUserWeaponIds, point, attr) is { UserWeaponId.Length: > 0 } weapon)
            {
                settingUserWeaponIds.Add(weapon.UserWeaponId);
                character.InstallWeapon(weapon);
            }
            else if (character.Weapon?[position] is { } held)
                character.UninstallWeapon(held);
        }
    }

    public IUserWeaponData? GetRecommendWeapon(
        IUserCharacterData character,
        List<IUserWeaponData>? weaponList,
        HashSet<string> usedWeapon,
        DeckImportantPoint point,
        Attribute attr
    ) =>
        weaponList
            ?.Where(weapon => !usedWeapon.Contains(weapon.UserWeaponId))
            .Select(weapon => new DeckWeaponRecommend { weapon = weapon, rating = Rate(character, weapon, point, attr) })
            .MaxBy(static each => each.rating)
            ?.weapon;

    double Rate(IUserCharacterData character, IUserWeaponData weapon, DeckImportantPoint point, Attribute attr)
    {
        var rating =
            GetDeckImportantPointRating(point, GetWeaponParamConsiderPassiveSkill(character, weapon))
            * Preference(
                attr,
                weapon.Attribute,
                VeltoConfig.RECOMMEND_WEAPON_IMPORTANT_ATTR_RATE,
                VeltoConfig.RECOMMEND_WEAPON_UNIMPORTANT_ATTR_RATE
            );
        if (IsSpecialty(character, weapon))
            rating *= VeltoConfig.RECOMMEND_SPECIALITY_WEAPON_RATE;
        // Who favours no attribute wants strength: a bow is none in the hands of a swordsman, though it shares his attribute.
        if (attr != Attribute.ALL && weapon.Attribute == character.Attribute)
            rating *= VeltoConfig.RECOMMEND_CHARA_SAME_OTHER_ATTR_RATE;
        return rating
            * weapon.Rarity switch
            {
                Rarity.N => VeltoConfig.RECOMMEND_RARITY_N_RATE,
                Rarity.R => VeltoConfig.RECOMMEND_RARITY_R_RATE,
                Rarity.SR => VeltoConfig.RECOMMEND_RARITY_SR_RATE,
                Rarity.SSR => VeltoConfig.RECOMMEND_RARITY_SSR_RATE,
                _ => 1,
            };
    }

    static bool IsSpecialty(IUserCharacterData character, IUserWeaponData weapon) =>
        weapon.Category == character.AttackSpecialtyWeapon || weapon.Category == character.DefenseSpecialtyWeapon;

    // ---- skills

    public List<DeckSkillRecommend> GetRecommendActiveSkill(
        IUserCharacterData character,
        Attribute attr,
        IEnumerable<IUserDeckActiveSkillSetData> activeSkillList
    ) => [.. activeSkillList.Select(skill => new DeckSkillRecommend { userSkill = skill, rating = Rate(character, skill.Skill!, attr) })];

    static double Rate(IUserCharacterData character, IUserWeaponSkillData skill, Attribute attr) =>
        skill.Priority
        * Preference(
            attr,
            skill.Attribute,
            VeltoConfig.RECOMMEND_SKILL_IMPORTANT_ATTR_RATE,
            VeltoConfig.RECOMMEND_SKILL_UNIMPORTANT_ATTR_RATE
        )
        * (character.SpecialtySkill == skill.Category ? VeltoConfig.RECOMMEND_SPECIALITY_SKILL_RATE : 1);

    IEnumerable<IUserDeckActiveSkillSetData> Best(
        IUserDeckCharacterData character,
        Attribute attr,
        Func<IUserWeaponData, List<IUserWeaponSkillData>?> skills
    ) =>
        GetRecommendActiveSkill(
                character,
                attr,
                (character.AllWeapons ?? []).SelectMany(weapon =>
                    (skills(weapon) ?? []).Select(skill => new UserDeckCharacterActiveSkillSetData(weapon, skill))
                )
            )
            .OrderByDescending(static each => each.rating)
            .Select(static each => each.userSkill);

    /// <summary>The best comes last in the chain; what is left free gets the plain skill of the weapon.</summary>
    public IUserDeckActiveSkillSetData[] GetRecommendChainSet(IUserDeckCharacterData character, Attribute attr)
    {
        var set = new IUserDeckActiveSkillSetData[VeltoCommonSetting.deck.DECK_CHAIN_SET_MAX_COUNT];
        var slot = set.Length;
        foreach (var skill in Best(character, attr, static weapon => weapon.ChainSkillList).Take(set.Length))
            set[--slot] = skill;
        while (slot > 0)
            set[--slot] = new UserDeckChainSetGearData(
                null,
                Works.UserSkillDataManager.GetChainSetSkillFromWeapon(null, null, character.AttackWeapon, SkillFromType.ACTIVE_SKILL)
            );
        return set;
    }

    public void SetDeckChainSetRecommend(Attribute attr, UserDeckCharacterData character)
    {
        var set = GetRecommendChainSet(character, attr);
        for (var i = 0; i < set.Length; i++)
            character.InstallChainSetGear(set[i].UserWeapon, set[i].Skill!, i);
    }

    /// <summary>The best first.</summary>
    public IUserDeckActiveSkillSetData[] GetRecommendChargeSet(Attribute attr, IUserDeckCharacterData character) =>
        [.. Best(character, attr, static weapon => weapon.ChargeSkillList)];

    public void SetDeckChargeSkillRecommend(Attribute attr, UserDeckCharacterData character)
    {
        var set = GetRecommendChargeSet(attr, character);
        // Who keeps a weapon may have its skill in another place.
        for (var i = 0; i < character.ChargeSet.Count; i++)
            if (Array.Exists(set, character.ChargeSet[i].IsEquals))
                character.UninstallChargeSetGear(i);
        for (var i = 0; i < Math.Min(set.Length, VeltoCommonSetting.deck.DECK_CHARGE_SET_MAX_COUNT); i++)
            character.InstallChargeSetGear(set[i].UserWeapon, set[i].Skill!, i);
    }

    // ---- what weapons are worth in somebody's hands

    public IParameterData GetTotalParamConsiderPassiveSkill(IUserCharacterData character, IReadOnlyCollection<IUserWeaponData?>? weaponList)
    {
        var total = Raw(character.Param);
        if (weaponList is not { Count: > 0 })
            return total;
        foreach (var weapon in weaponList)
            total.AddData(WeaponParam(character, weapon, 1));
        return Raised(total, 1 + GetWeaponParamaterPassiveRate(character, weaponList));
    }

    public IParameterData GetWeaponParamConsiderPassiveSkill(IUserCharacterData character, IUserWeaponData weapon) =>
        WeaponParam(character, weapon, 1 + GetWeaponParamaterPassiveRate(character, [weapon]));

    ParameterData WeaponParam(IUserCharacterData character, IUserWeaponData? weapon, double rate) =>
        Raised(
            new()
            {
                Hp = GetWeaponHpConsiderPassiveSkill(character, weapon),
                PhysicalAttack = GetTargetWeaponParamConsiderPassiveSkill(character, weapon, ParameterType.PHYSICAL_ATTACK),
                PhysicalDefense = GetTargetWeaponParamConsiderPassiveSkill(character, weapon, ParameterType.PHYSICAL_DEFENSE),
                MagicAttack = GetTargetWeaponParamConsiderPassiveSkill(character, weapon, ParameterType.MAGIC_ATTACK),
                MagicDefense = GetTargetWeaponParamConsiderPassiveSkill(character, weapon, ParameterType.MAGIC_DEFENSE),
            },
            rate
        );

    static ParameterData Raw(IParameterData? param) =>
        param is null
            ? new()
            : new()
            {
                Hp = param.Hp,
                PhysicalAttack = param.PhysicalAttack,
                PhysicalDefense = param.PhysicalDefense,
                MagicAttack = param.MagicAttack,
                MagicDefense = param.MagicDefense,
            };

    static ParameterData Raised(ParameterData param, double rate)
    {
        if (rate == 1)
            return param;
        param.Hp = Up(param.Hp * rate);
        param.PhysicalAttack = Up(param.PhysicalAttack * rate);
        param.PhysicalDefense = Up(param.PhysicalDefense * rate);
        param.MagicAttack = Up(param.MagicAttack * rate);
        param.MagicDefense = Up(param.MagicDefense * rate);
        return param;
    }

    static int Up(double value) => (int)Math.Ceiling(value);

    /// <summary>Some characters are stronger with certain weapons.</summary>
    public double GetWeaponParamaterPassiveRate(IUserCharacterData character, IReadOnlyCollection<IUserWeaponData?>? weaponList)
    {
        if (weaponList is not { Count: > 0 } || Effect(character.PassiveSkill, SkillEffectType.WEAPON_PARAMETER_UP) is not { } effect)
            return 0;
        var count = weaponList.Count(weapon => weapon is not null && effect.Ids?.Contains(weapon.WeaponId) is true);
        return count == 0 ? effect.TriggerFalseValue?.ValueX ?? 0 : count * (effect.TriggerTrueValue?.ValueX ?? 0);
    }

    static ISkillEffectData? Effect(ISkillData? skill, SkillEffectType type) =>
        skill?.SkillEffects is { } effects ? Array.Find(effects, effect => effect.Effect == type) : null;

    static double PlaceBonus(IUserCharacterData character, IUserWeaponData weapon) =>
        (
            weapon.Position switch
            {
                WeaponPosition.ATTACK => Effect(character.PassiveSkill, SkillEffectType.ATTACK_WEAPON_PARAMETER_UP),
                WeaponPosition.DEFENSE => Effect(character.PassiveSkill, SkillEffectType.DEFENSE_WEAPON_PARAMETER_UP),
                WeaponPosition.ACCESSORY => Effect(character.PassiveSkill, SkillEffectType.ACCESSORY_WEAPON_PARAMETER_UP),
                WeaponPosition.BIO => Effect(character.PassiveSkill, SkillEffectType.BIO_WEAPON_PARAMETER_UP),
                _ => null,
            }
        )
            ?.TriggerTrueValue
            ?.ValueX
        ?? 0;

    public int GetWeaponHpConsiderPassiveSkill(IUserCharacterData character, IUserWeaponData? weapon)
    {
        if (weapon is null)
            return 0;
        var bonus = Utility.IsExecuteWeaponPassiveSkill(weapon.PassiveSkill, character.PassiveSkill, weapon.Attribute, character.Attribute)
            ? Effect(weapon.PassiveSkill, SkillEffectType.HP_UP)?.TriggerTrueValue?.ValueX ?? 0
            : 0;
        return Up((weapon.Param?.Hp ?? 0) * (1 + bonus + PlaceBonus(character, weapon)));
    }

    public int GetTargetWeaponParamConsiderPassiveSkill(
        IUserCharacterData character,
        IUserWeaponData? weapon,
        ParameterType targetParamType
    )
    {
        if (weapon is null)
            return 0;
        var value =
            targetParamType switch
            {
                ParameterType.PHYSICAL_ATTACK => weapon.Param?.PhysicalAttack,
                ParameterType.MAGIC_ATTACK => weapon.Param?.MagicAttack,
                ParameterType.PHYSICAL_DEFENSE => weapon.Param?.PhysicalDefense,
                ParameterType.MAGIC_DEFENSE => weapon.Param?.MagicDefense,
                _ => 0,
            } ?? 0;
        if (IsSpecialty(character, weapon))
            value = Up(value * (1 + VeltoConfig.SPECIALTY_WEAPON_RATE));
        return Up(value * (1 + PlaceBonus(character, weapon)));
    }
}
