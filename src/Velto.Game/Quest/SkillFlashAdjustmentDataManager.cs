using static Velto.GameState;

namespace Velto;

/// <summary>Quests in which weapons learn new skills more often for a while.</summary>
public class SkillFlashAdjustmentDataManager : AdjustmentDataManager<ISkillFlashAdjustmentData>
{
    public SkillFlashAdjustmentDtoConverter Converter { get; } = new();

    public bool IsSkillFlashCampaign(string questId) => Running(questId).Any();

    protected override List<string>? Targets(ISkillFlashAdjustmentData adjustment) => adjustment.QuestIds;

    protected override ITermData? TermOf(ISkillFlashAdjustmentData adjustment) => adjustment.Term;

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnSkillFlashAdjustmentMasterChanged += ClearCachedData;

    protected override Dictionary<string, ISkillFlashAdjustmentData> LoadData() =>
        ById(
            (Master.skill_flash_adjustment?.data ?? []).Select(Converter.ConvertSkillFlashAdjustmentMasterResponse),
            each => each.SkillFlashAdjustmentId
        );
}
