using System.Text.Json;
using static Velto.GameState;

namespace Velto;

/// <summary>Makes happy boxes of the server's records, and those who present them of the packaged table.</summary>
public class HappyBoxDtoConverter
{
    static readonly JsonSerializerOptions Fields = new() { IncludeFields = true };

    public HappyBoxData? ConvertHappyBoxMasterResponse(HappyBoxMasterResponseData? row) =>
        row is null
            ? null
            : new()
            {
                HappyBoxId = row.happy_box_id,
                Title = row.title,
                ReceiptLimitDay = TimeSpan.FromDays(row.receipt_limit_day),
                DailyRewardDataList =
                [
                    .. (row.daily_rewards ?? []).OrderBy(static daily => daily.day).Select(HappyBoxDailyRewardMasterResponce),
                ],
            };

    public HappyBoxDailyRewardData HappyBoxDailyRewardMasterResponce(HappyBoxDailyRewardsMasterResponseData daily) =>
        new()
        {
            Day = daily.day,
            RewardList =
            [
                .. (daily.rewards ?? []).Select(Works.RewardDataManager.Converter.ConvertHappyBoxRewardsResponse).OfType<IReward>(),
            ],
        };

    /// <summary>A group stands in the list as often as it is probable. Null when the table can't be read.</summary>
    public List<IHappyBoxCharacterGroupData>? ConvertHappyBoxCharacterGroupDataList(string? jsonString)
    {
        if (string.IsNullOrEmpty(jsonString))
        {
            Log.Error("<color=red>JSON Textが空です。</color>");
            return null;
        }
        HappyBoxCharacterResponceDtoData? table;
        try
        {
            table = JsonSerializer.Deserialize<HappyBoxCharacterResponceDtoData>(jsonString, Fields);
        }
        catch (JsonException e)
        {
            Log.Error(e.Message);
            return null;
        }
        if (table is null)
            return null;
        var standard = table.happy_box_character_default ?? new();
        var groups = new List<IHappyBoxCharacterGroupData>();
        foreach (var group in table.happy_box_character ?? [])
        {
            var copies = group.probability >= 1 ? group.probability : standard.probability;
            if (copies >= 1)
                groups.AddRange(Enumerable.Repeat(ConvertHappyBoxCharacterGroupData(group, standard), copies));
        }
        return groups;
    }

    /// <summary>What a group leaves open comes from the default group.</summary>
    public IHappyBoxCharacterGroupData ConvertHappyBoxCharacterGroupData(
        HappyBoxCharacterGroupResponceData groupResponceData,
        HappyBoxCharacterGroupResponceData defaultGroupResponceData
    )
    {
        var model = defaultGroupResponceData.character_list?.FirstOrDefault() ?? new();
        var characters = groupResponceData.character_list is { Length: > 0 } own ? own : defaultGroupResponceData.character_list ?? [];
        return new HappyBoxCharacterGroupData
        {
            HappyBoxCharacterGroupID = groupResponceData.id,
            Type = EnumUtils.Parse(groupResponceData.type, ignoreCase: true, HappyBoxCharacterGroupType.SOLO),
            Day = groupResponceData.day == 0 ? defaultGroupResponceData.day : groupResponceData.day,
            CharacterList = [.. characters.Select(character => Presenter(character, model))],
        };
    }

    static HappyBoxCharacterData Presenter(HappyBoxCharacterResponceData character, HappyBoxCharacterResponceData model) =>
        new()
        {
            Message = Or(character.message, model.message),
            VoiceId = Or(character.voice_id, model.voice_id),
            NpcData = Works.NpcDataManager.GetData(Or(character.npc_id, model.npc_id))!,
            WeaponCategory = Utility.WeaponCategoryStringToEnum(Or(character.weapon_category, model.weapon_category)),
            StandbyMotionId = Or(character.standby_motion, model.standby_motion),
            MessageMotionId = Or(character.message_motion, model.message_motion),
            StandbyFace = Face(Or(character.standby_face, model.standby_face)),
            MessageFace = Face(Or(character.message_face, model.message_face)),
        };

    static string? Or(string? text, string? standard) => string.IsNullOrEmpty(text) ? standard : text;

    static CharacterDefine.Face Face(string? name) => EnumUtils.Parse(name, ignoreCase: true, CharacterDefine.Face.NORMAL);
}
