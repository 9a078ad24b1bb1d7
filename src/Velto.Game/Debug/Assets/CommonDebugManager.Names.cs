using static Velto.ABInfoResolver;
using static Velto.GameState;

namespace Velto;

public partial class CommonDebugManager
{
    public async Routine GetMasterAssetList()
    {
        Add(Works.TitleWork.GetPreloadAssets());
        Add(Works.TitleWork.GetPreloadTutorialAssets());
        foreach (var character in Master.character?.data ?? [])
            AddCharacter(character);
        foreach (var enemy in Master.enemy?.data ?? [])
            AddEnemy(enemy);
        foreach (var npc in (Master.npc?.data ?? []).Where(static npc => !npc.npc_id.Contains("enemy") && !npc.npc_id.Contains("boss")))
        {
            Add(GetCharaModelName(npc.asset_id, Rarity.NONE, 0));
            Add(GetPropertyABInfo(npc.skeleton_type));
            Add(GetCharaFaceupThumbInfo(npc.asset_id, 0));
        }
        foreach (var weapon in Master.weapon?.data ?? [])
            AddWeapon(weapon);
        Add((Master.tip?.data ?? []).Where(static tip => tip.asset_id.IsNotNullOrEmpty()).Select(static tip => tip.asset_id + ".dat"));
        Add((Master.chat_stamp?.data ?? []).Select(static stamp => stamp.chat_stamp_id + ".dat"));
        Add(GetEndGachaBannerInfo());
        AddDraws();
        AddMap();
        AddQuests();
        foreach (var item in Master.item?.data ?? [])
            Add(GetPropItemThumbInfo(item.asset_id));
        foreach (var item in Master.shop_item?.data ?? [])
            Add(GetPropItemThumbInfo(item.asset_id));
        foreach (var campaign in Master.login_campaign?.data ?? [])
            Add(GetLogincampaignBannerInfo(campaign.asset_id));
        await Wait.Frame;
    }

    void Add(LoadAssetBundleInfo? info) => Add(info?.assetBundleName);

    // The resolver has told already why there is no name.
    void Add(string? name)
    {
        if (name is not null)
            assetList.Add(name);
    }

    void Add(IEnumerable<string> names) => assetList.UnionWith(names);

    void AddCharacter(CharacterMasterResponseData row)
    {
        var rarity = Utility.RarityStringToEnum(row.rarity);
        Add(GetCharaModelName(row.asset_id, rarity, 0));
        Add(GetPropertyABInfo(row.skeleton_type));
        if (rarity == Rarity.SSR)
            Add(GetCharaModelName(row.asset_id, Rarity.SSR, 4));
        AddPictures(row.asset_id, 0);
        if (row.character_id.Contains("tuto"))
        {
            AddVoice(row.voice_id, 46, 78);
            return;
        }
        AddPictures(row.asset_id, 4);
        AddVoice(row.voice_id, 1, Tools.VoiceNameList.Count);
    }

    void AddPictures(string assetId, int limitBreak)
    {
        Add(GetCharaBustupThumbInfo(assetId, limitBreak));
        Add(GetCharaFaceupThumbInfo(assetId, limitBreak));
        Add(GetCharaFullIllustInfo(assetId, limitBreak));
        Add(GetCharaHalfIllustInfo(assetId, limitBreak));
    }

    void AddVoice(string voiceId, int first, int last) =>
        Add(Enumerable.Range(first, last - first + 1).Select(line => $"{voiceId}_{line}.dat"));

    void AddEnemy(EnemyMasterResponseData row)
    {
        Add(GetCharaModelName(row.asset_id, Rarity.NONE, 0));
        Add(GetPropertyABInfo(row.skeleton_type));
        Add(MotionsOf(row));
        Add(GetCharaBustupThumbInfo(row.asset_id, 0));
        if (row.skeleton_type.Contains("boss"))
            Add(GetCharaHalfIllustInfo(row.asset_id, 0));
        if (row.voice_id.IsNotNullOrEmpty())
            AddVoice(row.voice_id, 46, 61);
    }

    // Beasts have one file of motions, people one for each kind of weapon.
    static string MotionsOf(EnemyMasterResponseData row)
    {
        if (CharacterDefine.IsBeastSkeleton(row.skeleton_type))
            return GetAnimationClipsName($"mot_{row.skeleton_type}");
        var weapon = Master.weapon?.data.FirstOrDefault(weapon => weapon.weapon_id == row.weapon?.normal);
        return GetAnimationClipsName($"mot_{row.skeleton_type}_{CharacterDefine.ResolveWeaponName(weapon?.category)}");
    }

    // The steps and the boxes of a group share its banner.
    void AddDraws()
    {
        var alone = (Master.gacha_set?.data ?? []).Where(static set => set.point_type is not ("step" or "event"));
        var steps = (Master.step_gacha_set_group?.data ?? []).Select(static group => group.step_gacha_set_group_id);
        var boxes = (Master.event_gacha_set_group?.data ?? []).Select(static group => group.event_gacha_set_group_id);
        foreach (var id in alone.Select(static set => set.gacha_set_id).Concat(steps).Concat(boxes))
            Add(GetGachaDetailBannerInfo(id));
    }

    void AddWeapon(WeaponMasterResponseData row)
    {
        var weapon = new WeaponData
        {
            AssetId = row.asset_id,
            Category = Utility.WeaponCategoryStringToEnum(row.category),
            Position = Utility.WeaponPositionStringToEnum(row.position),
            Rarity = Utility.RarityStringToEnum(row.rarity),
        };
        Add(GetPropItemThumbInfo(weapon.AssetId));
        if (WeaponUtil.Is2DProp(weapon))
            Add(GetPropDetailInfo(weapon.AssetId));
        else
            Add(GetPropModelName(weapon.AssetId));
    }

    void AddMap()
    {
        foreach (var world in Master.map_world?.data ?? [])
            Add(GetMapBackgroundInfo(world.asset_id));
        foreach (var region in Master.map_region?.data ?? [])
        {
            Add(GetMapBackgroundInfo(region.asset_id));
            Add(GetMapRegionOpenInfo(region.asset_id));
        }
        foreach (var city in Master.map_city?.data ?? [])
        {
            Add(GetCityIconInfo(city.icon_id));
            Add(GetQuestHeaderInfo(city.asset_id));
        }
        Add("quest_chara_header.dat");
    }

    void AddQuests()
    {
        foreach (var quest in Master.quest?.data ?? [])
            if (quest.type == "adv")
                Add(quest.quest_id + ".dat");
            else if (quest.type == "battle")
            {
                Add(quest.bgm_id + ".dat");
                Add(GetPropertyABInfo(quest.bgm_id));
                Add(GetQuestThumbInfo(quest.asset_id));
            }
        foreach (var happening in Master.event_schedule?.data ?? [])
        {
            Add(GetEventListCellInfo(happening.asset_id));
            if (Utility.EventTypeStringToEnum(happening.event_type) <= EventType.BOSS)
                AddEventTop(happening);
        }
    }

    void AddEventTop(EventScheduleMasterResponseData happening)
    {
        Add(GetEventHeaderInfo(happening.asset_id));
        Add(GetEventTitleInfo(happening.asset_id));
        foreach (var group in (Master.quest_group?.data ?? []).Where(group => group.quest_group_id == happening.quest_group_id))
        {
            if (group.asset_id.IsNotNullOrEmpty())
                Add(GetQuestHeaderInfo(group.asset_id));
            if (
                (group.quests ?? []).Any(static child =>
                    Utility.QuestGroupChildTypeToEnum(child.category) == QuestGroupChildType.QUEST_GROUP
                )
            )
                Add(GetQuestListBgInfo(group.asset_id));
        }
    }
}
