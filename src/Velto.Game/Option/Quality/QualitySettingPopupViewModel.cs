namespace Velto;

/// <summary>Trades the look of the game for speed.</summary>
[Family(Loader = "Option", Order = 5)]
public partial class QualitySettingPopupViewModel : GenericPopupViewModel
{
    [Command]
    public partial void ExecuteResolutionChange(Quality arg);

    [Command]
    public partial void ExecuteFramerateChange(bool arg);

    [Command]
    public partial void ExecuteBattleBGMChange(bool arg);

    [Command]
    public partial void ExecuteBattleVoiceChange(bool arg);

    [Command]
    public partial void ExecuteBattleEffectChange(bool arg);
}
