namespace Velto.Workshop;

/// <summary>The pages of the sheet.</summary>
static class WidgetsSamples
{
    [Sample]
    static void Buttons(Widgets sheet) =>
        sheet.Show([typeof(MainButton), typeof(SubButton), typeof(MiniSubButton), typeof(HexaButton), typeof(ConfirmButton)]);

    [Sample]
    static void Toggles(Widgets sheet) =>
        sheet.Show([
            typeof(VeltoTab),
            typeof(ToggleButton),
            typeof(SortToggleButton),
            typeof(OrderToggleButton),
            typeof(QualitySettingButtonGroup),
            typeof(LabeledCheckBox),
            typeof(CheckBoxButton),
            typeof(Counter),
            typeof(TimeCounter),
            typeof(CommonSlider),
        ]);

    [Sample]
    static void Choices(Widgets sheet) => sheet.Show([typeof(SortToggleGroup), typeof(DeckToggleGroup), typeof(CheckBoxGroup)]);

    [Sample]
    static void Tabs(Widgets sheet) => sheet.Show([typeof(SlidingTabs)]);

    [Sample]
    static void Weapons(Widgets sheet) => sheet.Show([typeof(WeaponThumb)]);

    [Sample]
    static void Characters(Widgets sheet) => sheet.Show([typeof(CharaThumb), typeof(CommonDegreeStar), typeof(CellTargetingImage)]);

    [Sample]
    static void Items(Widgets sheet) =>
        sheet.Show([typeof(ItemThumb), typeof(RewardThumbContainer), typeof(QuestOnceRewardThumb), typeof(ShopItemThumb)]);

    [Sample]
    static void Icons(Widgets sheet) =>
        sheet.Show([
            typeof(AttributeIcon),
            typeof(AttributeSpriteSetter),
            typeof(RarityIcon),
            typeof(NoFrameRarityIcon),
            typeof(UseCategoryIcon),
            typeof(WeaponCategoryIcon),
            typeof(SpecialityIcon),
            typeof(SkillCategorllySpriteSetter),
            typeof(SpecialityIconLabel),
            typeof(ChainSkillIcon),
            typeof(ChargeSkillIcon),
            typeof(LockIcon),
            typeof(NotiCircle),
            typeof(TappableIcon),
            typeof(VeltoDots),
            typeof(CharacterAttributes),
            typeof(WeaponAttributes),
            typeof(NewAttention),
            typeof(PredictiveAttention),
            typeof(BlinkAttention),
            typeof(MiniBalloonAttention),
        ]);

    [Sample]
    static void Numbers(Widgets sheet) =>
        sheet.Show([
            typeof(LevelContainer),
            typeof(LevelContainerForCharacter),
            typeof(LevelContainerForWeaponCultivation),
            typeof(DeckLevelContainer),
            typeof(ExperienceGauge),
            typeof(LoadingGauge),
            typeof(TotalPowerLabel),
            typeof(ParameterText),
            typeof(LabeledNumber),
            typeof(LabeledAttribute),
        ]);

    [Sample]
    static void Comparisons(Widgets sheet) =>
        sheet.Show([
            typeof(DiffNumber),
            typeof(DiffParamNumber),
            typeof(DiffNameContainer),
            typeof(DiffLimitBreakContainer),
            typeof(DiffStatusContainer),
            typeof(GeneralSkillDesc),
        ]);

    [Sample]
    static void CharacterBoxes(Widgets sheet) => sheet.Show([typeof(CharacterParameterBox)]);

    [Sample]
    static void WeaponBoxes(Widgets sheet) => sheet.Show([typeof(WeaponParameterBox)]);

    [Sample]
    static void CharacterDetails(Widgets sheet) => sheet.Show([typeof(CharacterDetailContainer)]);

    [Sample]
    static void WeaponDetails(Widgets sheet) => sheet.Show([typeof(WeaponDetailContainer)]);

    [Sample]
    static void Deck(Widgets sheet) =>
        sheet.Show([typeof(DeckTopParameterView), typeof(CharacterParameterContainer), typeof(WeaponParameterContainer)]);

    [Sample]
    static void Skills(Widgets sheet) =>
        sheet.Show([
            typeof(ChainSkillCell),
            typeof(ChargeSkillCell),
            typeof(ActiveSkillIconList),
            typeof(ActiveSkillList),
            typeof(ActiveSkillDescriptionPopup),
            typeof(SkillDetailMiniPopupView),
        ]);

    [Sample]
    static void Popups(Widgets sheet) => sheet.Show([typeof(ItemSelectMiniPopup), typeof(LiberatableCheckPopup), typeof(RewardGetPopup)]);

    [Sample]
    static void Pictures(Widgets sheet) => sheet.Show([typeof(VeltoRawImage), typeof(VeltoBanner), typeof(EventCell), typeof(ImageViewer)]);

    [Sample]
    static void Texts(Widgets sheet) =>
        sheet.Show([
            typeof(PageTitle),
            typeof(ModuleLockLabel),
            typeof(MissionNoti),
            typeof(BalloonTextField),
            typeof(EditTextField),
            typeof(VeltoMarqueeText),
            typeof(TextEffect),
            typeof(TutorialMessage),
            typeof(TutorialArrow),
            typeof(Gradient),
            typeof(Hexagon),
            typeof(Triangle),
            typeof(LineImage),
        ]);

    [Sample]
    static void Lists(Widgets sheet) => sheet.Show([typeof(VeltoVerticalList), typeof(VeltoVerticalGridList)]);

    [Sample]
    static void Parts(Widgets sheet) =>
        sheet.Show([
            typeof(BannerThumb),
            typeof(VeltoTabButton),
            typeof(VeltoDot),
            typeof(CheckMark),
            typeof(WeaponOrCharaSortToggleButton),
            typeof(DeckAttributeToggleButton),
            typeof(DeckImportantPointToggleButton),
            typeof(MiniPopupButtonTemplate),
            typeof(LabelCaption),
            typeof(DiffParamCaption),
            typeof(NumberEffect),
            typeof(SlicedGauge),
            typeof(LimitBreakStarAnimation),
            typeof(DiffStatus),
            typeof(ActiveSkillDesc),
            typeof(ActiveSkillValueLabel),
            typeof(ActiveSkillIconCell),
        ]);
}
