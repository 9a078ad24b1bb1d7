/*
 * Switches between the three steps of the enhance screen as SubContentType changes. Loading turns
 * on the weapon choice directly and only then opens the way for step changes. The two choices
 * slide in from opposite sides and share one information panel, while the result is switched on in
 * their place. The back button arrives as a pulse and is handed to the step that is showing.
 */
namespace Velto;

/// <summary>Slides between the choice of a weapon and that of what it gets; the result takes the place of both.</summary>
public class WeaponEnhanceView : WeaponEnhanceViewBase
{
    [Scene]
    WeaponEnhanceSelectBaseView _baseView;

    [Scene]
    WeaponEnhanceSelectMaterialsView _materialView;

    [Scene]
    WeaponEnhanceAnimationView _animationView;

    [Scene]
    RoutingSlider _routingSlider;

    [Scene]
    WeaponCultivationInformation _cultivationInfo;

    /// <summary>
    /// Step changes are ignored until loading has finished, since the views are not set up before
    /// that.
    /// </summary>
    bool _isLoaded;

    /// <summary>The choice of a weapon is on screen.</summary>
    public Action? OnStartBaseSelectTutorial { get; set; }

    /// <summary>The choice of what it gets has slid in.</summary>
    public Action? OnStartMaterialSelectTutorial { get; set; }

    // ---- what a lesson points at

    public VeltoButtonBase? BaseWeaponThumbButton => _baseView.TutorialWeaponThumb;
    public VeltoButtonBase? BaseOKButton => _baseView.TutorialOKButton;
    public VeltoButtonBase? MaterialItemThumbButton => _materialView.TutorialEnhanceMaterialThumb;
    public VeltoButtonBase? MaterialOKButton => _materialView.TutorialOKButton;

    public void DisableScrollBaseGrid() => _baseView.DisableScroll();

    public void DisableScrollMaterialGrid() => _materialView.DisableScroll();

    // ----

    protected override async Routine OnLoadContentView()
    {
        // Both choices get the panel first, because the Init below writes its description; without
        // the panel that text would be dropped silently.
        _baseView.SetParentContentComponent(_cultivationInfo);
        _materialView.SetParentContentComponent(_cultivationInfo);
        AllSubContentDisable();
        _baseView.SetActive(true);
        _baseView.Init();
        await Wait.Frame;
        _isLoaded = true;
    }

    public void AllSubContentDisable()
    {
        _baseView.SetActive(false);
        _materialView.SetActive(false);
        _animationView.SetActive(false);
    }

    protected override void OnStartContentView()
    {
        OnStartBaseSelectTutorial?.Invoke();
        base.OnStartContentView();
    }

    protected override void SubContentTypeChanged(WeaponEnhanceSubContentType value)
    {
        if (!_isLoaded)
            return;
        // The panel serves the two choices only and gives way to the result.
        _cultivationInfo.SetActive(value != WeaponEnhanceSubContentType.ANIMATION);
        switch (value)
        {
            case WeaponEnhanceSubContentType.TOP:
                // The weapon choice is refreshed when it has arrived, which also brings its lists
                // up to date after an enhancement.
                Slide(_materialView, _baseView, moveToLeft: false, _baseView.UpdateView);
                _animationView.SetActive(false);
                break;
            case WeaponEnhanceSubContentType.MATERIALS:
                // The lesson is called from the arrival callback, so what it points at has come to
                // rest.
                Slide(_baseView, _materialView, moveToLeft: true, () => OnStartMaterialSelectTutorial?.Invoke());
                _materialView.Init();
                break;
            case WeaponEnhanceSubContentType.ANIMATION:
                _animationView.SetActive(true);
                _materialView.SetActive(false);
                _animationView.Init();
                break;
        }
    }

    /// <summary>
    /// A view that is already off is passed as null. That happens on the way from the result to the
    /// first step, where the materials view was switched off earlier.
    /// </summary>
    void Slide(Component leaving, Component coming, bool moveToLeft, Action arrived) =>
        Run(_routingSlider.ChangeSlideContent(leaving.Object.Active ? leaving.Object : null, coming.Object, moveToLeft, arrived));

    protected override void IsBackButtonPressedChanged(bool value)
    {
        if (!value)
            return;
        // Reset at once, so that a second press counts as a change; the guard above swallows the
        // false. During the result step a press is used up without doing anything.
        WeaponEnhance!.IsBackButtonPressed = false;
        if (WeaponEnhance.SubContentType == WeaponEnhanceSubContentType.TOP)
            _baseView.OnBackButtonClick();
        else if (WeaponEnhance.SubContentType == WeaponEnhanceSubContentType.MATERIALS)
            _materialView.OnTappedAndroidBackButton();
    }
}
