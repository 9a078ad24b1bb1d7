namespace Velto;

/// <summary>Back, OK and sort at the foot of the screens on which something is chosen to grow. OK begins disabled.</summary>
public class CultivationFooterView : Component
{
    const string SORT_BUTTON_PREFIX = "WEAPON_CHARA_SORT_";

    [Scene(Optional = true)]
    VeltoButtonBase? _backButton;

    [Scene]
    SceneObject _buttonContainer,
        _sortButtonContainer;

    MainButton? _okButton;
    HexaButton? _sortButton;
    ICultivationFooterDelegate? _delegates;

    public MainButton OkButton => _okButton.Live ?? (_okButton = CreateOkButton());
    public HexaButton SortButton => _sortButton.Live ?? (_sortButton = CreateSortButton());

    protected override void OnWake()
    {
        OkButton.OnClickHandler = OnClickOKButton;
        _backButton.Live?.OnClickHandler = OnClickBackButton;
    }

    MainButton CreateOkButton()
    {
        var button = CommonUIFactory.Instance.CreateMainButton(MainButton.ButtonType.ORANGE, _buttonContainer, "OK");
        button.DisableTap();
        return button;
    }

    HexaButton CreateSortButton() =>
        CommonUIFactory
            .Instance.CreateHexaButton(_sortButtonContainer, HexaButton.ButtonWidth.WIDTH_240, LabelOf(Sortkey.LEVEL))
            .SetIcon(Sprite.Named("glyph_sort"));

    static string LabelOf(Sortkey sortkey) => I18nHelper.Get(SORT_BUTTON_PREFIX + sortkey);

    public void Setup(ICultivationFooterDelegate? delegates, Sortkey sortkey)
    {
        _delegates = delegates;
        ChangeSortButtonLabel(sortkey);
        SortButton.OnClickHandler = OnClickFilterButton;
    }

    public void ChangeSortButtonLabel(Sortkey sortkey) => SortButton.SetLabel(LabelOf(sortkey));

    public void EnableOKButton() => OkButton.EnableTap();

    public void DisableOKButton() => OkButton.DisableTap();

    public void EnableFilterButton() => SortButton.EnableTap();

    public void DisableFilterButton() => SortButton.DisableTap();

    void OnClickOKButton() => Listener()?.OnOKButtonClick();

    void OnClickFilterButton() => Listener()?.OnFilterButtonClick();

    void OnClickBackButton() => Listener()?.OnBackButtonClick();

    ICultivationFooterDelegate? Listener()
    {
        if (_delegates is null)
            Log.Error("no delegate");
        return _delegates;
    }
}
