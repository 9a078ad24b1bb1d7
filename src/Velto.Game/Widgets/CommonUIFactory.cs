namespace Velto;

/// <summary>Makes the shared widgets below a parent and sets them up.</summary>
public class CommonUIFactory : Singleton<CommonUIFactory>
{
    const float SmallWidth = 490;

    /// <summary>The one factory; whoever needs it first makes it.</summary>
    public static new CommonUIFactory Instance =>
        Singleton<CommonUIFactory>.Instance.Live ?? new SceneObject(nameof(CommonUIFactory), Engine.Current.Root).Add<CommonUIFactory>();

    static T Make<T>(SceneObject? parent)
        where T : Component => (parent.Live ?? Engine.Current.SceneRoot).AddChild<T>();

    // ---- tabs

    public VeltoTab CreateTab(
        List<VeltoTabData> tabs,
        SceneObject? parent,
        VeltoTab.TabWidth width,
        VeltoTab.TabHeight height,
        VeltoTab.TabFontSize size
    )
    {
        var tab = Make<VeltoTab>(parent);
        tab.Setup(tabs, width, height, size);
        return tab;
    }

    public VeltoTab CreateMiniTab(
        List<VeltoTabData> tabs,
        SceneObject? parent,
        VeltoTab.TabWidth width,
        VeltoTab.TabHeight height,
        VeltoTab.TabFontSize size
    ) => CreateTab(tabs, parent, width, height, size);

    // ---- icons

    public AttributeIcon CreateAttributeIcon(Attribute attribute, AttributeIcon.Size size, SceneObject? parent)
    {
        var icon = Make<AttributeIcon>(parent);
        icon.UpdateIcon(attribute);
        icon.SetSize(size);
        return icon;
    }

    public RarityIcon CreateRarityIcon(Rarity rarity, RarityIcon.Size size, SceneObject? parent)
    {
        var icon = Make<RarityIcon>(parent);
        icon.UpdateIcon(rarity);
        icon.SetSize(size);
        return icon;
    }

    public NoFrameRarityIcon CreateNoFrameRarityIcon(Rarity rarity, SceneObject? parent)
    {
        var icon = Make<NoFrameRarityIcon>(parent);
        icon.UpdateIcon(rarity);
        return icon;
    }

    public UseCategoryIcon CreateUseCategoryIcon(ItemType type, SceneObject? parent)
    {
        var icon = Make<UseCategoryIcon>(parent);
        icon.UpdateIcon(type);
        return icon;
    }

    public WeaponCategoryIcon CreateWeaponCategoryIcon(WeaponCategory category, WeaponCategoryIcon.Size size, SceneObject? parent)
    {
        var icon = Make<WeaponCategoryIcon>(parent);
        icon.UpdateIcon(category);
        icon.SetSize(size);
        return icon;
    }

    public SpecialityIcon CreateSpecialityIcon(SkillCategory category, SceneObject? parent)
    {
        var icon = Make<SpecialityIcon>(parent);
        icon.UpdateIcon(category);
        return icon;
    }

    /// <summary>White and without its plate, to be coloured by the skill's attribute.</summary>
    public Sprite GetSkillCategoryIcon(SkillCategory category) =>
        Sprite.Named($"{SkillCategoryIconReference.Default.ResolveContentIcon(category).Name}_glyph");

    public Sprite GetChargeSkillFrame(Attribute attribute) => ChargeSkillIconReference.Default.ResolveFrame(attribute);

    public Sprite GetChainSkillFrame(Attribute attribute) => ChainSkillIconReference.Default.ResolveFrame(attribute);

    public ChargeSkillIcon CreateChargeSkillIcon(
        SkillCategory category,
        Attribute attribute,
        ChargeSkillIcon.Size size,
        SceneObject? parent
    )
    {
        var icon = Make<ChargeSkillIcon>(parent);
        icon.UpdateIcon(attribute, category);
        icon.SetSize(size);
        return icon;
    }

    public ChainSkillIcon CreateChainSkillIcon(SkillCategory category, Attribute attribute, ChainSkillIcon.Size size, SceneObject? parent)
    {
        var icon = Make<ChainSkillIcon>(parent);
        icon.UpdateIcon(attribute, category);
        icon.SetSize(size);
        return icon;
    }

    // ---- thumbnails

    public CharaThumb CreateCharaThumb(CharaThumbData data, SceneObject parent, Action<string, bool>? onComplete)
    {
        var thumb = CreateCharaThumb(data.size, parent);
        thumb.UpdateData(data, onComplete);
        return thumb;
    }

    public CharaThumb CreateCharaThumb(CharaThumbData.Size size, SceneObject parent)
    {
        var thumb = Make<CharaThumb>(parent);
        thumb.SetSize(size);
        return thumb;
    }

    public WeaponThumb CreateWeaponThumb(WeaponThumbData data, SceneObject parent, Action<string, bool>? onComplete)
    {
        var thumb = CreateWeaponThumb(data.size, parent);
        thumb.UpdateData(data, onComplete);
        return thumb;
    }

    public WeaponThumb CreateWeaponThumb(WeaponThumbData.Size size, SceneObject parent)
    {
        var thumb = Make<WeaponThumb>(parent);
        thumb.SetSize(size);
        return thumb;
    }

    static ItemThumb Item(SceneObject parent)
    {
        var thumb = Make<ItemThumb>(parent);
        thumb.Object.Offset = default;
        return thumb;
    }

    public ItemThumb CreateItemThumb(ItemThumbData data, SceneObject parent, Action<string, bool>? onComplete)
    {
        var thumb = Item(parent);
        thumb.UpdateData(data, onComplete);
        return thumb;
    }

    public ItemThumb CreateItemThumb(ItemThumbData data, RewardLook look, SceneObject parent, Action<string, bool>? onComplete)
    {
        var thumb = Item(parent);
        thumb.UpdateData(data, look, onComplete);
        return thumb;
    }

    public ItemThumb CreateItemGoldThumb(ItemThumbData data, SceneObject parent, Action<string, bool>? onComplete)
    {
        var thumb = Item(parent);
        thumb.UpdateGoldThumb(data, onComplete);
        return thumb;
    }

    public ItemThumb CreateItemTicketThumb(ItemThumbData data, SceneObject parent, Action<string, bool>? onComplete)
    {
        var thumb = Item(parent);
        thumb.UpdateTicketThumb(data, onComplete);
        return thumb;
    }

    public ItemThumb CreateItemStaminaThumb(ItemThumbData data, SceneObject parent, Action<string, bool>? onComplete)
    {
        var thumb = Item(parent);
        thumb.UpdateStaminaThumb(data, onComplete);
        return thumb;
    }

    // ---- buttons

    public MainButton CreateMainButton(MainButton.ButtonType type, SceneObject parent, string? label) =>
        Make<MainButton>(parent).Setup(type).SetLabel(label);

    public SubButton CreateSubButton(SubButton.ButtonType type, SceneObject parent, SubButton.ButtonWidth width, string? label) =>
        Make<SubButton>(parent).Setup(type).SetLabel(label).SetWidth(width);

    public MiniSubButton CreateMiniSubButton(
        MiniSubButton.ButtonType type,
        SceneObject parent,
        MiniSubButton.ButtonWidth width,
        string? label
    ) => Make<MiniSubButton>(parent).Setup(type).SetLabel(label).SetWidth(width);

    public HexaButton CreateHexaButton(SceneObject parent, HexaButton.ButtonWidth width, string? label) =>
        Make<HexaButton>(parent).SetLabel(label).SetWidth(width);

    public ToggleButton CreateToggleButton(SceneObject parent, ToggleButton.ButtonWidth width, string? label) =>
        Make<ToggleButton>(parent).SetLabel(label).SetWidth(width);

    public SortToggleButton CreateSortToggleButton(SceneObject parent, SortToggleButton.ButtonWidth width, string? label) =>
        Make<SortToggleButton>(parent).SetLabel(label).SetWidth(width);

    public OrderToggleButton CreateAscendingButton(SceneObject parent) => Order(parent, SortType.ASC);

    public OrderToggleButton CreateDescendingButton(SceneObject parent) => Order(parent, SortType.DESC);

    static OrderToggleButton Order(SceneObject parent, SortType type)
    {
        var button = Make<OrderToggleButton>(parent);
        button.SortType = type;
        return button;
    }

    public CheckBoxButton CreateCheckBoxButton(
        CheckBoxButton.ButtonType type,
        Attribute attribute,
        SceneObject parent,
        Enum? filterValue,
        CheckBoxButton.ButtonWidth width,
        string? label,
        bool initialState,
        Action<bool>? onSelectStateChanged
    ) =>
        Make<CheckBoxButton>(parent)
            .Setup(type, attribute, filterValue)
            .SetLabel(label)
            .SetWidth(width)
            .SetCheckBox(initialState, onSelectStateChanged);

    // ---- numbers

    public DiffNumber CreateSmallDiffNumber(SceneObject? parent, string labelText, LabelType type) =>
        Small(CreateLargeDiffNumber(parent, labelText, type, null));

    public DiffNumber CreateLargeDiffNumber(SceneObject? parent, string labelText, LabelType type, LoadAssetBundleInfo? abInfo)
    {
        var number = Make<DiffNumber>(parent);
        number.Setup(labelText, type, abInfo);
        return number;
    }

    public LabeledNumber CreateSmallLabeledNumber(SceneObject? parent, string labelText, LabelType type) =>
        Small(CreateLargeLabeledNumber(parent, labelText, type, null));

    public LabeledNumber CreateLargeLabeledNumber(SceneObject? parent, string labelText, LabelType type, LoadAssetBundleInfo? abInfo)
    {
        var number = Make<LabeledNumber>(parent);
        number.Setup(labelText, type, abInfo);
        return number;
    }

    static T Small<T>(T widget)
        where T : Component
    {
        widget.Object.Size = widget.Object.Size with { X = SmallWidth };
        return widget;
    }

    public LabeledAttribute CreateLabeledAttribute(SceneObject? parent, string labelText, LabelType type)
    {
        var label = Make<LabeledAttribute>(parent);
        label.Setup(labelText, type);
        return label;
    }

    public CharacterParameterBox CreateCharacterParameterBox(SceneObject? parent, IUserCharacterData? data)
    {
        var box = Make<CharacterParameterBox>(parent);
        box.Setup(data);
        return box;
    }

    public WeaponParameterBox CreateWeaponParameterBox(SceneObject? parent, IUserWeaponData? data)
    {
        var box = Make<WeaponParameterBox>(parent);
        box.Setup(data);
        return box;
    }

    public ActiveSkillDescriptionPopup CreateActiveSkillDescriptionPopup(SceneObject parent, Vector3? localPosition)
    {
        var popup = Make<ActiveSkillDescriptionPopup>(parent);
        if (localPosition is { } position)
            popup.Object.Position = position;
        popup.Setup(ChargeSkillIcon.Size.SIZE_102, ChainSkillIcon.Size.SIZE_108);
        return popup;
    }

    // ---- marks

    public SceneObject CreateTappableIcon(SceneObject? parent, Color color)
    {
        var icon = Make<TappableIcon>(parent);
        if (color != Color.White)
            foreach (var image in icon.Object.AllBelow<Image>())
                image.Color = color;
        return icon.Object;
    }

    public SceneObject CreateTappableIcon(SceneObject? parent) => CreateTappableIcon(parent, Color.White);

    public NotiCircle CreateNotiCircle(SceneObject? parent) => Make<NotiCircle>(parent);

    public ModuleLockLabel CreateModuleLockLabel(SceneObject parent, Vector3 localPosition, int targetChapter, ModuleLockLabel.Size size)
    {
        var label = Make<ModuleLockLabel>(parent);
        label.Object.Position = localPosition;
        label.SetConditionText(targetChapter, size);
        return label;
    }

    public CommonDegreeStar CreateCommonDegreeStar(
        SceneObject parent,
        CommonDegreeStar.CommonDegreeStarType type,
        int starNum,
        int liberate
    )
    {
        var stars = Make<CommonDegreeStar>(parent);
        stars.SetType(type);
        stars.UpdateStar(starNum, liberate);
        return stars;
    }
}
