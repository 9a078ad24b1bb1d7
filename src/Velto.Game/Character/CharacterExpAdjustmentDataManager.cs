using static Velto.GameState;

namespace Velto;

/// <summary>Characters that learn faster for a while.</summary>
public class CharacterExpAdjustmentDataManager : AdjustmentDataManager<ICharacterExpAdjustmentData>
{
    public CharacterExpAdjustmentDtoConverter Converter { get; } = new();

    public bool IsExpBoostCharacter(string characterId) => Running(characterId).Any();

    protected override List<string>? Targets(ICharacterExpAdjustmentData adjustment) => adjustment.CharacterIds;

    protected override ITermData? TermOf(ICharacterExpAdjustmentData adjustment) => adjustment.Term;

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnCharacterExpAdjustmentMasterChanged += ClearCachedData;

    protected override Dictionary<string, ICharacterExpAdjustmentData> LoadData() =>
        ById(
            (Master.character_exp_adjustment?.data ?? []).Select(Converter.CharacterExpAdjustmentMasterResponse),
            each => each.CharacterExpAdjustmentId
        );
}
