using Attribute = Velto.Attribute;

namespace Velto.Workshop;

/// <summary>The common widgets in their states, on one sheet.</summary>
public sealed class Widgets : Component
{
    protected override void OnWake()
    {
        Object.Anchor = Anchor.Fill;
        var factory = CommonUIFactory.Instance;

        var tab = factory.CreateTab([new("Story", null), new("Free", null), new("Daily", null), new("Event", null)], Object, VeltoTab.TabWidth.WIDTH_1080, VeltoTab.TabHeight.HEIGHT_110, VeltoTab.TabFontSize.FONTSIZE_NORMAL);
        Put(tab, 540, 55);
        tab.SetSelected(1);
        tab.UpdateNotiNumber(3, 7);

        MainButton.ButtonType[] mains = [MainButton.ButtonType.ORANGE, MainButton.ButtonType.GRAY];
        for (var i = 0; i < mains.Length; i++) Put(factory.CreateMainButton(mains[i], Object, i == 0 ? "Summon" : "Cancel"), 280 + 500 * i, 200).OnClickHandler = static () => { };
        Put(factory.CreateSubButton(SubButton.ButtonType.BLUE, Object, SubButton.ButtonWidth.WIDTH_312, "Best set"), 186, 335);
        Put(factory.CreateSubButton(SubButton.ButtonType.ORANGE, Object, SubButton.ButtonWidth.WIDTH_312, "Save"), 540, 335);
        Put(factory.CreateSubButton(SubButton.ButtonType.GRAY, Object, SubButton.ButtonWidth.WIDTH_312, "Disabled"), 894, 335).DisableTap();
        Put(factory.CreateMiniSubButton(MiniSubButton.ButtonType.GRAY, Object, MiniSubButton.ButtonWidth.WIDTH_210, "Max"), 135, 450);
        Put(factory.CreateHexaButton(Object, HexaButton.ButtonWidth.WIDTH_240, "Rarity"), 390, 450);
        var toggle = factory.CreateToggleButton(Object, ToggleButton.ButtonWidth.WIDTH_222, "On");
        Put(toggle, 650, 450).SetSelected(true);
        Put(factory.CreateToggleButton(Object, ToggleButton.ButtonWidth.WIDTH_222, "Off"), 900, 450);

        var box = Put(Object.AddChild<LabeledCheckBox>(), 255, 570);
        box.SetLabel("Confirm each time");
        box.Setup(true, null);
        Put(Object.AddChild<Counter>(), 730, 570).Setup(12, 99, null, 1);
        var sizes = (NotiCircle.NotiSize[])[NotiCircle.NotiSize.SIZE_60, NotiCircle.NotiSize.SIZE_46, NotiCircle.NotiSize.SIZE_38];
        for (var i = 0; i < 3; i++) Put(factory.CreateNotiCircle(Object), 990, 520 + i * 52).SetNotiNumber((int[])[3, 42, 150] is var n ? n[i] : 0, sizes[i]);

        Thumbnails(factory);
        Numbers();
    }

    void Thumbnails(CommonUIFactory factory)
    {
        (WeaponCategory, Attribute, Rarity)[] weapons =
        [
            (WeaponCategory.AXE, Attribute.EARTH, Rarity.N), (WeaponCategory.BOW, Attribute.WIND, Rarity.R), (WeaponCategory.WAND, Attribute.DARK, Rarity.SR), (WeaponCategory.SWORD, Attribute.WATER, Rarity.SSR)
        ];
        for (var i = 0; i < weapons.Length; i++)
        {
            var (category, attribute, rarity) = weapons[i];
            var data = new WeaponThumbData { assetId = "prop_x", category = category, attr = attribute, rare = rarity, lv = 20 * (i + 1), limitBreak = i + 1, size = WeaponThumbData.Size.SIZE_240, type = i == 2 ? WeaponThumbData.Type.STAR : WeaponThumbData.Type.LEVEL };
            var thumb = Put(factory.CreateWeaponThumb(data, Object, null), 144 + i * 264, 760);
            thumb.SetInstalledIcon(i == 1);
            thumb.SetLockIcon(i == 2);
            if (i == 3) thumb.SetTextIcon(WeaponThumbnailTextIconType.NEW);
            thumb.SetSelectedIcon(i == 0);
        }
        for (var i = 0; i < 5; i++)
        {
            var size = (CharaThumbData.Size[])[CharaThumbData.Size.SIZE_210, CharaThumbData.Size.SIZE_180, CharaThumbData.Size.SIZE_140, CharaThumbData.Size.SIZE_130, CharaThumbData.Size.SIZE_90];
            var data = new CharaThumbData { assetId = "chara_x", attr = Attribute.FIRE, rare = Rarity.SSR, lv = 80, size = size[i], mode = CharaThumbData.Mode.LEVEL };
            Put(factory.CreateCharaThumb(data, Object, null), (int[])[120, 330, 505, 655, 780] is var x ? x[i] : 0, 1010);
        }
        var item = new ItemThumbData { itemUseType = ItemType.ENHANCE, rarity = Rarity.R, size = ItemThumbData.ThumbSize.Size210, type = ItemThumbData.ThumbType.WITH_QUANTITY_USEQUANTITY, quantity = 3, useQuantity = 5 };
        Put(factory.CreateItemThumb(item, Object, null), 950, 1010);
    }

    void Numbers()
    {
        var level = Put(Object.AddChild<LevelContainer>(), 230, 1215);
        level.UpdateView(80, 42, 500, 320, 3, 0);
        var gauge = Put(Object.AddChild<LoadingGauge>(), 740, 1200);
        gauge.Progress = 0.625f;
        var value = Put(Object.AddChild<ParameterText>(), 180, 1330);
        value.Number = 4820;
        value.SetAddParamString(4820, 4700);
        Put(Object.AddChild<PageTitle>(), 300, 1420).SetTitle("Weapons");
        var dots = Put(Object.AddChild<VeltoDots>(), 800, 1420);
        dots.Setup(5);
        dots.SwitchDot(2);
        var balloon = Put(Object.AddChild<BalloonTextField>(), 750, 1540);
        balloon.SetText("The wind is kind today.\nShall we set sail?");
    }

    // By its middle, from the upper left corner of the screen.
    static T Put<T>(T widget, float x, float y) where T : Component
    {
        (widget.Object.Anchor, widget.Object.Pivot) = (Anchor.TopLeft, new(0.5f));
        widget.Object.Offset = new(x, -y);
        return widget;
    }
}
