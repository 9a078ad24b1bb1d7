namespace Velto;

/// <summary>Has a panel open for each character who strikes, one after the other from the left.</summary>
public class LabyrinthSpecialSkillCutinController : Component
{
    readonly LabyrinthSpecialSkillCutinInfo _cutinInfo = new();

    [Scene(4)]
    LabyrinthSpecialSkillCutin[] cutins;

    public void Initialize() => Object.Active = true;

    public void Hide() => Object.Active = false;

    public async Routine StartCutin(LabyrinthSpCutinInfo[] crossWaitCharas, Action? onComplete)
    {
        if (crossWaitCharas.Length == 0)
            return;
        await Wait.Until(() => Array.TrueForAll(cutins, static cutin => cutin.LayoutElementRectTr.Size.X > 0));
        foreach (var (i, cutin) in cutins.Index())
        {
            cutin.Setup(Array.Find(crossWaitCharas, striker => striker.CharaIndex == i));
            cutin.Show(_cutinInfo);
        }
        await Wait.Until(() => !Array.Exists(cutins, static cutin => cutin.IsShowing));
        onComplete?.Invoke();
    }
}
