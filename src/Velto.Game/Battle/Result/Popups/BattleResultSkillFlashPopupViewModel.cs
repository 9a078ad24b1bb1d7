namespace Velto;

/// <summary>Shows the skill that a weapon has learnt; it closes as cancelled when the old one is to be kept.</summary>
[Family(Loader = "BattlePopup", Order = 6)]
public partial class BattleResultSkillFlashPopupViewModel : GenericPopupViewModel
{
    public partial BattleResult? BattleResultData { get; set; }

    public partial StartBattleResult? StartBattleResultData { get; set; }

    public partial bool IsFinishSkillFlashPopup { get; set; }

    [Command]
    public partial void ExecuteOnConfirmSkillFlash();

    [Command]
    public partial void ExecuteOnConfirmOverwriteSkillFlash();

    [Command]
    public partial void ExecuteOnConfirmNotOverwriteSkillFlash();

    public SkillFlashOffer Flash =>
        BattleResultData is { } result ? SkillFlashOffer.Of(result) : SkillFlashOffer.Of(StartBattleResultData ?? new());
}
