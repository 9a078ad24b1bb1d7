/*
 * Builds one list view per ItemSubContentType, keeps them in a dictionary and shows one at a time.
 * Tabs, flicks and the opening request all end in ChangeSlide, which updates the current type and
 * the selected tab and starts the slide. The enum's numeric order serves as tab index, as order of
 * the pages and as the measure for the slide's direction, so reordering its members changes all
 * three.
 */
namespace Velto;

/// <summary>Four pages of items below their tabs; a tab or a flick slides to another.</summary>
public class ItemView : ItemViewBase
{
    [Scene]
    SceneObject _subContentContainer,
        _tabAnchor;

    [Scene]
    HorizontalSlider _horizontalSlider;

    [Scene]
    Template<ItemExchangableListView> _itemExchangableTemplate;

    [Scene]
    Template<ItemConsumableListView> _itemConsumableTemplate;

    [Scene]
    Template<ItemMaterialListView> _itemMaterialTemplate;

    [Scene]
    Template<ItemFragmentListView> _itemFragmentTemplate;

    readonly Dictionary<ItemSubContentType, ItemListBaseView> _lists = [];
    VeltoTab _tab = null!;
    ItemSubContentType _currentType = ItemSubContentType.ITEM_EXHANGABLE;

    protected override async Routine OnLoadContentView()
    {
        // The lists have to exist before GetListObject can look one up. They all start inactive,
        // so the current one is switched on here before any slide.
        SetupSubContents();
        SetupTab();
        GetListObject(_currentType).Active = true;
        _tab.SetSelected((int)_currentType);
        // The opening request slides from the first page; if it names that same page, ChangeSlide
        // returns at once.
        if (Item!.InitSubContentData is ItemSubContentChangeData { type: var wanted })
            ChangeSlide(wanted, isLeft: true);
        await Wait.Frame;
    }

    void SetupSubContents()
    {
        Add(ItemSubContentType.ITEM_EXHANGABLE, _itemExchangableTemplate, Item!.ExchangableList);
        Add(ItemSubContentType.ITEM_MATERIAL, _itemMaterialTemplate, Item.MaterialList);
        Add(ItemSubContentType.ITEM_OTHER, _itemConsumableTemplate, Item.ConsumableList);
        Add(ItemSubContentType.ITEM_FRAGMENT, _itemFragmentTemplate, Item.FragmentList);

        void Add(ItemSubContentType type, Template template, ItemListBaseViewModel? items)
        {
            var list = Instantiate<ItemListBaseView>(template, items!, _subContentContainer);
            list.Anchor.Ratio = default;
            list.Object.Active = false;
            Run(list.OnLoadSubContent());
            // The list has just been switched off, so the search has to include inactive objects.
            foreach (var flick in list.Object.AllBelow<VeltoFlick>(inactive: true))
                flick.onFlick += OnFlick;
            _lists[type] = list;
        }
    }

    /// <summary>
    /// Each tab's action compares with _currentType when it is tapped, not when the tab is made.
    /// </summary>
    void SetupTab() =>
        _tab = CommonUIFactory.Instance.CreateTab(
            [
                .. Enum.GetValues<ItemSubContentType>()
                    .Select(type => new VeltoTabData(I18nHelper.Get($"{type}"), () => ChangeSlide(type, IsMoveToLeft(_currentType, type)))),
            ],
            _tabAnchor,
            VeltoTab.TabWidth.WIDTH_1080,
            VeltoTab.TabHeight.HEIGHT_110,
            VeltoTab.TabFontSize.FONTSIZE_NORMAL
        );

    /// <summary>A second slide has to wait for the player to ask again.</summary>
    void ChangeSlide(ItemSubContentType nextType, bool isLeft)
    {
        // A refused request changes neither _currentType nor the tab, so both keep naming the same
        // page.
        if (_horizontalSlider.IsMoving || nextType == _currentType)
            return;
        // Fetched before _currentType is overwritten; afterwards the old page could no longer be
        // found through it.
        var source = GetListObject(_currentType);
        var target = GetListObject(nextType);
        _currentType = nextType;
        _tab.UpdateSelected((int)nextType);
        Run(
            _horizontalSlider.ChangeSlideContent(source, target, _horizontalSlider.GetDisplayWidth(), isLeft, callback: null, isMute: false)
        );
    }

    SceneObject GetListObject(ItemSubContentType type) => _lists[type].Object;

    static bool IsMoveToLeft(ItemSubContentType current, ItemSubContentType target) => current < target;

    void OnFlick(VeltoFlick.FlickDirection dir)
    {
        // From ITEM_MATERIAL (1), Left gives ITEM_EXHANGABLE (0) and Right gives ITEM_FRAGMENT
        // (2).
        var next = dir switch
        {
            VeltoFlick.FlickDirection.Left => _currentType - 1,
            VeltoFlick.FlickDirection.Right => _currentType + 1,
            _ => _currentType,
        };
        // Stops flicks past either end: Left on the first page gives -1 and Right on the last
        // gives 4, neither of which is a defined tab.
        if (Enum.IsDefined(next))
            ChangeSlide(next, IsMoveToLeft(_currentType, next));
    }
}
