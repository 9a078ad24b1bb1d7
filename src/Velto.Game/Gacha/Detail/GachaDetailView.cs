using static Velto.GachaPropertyHeader;

namespace Velto;

/// <summary>The arch's pages: each slides in from its side, and then shows whom it is about.</summary>
public class GachaDetailView : GachaDetailViewBase
{
    public const string SPECIAL_TICKET_GACHA_NEWS_URL = "news-sp-ticekt-gacha";
    const float END_HEIGHT = 1136,
        PageRoom = 200,
        EventRoom = 300,
        FooterHeight = 150,
        SlideSeconds = 0.15f,
        SideMargin = 18,
        WayAside = 240;

    [Scene]
    GachaPropertyHeader _propertyHeader;

    [Scene]
    SceneObject _topBannerAnchor,
        _topTrans,
        _endGo,
        _endHeader,
        _eventGachaBalloon,
        _eventPeriodGo,
        _gotoEventTopButtonAnchor,
        _ground;

    [Scene]
    VeltoRawImage _topBanner,
        _endBanner;

    [Scene]
    VeltoButtonBase _topBannerButton,
        _arrowLeft,
        _arrowRight;

    [Scene]
    MiniSubButton _ratioPopupButton;

    [Scene]
    VeltoDots _bannerDots;

    [Scene]
    ScrollArea _stoneAndGoldScrollRect;

    [Scene]
    GachaSpecialTicketList _ticketGroupScrollRect;

    [Scene]
    GachaFeature _feature;

    [Scene]
    GachaAppealToggleBtn _featureToggleBtn;

    [Scene]
    GachaFeatureImage _featureImage;

    [Scene]
    GachaPremiumView _premiumView;

    [Scene]
    GachaStepView _stepView;

    [Scene]
    EventGachaDetailView _eventGachaView;

    [Scene]
    Label _endHeaderTxt,
        _eventPeriodText;

    [Scene(2)]
    GachaDrawButton[] _endButtonList;

    MainButton? _gotoEventTopButton;
    GachaDetailData _data = null!;
    SceneObject _slideRectTrans = null!;
    Tween? _slideOutTween,
        _slideInTween;
    bool _isReady;

    GachaDetailViewModel Model => GachaDetail!;
    bool IsTicketPage => _data.pointType == PointType.SPECIAL_TICKET;
    SceneObject PageObject => IsTicketPage ? _ticketGroupScrollRect.Object : _stoneAndGoldScrollRect.Object;

    protected override async Routine OnLoadContentView()
    {
        _stoneAndGoldScrollRect.Content.Size = _stoneAndGoldScrollRect.Object.Size;
        foreach (var button in _endButtonList)
            button.Button.OnClickHandler = () => ExecuteDrawGacha(button.Data!);
        _ticketGroupScrollRect.GridList.SetEvent(ChangeGacha);
        _stoneAndGoldScrollRect.Object.GetOrAdd<VeltoFlick>().onFlick += ChangeGacha;
        _stoneAndGoldScrollRect.Scrolled += StepAside;
        StepAside();
        _arrowLeft.OnClickHandler = () => ChangeGacha(VeltoFlick.FlickDirection.Left);
        _arrowRight.OnClickHandler = () => ChangeGacha(VeltoFlick.FlickDirection.Right);
        _ratioPopupButton.Setup(MiniSubButton.ButtonType.GRAY);
        _bannerDots.Setup(Model.NumGachas);
        _propertyHeader.ShopButton.OnClickHandler = ExecuteShowShopPopupFromGacha;
        _feature.OnShowDetail = ShowFeatureDetail;
        ListenTo(_premiumView);
        ListenTo(_stepView);
        ReadLayouts();
        await EffectLoader.TryLoad(GachaDetailDefine.GACHA_DETAIL_EFFECTS);
        GachaAnimationManager.Instance.InstantiateAndSetupGachaFacility(null);
        UpdateProperty();
        _isReady = true;
        GachaDetailDataChanged(Model.GachaDetailData);
    }

    void ListenTo(GachaOfferView view)
    {
        view.onGachaButtonTap = ExecuteDrawGacha;
        view.onBonusButtonTap = ExecuteShowGachaBonusPopup;
        view.onRatioTap = ExecuteShowGachaRatioPopup;
        view.onFixedRatioTap = ExecuteShowGachaRatioPopup;
    }

    // Here, behind the curtain: the first turn to their pages would stop for it.
    static void ReadLayouts()
    {
        foreach (
            var part in (ReadOnlySpan<Template>)
                [
                    Template.For<GachaBonusPart>(),
                    Template.For<GachaBonusCell>(),
                    Template.For<GachaSpecialTicketCell>(),
                    Template.For<EventGachaDrawCell>(),
                    Template.For<MainButton>(),
                    Template.For<ItemThumb>(),
                ]
        )
            _ = part.Size;
    }

    protected override void OnStartContentView()
    {
        if (TutorialView.Instance is not { } guide || !guide.IsFirstTime(TutorialProgress.GACHA))
            return;
        guide
            .ShowMessageBalloon(
                [I18nHelper.Get("TUTORIAL_GACHA_0"), I18nHelper.Get("TUTORIAL_GACHA_1")],
                () => guide.ExecuteFinishProgress(TutorialProgress.GACHA)
            )
            ?.SetPosition(TutorialMessage.Position.UP)
            .SetChara(TutorialMessage.Chara.KELMORA);
    }

    protected override void CurrentStoneChanged(int value) => UpdateProperty();

    void UpdateProperty() => _propertyHeader.UpdateProperty(Model.CurrentStone, Model.PaiedStone, Model.CurrentGold);

    // ---- a page

    protected override void GachaDetailDataChanged(GachaDetailData? data)
    {
        if (data is null || !_isReady)
            return;
        _data = data;
        ShowLayout();
        _gotoEventTopButton.Live?.Object.Active = data.pointType == PointType.EVENT;
        _stoneAndGoldScrollRect.Velocity = default;
        _bannerDots.SwitchDot(Model.GachaIndex + 1);
        _slideInTween?.Stop();
        _slideRectTrans = PageObject;
        // Also the button: the last page's picture may have come, and brought it, while that page slid out.
        _featureImage.Hide(0);
        _featureToggleBtn.Hide();
        _slideInTween = _slideRectTrans.MoveXTo(0, SlideSeconds, Ease.OutSine).OnDone(ShowFeature);
    }

    void ShowLayout()
    {
        var type = _data.pointType;
        bool isGold = type == PointType.GOLD,
            isEvent = type == PointType.EVENT,
            isStep = type == PointType.STEP;
        _endGo.Active = _endHeader.Active = isGold;
        _stepView.Object.Active = isStep;
        _eventGachaView.Object.Active = _eventGachaBalloon.Active = _eventPeriodGo.Active = isEvent;
        _premiumView.Object.Active = !isGold && !isEvent && !isStep && !IsTicketPage;
        _stoneAndGoldScrollRect.Object.Active = !IsTicketPage;
        _ticketGroupScrollRect.Object.Active = IsTicketPage;
        switch (type)
        {
            case PointType.GOLD:
                ShowBanner(_data.DisplayId, _data.gachaSetData.NewsUrl, VIEW_TYPE.END);
                ShowGold();
                break;
            case PointType.STEP:
                ShowBanner(_data.DisplayId, _data.stepGachaSetGroupDisplayData.StepGachaSetGroupData.NewsUrl, VIEW_TYPE.STONE);
                _stepView.Setup(_data);
                break;
            case PointType.EVENT:
                ShowBanner(_data.DisplayId, _data.eventGachaSetGroupDisplayData.NewsUrl, VIEW_TYPE.EVENT);
                ShowBoxes(_data.eventGachaSetGroupDisplayData);
                break;
            case PointType.SPECIAL_TICKET:
                ShowBanner(ABInfoResolver.GetSpecialTicketGachaBannerInfo(), SPECIAL_TICKET_GACHA_NEWS_URL, VIEW_TYPE.SPECIAL_TICKET);
                _ticketGroupScrollRect.Setup(_data, ExecuteDrawGacha, ExecuteShowGachaTicketRatioPopup);
                _ticketGroupScrollRect.GridList.Position = default;
                break;
            default:
                ShowBanner(_data.DisplayId, _data.gachaSetData.NewsUrl, VIEW_TYPE.STONE);
                _premiumView.Setup(_data);
                break;
        }
        SetupRatioButton();
        Run(AdjustHeight());
    }

    void ShowBanner(string id, string newsId, VIEW_TYPE header) => ShowBanner(ABInfoResolver.GetGachaDetailBannerInfo(id), newsId, header);

    void ShowBanner(LoadAssetBundleInfo picture, string newsId, VIEW_TYPE header)
    {
        _topBanner.UpdateImage(picture, null);
        _topBannerButton.OnClickHandler = () => ExecuteShowGachaNews(newsId);
        _propertyHeader.SwitchView(header);
    }

    // Where a page has no chances of its own, it tells what can be had and how.
    void SetupRatioButton()
    {
        _ratioPopupButton.Object.Active = IsTicketPage; // on the others their height decides
        var (label, onClick) = _data.pointType switch
        {
            PointType.EVENT => (
                "GACHA_EVENT_BOX_CHECK",
                () => ExecuteShowEventGachaBoxContent(_data.eventGachaSetGroupDisplayData.EventGachaSetDisplayDatas[0])
            ),
            PointType.SPECIAL_TICKET => ("GACHA_BUTTON_ABOUT", () => ExecuteShowGachaNews(SPECIAL_TICKET_GACHA_NEWS_URL)),
            _ => ("GACHA_BUTTON_RATE", (Action)(() => ExecuteShowGachaRatioPopup(GachaRatioType.DEFAULT))),
        };
        _ratioPopupButton.SetLabel(I18nHelper.Get(label)).OnClickHandler = onClick;
    }

    void ShowGold()
    {
        var options = _data.displayDataList;
        var first = options.FirstOrDefault();
        _endHeaderTxt.Text = I18nHelper.Get(
            "END_GACHA_REST",
            (first?.GachaLimit?.Daily ?? 0) - (first?.UserGacha.UserGachaCount?.Daily ?? 0)
        );
        foreach (var button in _endButtonList)
        {
            button.SetVisible(false);
            foreach (var option in options)
                if (option.IsWithInTerm && button.isPlural == (option.DisplayDrawCount != 1))
                {
                    button.SetVisible(true);
                    button.UpdateData(option);
                }
        }
    }

    void ShowBoxes(EventGachaSetGroupDisplayData boxes)
    {
        _propertyHeader.UpdateEventProperties(boxes.GetUserItems());
        _eventPeriodGo.Active = boxes.Term is { } term && !DateTimeStringUtils.IsFarOff(term.End);
        _eventPeriodText.Text = I18nHelper.Get("GACHA_EVENT_TERM", DateTimeStringUtils.GetDateTimeString(boxes.Term?.End ?? default));
        if (_gotoEventTopButton.Live is null)
            _gotoEventTopButton = CommonUIFactory.Instance.CreateMainButton(
                MainButton.ButtonType.ORANGE,
                _gotoEventTopButtonAnchor,
                I18nHelper.Get("EVENT_TOP")
            );
        _gotoEventTopButton!.OnClickHandler = () => ExecuteJumpToEventTop(boxes.EventGachaSetGroupData.EventScheduleId);
        _eventGachaView.Setup(boxes, ExecuteDrawEventGacha, ExecuteShowEventGachaBoxContent);
    }

    /// <summary>A frame later, when the rows have taken their places.</summary>
    async Routine AdjustHeight()
    {
        var data = _data;
        await Wait.Frame;
        if (data != _data || IsTicketPage)
            return;
        var content = _stoneAndGoldScrollRect.Content;
        if (data.pointType == PointType.GOLD)
        {
            _endBanner.UpdateImage(ABInfoResolver.GetEndGachaBannerInfo(), null);
            content.Size = content.Size with { Y = END_HEIGHT };
            return;
        }
        var bottom = data.pointType switch
        {
            PointType.EVENT => _eventGachaView.BottomTrans,
            PointType.STEP => _stepView.BottomTrans,
            _ => _premiumView.BottomTrans,
        };
        var way = Object.ToLocal(_topTrans.WorldPosition).Y - Object.ToLocal(bottom.WorldPosition).Y;
        var room = data.pointType == PointType.EVENT ? EventRoom : PageRoom;
        content.Size = content.Size with { Y = way + bottom.Size.Y + room };
        // A page that ends in sight has such a button there.
        _ratioPopupButton.Object.Active = way > _stoneAndGoldScrollRect.Object.Size.Y - FooterHeight;
    }

    protected override void OnFrame()
    {
        if (_slideRectTrans.Live is not { } page)
            return;
        Follow(_topBannerAnchor, page);
        if (_gotoEventTopButton.Live is { } button)
            Follow(button.Object, page);

        static void Follow(SceneObject part, SceneObject page) => part.Offset = part.Offset with { X = page.Offset.X };
    }

    // What lies on the picture leaves it to the rows that pass over it.
    void StepAside()
    {
        var way = Math.Clamp(_stoneAndGoldScrollRect.Position.Y, 0, WayAside);
        _ratioPopupButton.Object.Offset = _ratioPopupButton.Object.Offset with { X = SideMargin - way };
        _featureToggleBtn.Object.Offset = _featureToggleBtn.Object.Offset with { X = way - SideMargin };
        _bannerDots.Object.Alpha = 1 - way / WayAside;
        _ground.Alpha = way / WayAside;
        _stoneAndGoldScrollRect.Object.Get<Clip>()!.Enabled = way > 0; // until then who leaps there may do so before the title
    }

    // ---- from page to page

    void ChangeGacha(VeltoFlick.FlickDirection direction)
    {
        if (
            direction is VeltoFlick.FlickDirection.Up or VeltoFlick.FlickDirection.Down
            || _slideOutTween is { IsRunning: true }
            || _slideInTween is { IsRunning: true }
        )
            return;
        _slideRectTrans = PageObject;
        _featureToggleBtn.Hide();
        _feature.Hide();
        VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.FLICK_SLIDE, false);
        var isNext = direction == VeltoFlick.FlickDirection.Right;
        var way = Object.Size.X * (isNext ? -1 : 1);
        _slideOutTween?.Stop();
        _slideOutTween = _slideRectTrans.MoveXTo(way, SlideSeconds, Ease.OutSine).OnDone(() => Run(Turn(-way, isNext)));
    }

    // The next page comes in from the other side.
    async Routine Turn(float from, bool isNext)
    {
        foreach (var page in (SceneObject[])[_stoneAndGoldScrollRect.Object, _ticketGroupScrollRect.Object])
            page.Offset = page.Offset with { X = from };
        _stoneAndGoldScrollRect.Position = default;
        await Wait.Frame;
        if (isNext)
            ExecuteSwitchNext();
        else
            ExecuteSwitchPrev();
    }

    // ---- what a page is about

    void ShowFeature()
    {
        _featureToggleBtn.OnClickHandler = null;
        _feature.Object.Active = false;
        if (_data.pointType is not (PointType.STONE or PointType.EVENT or PointType.STEP))
            return;
        _feature.Object.Active = true;
        if (string.IsNullOrEmpty(_data.featureImageId))
        {
            ShowFeatures();
            _featureToggleBtn.Hide();
            _featureImage.Hide(0);
            return;
        }
        _featureImage.Setup(_data.featureImageId, _featureToggleBtn.Show);
        _featureToggleBtn.Setup();
        _featureToggleBtn.OnClickHandler = OnToggle;
    }

    void ShowFeatures()
    {
        _feature.UpdateData(_data.featureDataList);
        _feature.Show();
    }

    void OnToggle()
    {
        if (_featureToggleBtn.Mode == GachaAppealMode.CHARACTER)
        {
            _featureImage.Hide(0.1f);
            ShowFeatures();
            _featureToggleBtn.ShowDetailView();
            return;
        }
        _featureImage.Setup(_data.featureImageId, null);
        _feature.Hide();
        _featureToggleBtn.ShowCharacterView();
    }

    void ShowFeatureDetail(FeatureMode mode, int index)
    {
        if (_data.featureDataList.GetSafeValue(index) is not { } feature)
            Log.Error("featureData not found");
        else if (mode == FeatureMode.CHARACTER)
            ExecuteShowFeatureChara(feature);
        else
            ExecuteShowFeatueWeapon(feature);
    }
}
