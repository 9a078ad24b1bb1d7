namespace Velto;

/// <summary>The screen on which a character's highest level is raised. The two flags are pulses, which the view resets.</summary>
[Family(Loader = "CharacterLimitBreak", Order = 1)]
public partial class CharacterLimitBreakViewModel : ContentViewModel
{
    [Bound]
    public partial int RequiredGold { get; set; }

    [Bound]
    public partial int CurrentGold { get; set; }

    [Bound]
    public partial CharacterLimitBreakCharacterData? TargetCharaData { get; set; }
    public partial CharacterLimitBreakExpectedData? ExpectedCharaData { get; set; }

    [Bound]
    public partial bool IsAPIExecuted { get; set; }
    public partial Sortkey Sortkey { get; set; }

    [Bound]
    public partial List<CharacterLimitBreakItemData>? Consumptionitems { get; set; }

    [Bound]
    public partial List<CharacterLimitBreakCharacterData>? CharaLimitBreakCandidates { get; set; }
    public partial IUserCharacterData? BeforeApiCharacterData { get; set; }
    public partial IUserCharacterData? AfterApiCharacterData { get; set; }

    [Bound]
    public partial bool IsBackButtonPressed { get; set; }

    [Command]
    public partial void ExecuteCharaLimitBreakBaseCellSelect(CharacterLimitBreakCharacterData arg);

    [Command]
    public partial void ExecuteCharaLimitBreakShowCharaDetail(CharacterLimitBreakCharacterData arg);

    [Command]
    public partial void ExecuteCharaLimitBreakShowSortPopup();

    [Command]
    public partial void ExecuteCharaLimitBreakShowConfirmPopup();

    [Command]
    public partial void ExecuteCharaLimitBreakShowItemDetail(IUserItemData arg);

    [Command]
    public partial void ExecuteCharaLimitBreakBackToMenu();

    [Command]
    public partial void ExecuteCharaLimitBreakAnimationStart();

    [Command]
    public partial void ExecuteCharaLimitBreakAnimationEnd();

    [Command]
    public partial void ExecuteShowLoading(Action arg);

    [Command]
    public partial void ExecuteHideLoading(Action arg);
}
