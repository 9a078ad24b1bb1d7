namespace Velto;

/// <summary>Leads a new player through the first steps, and explains features at their first use.</summary>
[Family(Loader = "Tutorial", Order = 1)]
public partial class TutorialViewModel : ViewModel
{
    public partial TutorialProgress Progress { get; set; }
    public partial TutorialDeckProgress DeckProgress { get; set; }
    public partial TutorialEnhanceProgress EnhanceProgress { get; set; }

    [Bound]
    public partial bool EnableView { get; set; }

    [Command]
    public partial void ExecuteSwitchTutorialAfterTitle();

    [Command]
    public partial void ExecuteFinishProgress(TutorialProgress arg);

    [Command]
    public partial void ExecuteSetDeckProgress(TutorialDeckProgress arg);

    [Command]
    public partial void ExecuteSetEnhanceProgress(TutorialEnhanceProgress arg);

    [Command]
    public partial void ExecuteShowTermsPopup();

    [Command]
    public partial void ExecuteShowMoviePopup(string arg);

    [Command]
    public partial void ExecuteShowNameInputPopup();

    [Command]
    public partial void ExecuteLoadADV(ADVInitSubContentData arg);

    [Command]
    public partial void ExecuteShowTutorialTipsPopup(TutorialTipsPoupData arg);

    [Command]
    public partial void ExecuteIsFirstTime(TutorialFirstTimeCheckData arg);

    [Command]
    public partial void ExecuteIsSkillFlashTutorial(Action arg);

    [Command]
    public partial void ExecuteStartBattle0();

    [Command]
    public partial void ExecuteStartBattle1();

    [Command]
    public partial void ExecuteStartBattle2();

    [Command]
    public partial void ExecuteShowTutorialEndPopoup();

    [Command]
    public partial void ExecuteShowLoader();

    [Command]
    public partial void ExecuteHideLoader();

    [Command]
    public partial void ExecuteShowMovieSkipPopup(Action<bool> arg);
}
