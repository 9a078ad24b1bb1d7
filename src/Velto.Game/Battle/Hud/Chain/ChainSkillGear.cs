namespace Velto;

/// <summary>Shows over the main button which gear a chain has reached.</summary>
public class ChainSkillGear : InGameViewModuleBase
{
    [Scene(4)]
    ChainSkillGearBase[] _gears;

    protected override void OnWake() => InitGears();

    public void UpdateGear(int lv)
    {
        if (_gears.GetSafeValue(lv - 1) is not { } gear)
            return;
        InitGears(); // all stand in one place
        gear.Show();
    }

    void InitGears()
    {
        foreach (var gear in _gears)
            gear.Init();
    }
}
