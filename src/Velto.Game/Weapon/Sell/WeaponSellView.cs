namespace Velto;

/// <summary>Holds the choice of weapons to sell and hands the back key on to it.</summary>
public class WeaponSellView : WeaponSellViewBase
{
    [Scene]
    SceneObject _subcontentAnchor;

    [Scene]
    Template<WeaponSellSelectView> _weaponSellSelectTemplate;

    WeaponSellSelectView? _weaponSellSelect;

    protected override Routine OnLoadContentView()
    {
        if (_weaponSellSelect == null && WeaponSell?.WeaponSellSelectVM is { } choice)
            _weaponSellSelect = Instantiate<WeaponSellSelectView>(_weaponSellSelectTemplate, choice, _subcontentAnchor);
        return base.OnLoadContentView();
    }

    protected override void IsBackButtonPressedChanged(bool value)
    {
        if (!value)
            return;
        WeaponSell!.IsBackButtonPressed = false;
        _weaponSellSelect.Live?.OnBackButtonClick();
    }
}
