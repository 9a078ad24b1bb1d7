namespace Velto;

/// <summary>Holds what shows the fighters' skills. It lies in the world, so that its effects and cameras do too.</summary>
public class InGameFighters : Component
{
    [Scene]
    SpecialSkillManager _specialSkillManager;

    protected override void OnWake() => VeltoAssetManager.HurryFor(this);

    protected override void OnFirstFrame()
    {
        _specialSkillManager.InterfaceRoot = InGameView.UI.RootRectTr;
        _specialSkillManager.WorldShakeRequested += static shake => InGameView.World.TryShake(shake);
    }
}
