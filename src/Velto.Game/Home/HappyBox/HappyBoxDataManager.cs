using System.Text.Json;
using static Velto.GameState;

namespace Velto;

/// <summary>The happy boxes that can be bought, and who presents them.</summary>
public class HappyBoxDataManager : AbsCachedDictionaryDataManager<string, IHappyBoxData>
{
    static readonly JsonSerializerOptions Fields = new() { IncludeFields = true };

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnHappyBoxMasterChanged += ClearCachedData;

    protected override Dictionary<string, IHappyBoxData> LoadData()
    {
        var presenters = GetHappyBoxCharacterDataList();
        return ById<HappyBoxMasterResponseData, IHappyBoxData>(
            Master.happy_box?.data,
            row => new HappyBoxData
            {
                HappyBoxId = row.happy_box_id,
                Title = row.title,
                ReceiptLimitDay = TimeSpan.FromDays(row.receipt_limit_day),
                DailyRewardDataList =
                [
                    .. (row.daily_rewards ?? [])
                        .OrderBy(static daily => daily.day)
                        .Select(static daily => new HappyBoxDailyRewardData
                        {
                            Day = daily.day,
                            RewardList =
                            [
                                .. (daily.rewards ?? [])
                                    .Select(Works.RewardDataManager.Converter.ConvertHappyBoxRewardsResponse)
                                    .OfType<IReward>(),
                            ],
                        }),
                ],
                HappyBoxCharacterGroupDataList = presenters,
            },
            static box => box.HappyBoxId
        );
    }

    public List<IHappyBoxCharacterGroupData> GetHappyBoxCharacterDataList()
    {
        var file = GameDataFolder.Of("home/HappyBoxCharacter.json");
        return File.Exists(file) ? ConvertHappyBoxCharacterGroupDataList(File.ReadAllText(file)) : [];
    }

    /// <summary>A group stands in the list as often as it is probable.</summary>
    public static List<IHappyBoxCharacterGroupData> ConvertHappyBoxCharacterGroupDataList(string jsonString)
    {
        var groups = new List<IHappyBoxCharacterGroupData>();
        try
        {
            if (JsonSerializer.Deserialize<HappyBoxCharacterResponceDtoData>(jsonString, Fields) is not { } table)
                return groups;
            var standard = table.happy_box_character_default ?? new();
            foreach (var group in table.happy_box_character ?? [])
            {
                var converted = Convert(group, standard);
                for (var copies = group.probability >= 1 ? group.probability : standard.probability; copies > 0; copies--)
                    groups.Add(converted);
            }
        }
        catch (JsonException e)
        {
            Log.Error("The presenters of the happy boxes can't be read", e);
        }
        return groups;
    }

    static HappyBoxCharacterGroupData Convert(HappyBoxCharacterGroupResponceData group, HappyBoxCharacterGroupResponceData standard)
    {
        var model = standard.character_list?.FirstOrDefault() ?? new();
        return new()
        {
            HappyBoxCharacterGroupID = group.id,
            Type = Enum.TryParse<HappyBoxCharacterGroupType>(group.type, ignoreCase: true, out var type)
                ? type
                : HappyBoxCharacterGroupType.SOLO,
            Day = group.day == 0 ? standard.day : group.day,
            CharacterList =
            [
                .. (group.character_list is { Length: > 0 } own ? own : standard.character_list ?? []).Select(
                    character => new HappyBoxCharacterData
                    {
                        Message = Or(character.message, model.message),
                        VoiceId = Or(character.voice_id, model.voice_id),
                        NpcData = Works.NpcDataManager.GetData(Or(character.npc_id, model.npc_id))!,
                        WeaponCategory = Words.WeaponCategoryStringToEnum(Or(character.weapon_category, model.weapon_category)),
                        StandbyMotionId = Or(character.standby_motion, model.standby_motion),
                        MessageMotionId = Or(character.message_motion, model.message_motion),
                        StandbyFace = Face(Or(character.standby_face, model.standby_face)),
                        MessageFace = Face(Or(character.message_face, model.message_face)),
                    }
                ),
            ],
        };
    }

    static string? Or(string? text, string? standard) => string.IsNullOrEmpty(text) ? standard : text;

    static CharacterDefine.Face Face(string? name) =>
        Enum.TryParse<CharacterDefine.Face>(name, ignoreCase: true, out var face) ? face : CharacterDefine.Face.NORMAL;
}
