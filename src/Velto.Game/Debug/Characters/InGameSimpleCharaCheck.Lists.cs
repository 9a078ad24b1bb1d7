using static Velto.GameState;

namespace Velto.Tools;

public partial class InGameSimpleCharaCheck
{
    const int ROW_HEIGHT = 120,
        EVOLVED = 4;
    const float FIRST_LIST_X = -494,
        OTHER_LIST_X = -964;

    [Scene]
    SceneObject _charaButtonContent,
        _enemyButtonContent,
        _weaponButtonContent;

    [Scene]
    Template<InGameCharaButton> _charaButtonTemplate;

    [Scene]
    Template<InGameEnemyButton> _enemyButtonTemplate;

    [Scene]
    Template<InGameWeaponButton> _weaponButtonTemplate;

    [Scene(3)]
    ScrollArea[] _scrollList;

    [Scene(3)]
    TextInput[] _serchFields;

    [Scene]
    SceneObject _scrollViewParent;

    [Scene(3)]
    VeltoButtonBase[] _tabs;

    readonly List<InGameCharaCreateInfo> _charaList = [],
        _enemyList = [];
    readonly List<WeaponMasterResponseData> _weaponList = [];
    readonly List<InGameCharaButton> _charaButtonList = [];
    readonly List<InGameEnemyButton> _enemyButtonList = [];
    readonly List<InGameWeaponButton> _weaponButtonList = [];

    protected override void OnWake()
    {
        SceneObject[] contents = [_charaButtonContent, _enemyButtonContent, _weaponButtonContent];
        Action<string>[] searches = [OnSearchChara, OnSearchEnemy, OnSearchWeapon];
        for (var i = 0; i < _scrollList.Length; i++)
        {
            var index = i;
            _scrollList[i].Turn(contents[i]);
            _serchFields[i].Changed += searches[i];
            _tabs[i].OnClickHandler = () => ShowModelScrollList(index);
        }
        _shadowButton.OnClickHandler = SetActiveCharaShadow;
        // Buttons and what they show find each other by the name of the mode.
        _loadObject.Name = _loadButton.Object.Name = $"{CharaCheckMode.LOAD_CHARA}";
        _animationObject.Name = _moveButton.Object.Name = $"{CharaCheckMode.ANIMATION_CHARA}";
        _charaCheckModeArray = [_loadObject, _animationObject];
        _loadButton.OnClickHandler = () => Show(_loadButton.Object);
        _moveButton.OnClickHandler = () => Show(_moveButton.Object);
    }

    protected override void OnFirstFrame()
    {
        FillPeople();
        FillEnemies();
        FillWeapons();
        _isInit = true;
        _scrollList[1].Object.Active = false;
        _serchFields[1].Object.Active = false;
        _animationCon.ChangeMode(true);
        ShowModelScrollList(0);
    }

    void FillPeople()
    {
        foreach (var row in Master.character?.data ?? [])
        {
            _charaList.Add(CreateInGameCharaCreateInfo(row, 0));
            if (row.rarity == "SSR" && !row.character_id.Contains("tuto"))
                _charaList.Add(CreateInGameCharaCreateInfo(Evolved(row), EVOLVED));
        }
        _charaList.AddRange(
            (Master.npc?.data ?? [])
                .Where(static row => !row.npc_id.Contains("enemy") && !row.npc_id.Contains("boss"))
                .Select(CreateInGameCharaCreateInfo)
        );
        KeepOneOfEachModel(_charaList);
        foreach (var entry in _charaList)
        {
            var button = _charaButtonTemplate.Create(_charaButtonContent);
            button.Setup(this, entry);
            _charaButtonList.Add(button);
        }
        SetHeight(_charaButtonContent, _charaList.Count);
    }

    static CharacterMasterResponseData Evolved(CharacterMasterResponseData row) =>
        new()
        {
            name = row.name + "進化後",
            asset_id = ABInfoResolver.ConvertLimitBreakAssetId(row.asset_id, EVOLVED),
            character_id = row.character_id,
            limit_break = row.limit_break,
            race = row.race,
            rarity = row.rarity,
            skeleton_type = row.skeleton_type,
            special_attack = row.special_attack,
        };

    void FillEnemies()
    {
        _enemyList.AddRange(
            (Master.enemy?.data ?? [])
                .Where(static row =>
                    !row.skeleton_type.Contains("human") && !row.skeleton_type.Contains("irvanthe") && !row.skeleton_type.Contains("giant")
                )
                .Select(CreateInGameEnemyCreateInfo)
        );
        KeepOneOfEachModel(_enemyList);
        foreach (var entry in _enemyList)
        {
            var button = _enemyButtonTemplate.Create(_enemyButtonContent);
            button.Setup(this, entry);
            _enemyButtonList.Add(button);
        }
        SetHeight(_enemyButtonContent, _enemyList.Count);
    }

    void FillWeapons()
    {
        foreach (var row in (Master.weapon?.data ?? []).Where(IsHeld))
        {
            var button = _weaponButtonTemplate.Create(_weaponButtonContent);
            button.Setup(this, row);
            _weaponList.Add(row);
            _weaponButtonList.Add(button);
        }
        SetHeight(_weaponButtonContent, _weaponList.Count);
    }

    static bool IsHeld(WeaponMasterResponseData row) =>
        EnumUtils.TryParse(row.category, ignoreCase: true, out WeaponCategory category)
        && category is (>= WeaponCategory.WAND and <= WeaponCategory.SWORD) or WeaponCategory.BIO
        && !WeaponUtil.Is2DProp(Works.WeaponDataManager.Converter.ConvertWeaponMasterResponse(row));

    static void KeepOneOfEachModel(List<InGameCharaCreateInfo> entries)
    {
        var kept = entries.DistinctBy(static entry => entry.assetId).ToArray();
        entries.Clear();
        entries.AddRange(kept);
    }

    static void SetHeight(SceneObject content, int rows)
    {
        content.Size = content.Size with { Y = ROW_HEIGHT * rows };
        content.Offset = default;
    }

    // ---- entries

    public InGameCharaCreateInfo CreateInGameCharaCreateInfo(CharacterMasterResponseData row, int limitBreak)
    {
        var info = EntryOf(row.character_id, row.asset_id, row.skeleton_type, row.name);
        info.effectWeaponAssetId = row.effect_weapon_id;
        info.limitBreak = limitBreak;
        info.rarity = EnumUtils.Parse(row.rarity, ignoreCase: true, Rarity.R);
        info.attribute = EnumUtils.Parse(row.attribute, ignoreCase: true, Attribute.FIRE);
        if (row.special_attack is [var special, ..])
            info.specialSkill = Utility.GetSkillDataFromMaster(special.skill_id, 0)!;
        return info;
    }

    public InGameCharaCreateInfo CreateInGameCharaCreateInfo(NpcMasterResponseData row) =>
        EntryOf(row.npc_id, row.asset_id, row.skeleton_type, row.name);

    public InGameCharaCreateInfo CreateInGameEnemyCreateInfo(EnemyMasterResponseData row)
    {
        var info = EntryOf(row.enemy_id, row.asset_id, row.skeleton_type, row.name);
        info.IsEnemy = true;
        return info;
    }

    InGameCharaCreateInfo EntryOf(string id, string assetId, string skeletonType, string name)
    {
        var info = new InGameCharaCreateInfo
        {
            charaMasterId = id,
            IsActiveCharacter = true,
            assetId = assetId,
            skeletonType = skeletonType,
            rarity = Rarity.R,
            attribute = Attribute.FIRE,
            charaName = name,
        };
        info.SetAttackWeaponAssetId(CreateWeapon());
        return info;
    }

    // ---- search and tabs

    public void OnSearchChara(string text) => Filter(_charaButtonList, _charaButtonContent, text, static button => NamesOf(button.Info));

    public void OnSearchEnemy(string text) => Filter(_enemyButtonList, _enemyButtonContent, text, static button => NamesOf(button.Info));

    public void OnSearchWeapon(string text) =>
        Filter(
            _weaponButtonList,
            _weaponButtonContent,
            text,
            static button => [button.Data.name, button.Data.weapon_id, button.Data.asset_id]
        );

    static string[] NamesOf(InGameCharaCreateInfo info) => [info.charaName, info.charaMasterId, info.assetId];

    static void Filter<T>(List<T> buttons, SceneObject content, string text, Func<T, string[]> namesOf)
        where T : Component
    {
        foreach (var button in buttons)
            button.Object.Active = namesOf(button).Any(name => name.Contains(text));
        content.Offset = content.Offset with { Y = 0 };
    }

    /// <param name="index">0 for the people, who alone have faces.</param>
    public void ShowModelScrollList(int index)
    {
        for (var i = 0; i < _scrollList.Length; i++)
            _scrollList[i].Object.Active = _serchFields[i].Object.Active = i == index;
        _scrollViewParent.Offset = _scrollViewParent.Offset with { X = index == 0 ? FIRST_LIST_X : OTHER_LIST_X };
        _animationCon.ChangeMode(index == 0);
    }
}
