/*
 * Carries out the commands of the sort popup. A reload copies the ticks of the popup's filter into
 * temporaryFilter, taps change only that copy, and confirming writes it into the filter together
 * with the chosen order. The reload has to come before the first tap, or the ticks already set
 * would be missing from the copy.
 */
namespace Velto;

/// <summary>Keeps what is ticked apart, and writes it into the opener's filter only when the player confirms.</summary>
public class CharacterCommonSortPopupController : CharacterCommonSortPopupControllerBase
{
    CharacterCommonFilter temporaryFilter = new();

    CharacterCommonSortPopupViewModel? VM => CharacterCommonSortPopupViewModelManager.Last;

    protected override void ReloadCharacterCommonSortFilter(CharacterCommonSortPopupViewModel viewModel) => SetFilterData();

    void SetFilterData()
    {
        if (VM is not { } popup)
            return;
        // The limit break screen uses the filter kept in its work object, whatever the opener has
        // set.
        if (popup.FromContentType == CharacterCommonSortContentType.CHARACTER_LIMIT_BREAK)
            popup.Filter = WorkManager.CharacterLimitBreakWork.CharacterListFilter;
        // New lists, since ticking in the shared ones would change the opener's filter even when
        // the player cancels.
        temporaryFilter = new() { Attributes = [.. popup.Filter?.Attributes ?? []], Skills = [.. popup.Filter?.Skills ?? []] };
    }

    protected override void ChangeCharacterCommonAttributeRefine(
        CharacterCommonSortPopupViewModel viewModel,
        CharacterAttributeRefineData arg
    ) => temporaryFilter.Attributes.Tick(arg.Attr, arg.IsSelected);

    protected override void ChangeCharacterCommonSkillRefine(CharacterCommonSortPopupViewModel viewModel, CharacterSkillRefineData arg) =>
        temporaryFilter.Skills.Tick(arg.Skill, arg.IsSelected);

    protected override void CharacterCommonSort(CharacterCommonSortPopupViewModel viewModel, CharacterCommonFilter arg)
    {
        // Changed in place, so that its owner sees the choice; a new one is made only when there
        // was none.
        var filter = viewModel.Filter ??= new();
        filter.SortKey = arg.SortKey;
        filter.SortType = arg.SortType;
        filter.Attributes = temporaryFilter.Attributes;
        filter.Skills = temporaryFilter.Skills;
        // Has to be set before the popup closes, so that closing doesn't count as canceling.
        viewModel.IsCanceled = false;
        ClosePopup(viewModel);
    }
}
