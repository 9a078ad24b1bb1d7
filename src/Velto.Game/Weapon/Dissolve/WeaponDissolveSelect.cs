namespace Velto;

/// <summary>The dissolve screen without its page, for scenes that bring parts of their own.</summary>
public class WeaponDissolveSelect : WeaponDissolveSelectBase;

/// <summary>Binds nothing but the screen's view model.</summary>
public abstract class WeaponDissolveSelectBase : ContentView
{
    public override Type ViewModelType => typeof(WeaponDissolveSelectViewModel);
}
