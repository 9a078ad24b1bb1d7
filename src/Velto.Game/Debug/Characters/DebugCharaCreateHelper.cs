namespace Velto.Tools;

/// <summary>Builds a fighter with no more than its model and its motions.</summary>
public class DebugCharaCreateHelper : CharaCreateHelper
{
    public override async Routine LoadMyUserAssets(
        InGameCharaCreateInfo createInfo,
        InGameCharacter ingameChara,
        Action<float>? onProgress
    ) => await Wait.Frame;

    public override void LoadRestAsset() { }

    public override void ShowPreload() { }

    public override void HidePreload() { }
}
