using static Velto.GachaResultCellData;

namespace Velto;

/// <summary>What a draw has brought: everything at a glance, what came on top, and whoever came along. Below it the same draw again.</summary>
public class GachaResultView : GachaResultViewBase, ICellSource
{
    const float Width = 1000,
        WeaponsHeight = 555,
        CharacterHeight = 272,
        BonusPlace = 181,
        BackBesideAgain = -250;

    [Scene]
    GachaPropertyHeader _propertyHeader;

    [Scene]
    VeltoVerticalList _tableView;

    [Scene]
    Template<GachaGetWeaponsCell> _getWeaponCellTemplate;

    [Scene]
    Template<GachaGetCell> _getCellTemplate;

    [Scene]
    Template<GachaGetBonusCell> _getBonusCellTemplate;

    [Scene]
    SceneObject _buttonContainer;

    [Scene]
    Label _presentsText;

    [Scene]
    GachaDrawButton _endButton,
        _stoneButton,
        _ticketButton;

    [Scene]
    MainButton _backButton;

    readonly List<GachaResultCellData> _list = [];

    GachaResultViewModel Model => GachaResult!;
    GachaResultContentData Shown => (GachaResultContentData)Model.InitSubContentData!;

    protected override void Bind()
    {
        base.Bind();
        _tableView.Setup(this);
    }

    protected override void CurrentStoneChanged(int value) => UpdateProperty();

    void UpdateProperty() => _propertyHeader.UpdateProperty(Model.CurrentStone, Model.PaiedStone, Model.CurrentGold);

    protected override async Routine OnLoadContentView()
    {
        GachaAnimationManager.Instance.InstantiateAndSetupGachaFacility(null);
        UpdateList(CreateRows(Shown.drawResult));
        _presentsText.SetActive(Shown.drawResult.IsPartlyAmongPresents);
        _stoneButton.SetVisible(false);
        _endButton.SetVisible(false);
        _ticketButton.SetVisible(false);
        SwitchHeader(Shown.GachaDisplayData);
        if (Model.GachaDisplayData is { PointType: not (PointType.EVENT or PointType.STEP) } again)
            OfferAgain(again);
        _propertyHeader.ShopButton.OnClickHandler = ExecuteShowShopPopupFromGacha;
        _backButton.Setup(MainButton.ButtonType.GRAY).OnClickHandler = ExecuteBackToGachaDetail;
        UpdateProperty();
        await base.OnLoadContentView();
    }

    void SwitchHeader(GachaDisplayData drawn)
    {
        switch (drawn)
        {
            case { UserConsumption.ConsumptionType: ConsumptionType.STONE }:
                _propertyHeader.SwitchView(GachaPropertyHeader.VIEW_TYPE.STONE);
                break;
            case { UserConsumption.ConsumptionType: ConsumptionType.ITEM, PointType: PointType.EVENT }:
                _propertyHeader.SwitchView(GachaPropertyHeader.VIEW_TYPE.EVENT);
                _propertyHeader.UpdateEventProperties(Model.EventGachaSetGroupDisplayData?.GetUserItems() ?? []);
                break;
            case { UserConsumption.ConsumptionType: ConsumptionType.ITEM }:
                _propertyHeader.SwitchView(GachaPropertyHeader.VIEW_TYPE.SPECIAL_TICKET);
                break;
            case { UserConsumption.ConsumptionType: ConsumptionType.POINT, PointType: PointType.GOLD }:
                _propertyHeader.SwitchView(GachaPropertyHeader.VIEW_TYPE.END);
                break;
            case { UserConsumption.ConsumptionType: ConsumptionType.POINT, PointType: PointType.GACHA_TICKET or PointType.STONE }:
                _propertyHeader.SwitchView(GachaPropertyHeader.VIEW_TYPE.STONE);
                break;
        }
    }

    // ---- again

    void OfferAgain(GachaDisplayData option)
    {
        if (option.UserConsumption?.ConsumptionType == ConsumptionType.STONE)
        {
            if (!option.IsGachaLimitClear)
                return;
            Offer(_stoneButton, option);
            if (option.UserGacha.Bonuses is { Length: > 0 })
                AddBonusPart(option);
        }
        else if (
            option is { IsWithInTerm: true, IsGachaLimitClear: true, DisplayDrawCount: 1, IsConsumable: true }
            && option.UserConsumption?.PointType == PointType.GOLD
        )
            Offer(_endButton, option);
        else if (option is { IsWithInTerm: true, UserConsumption.ConsumptionType: ConsumptionType.ITEM })
            Offer(_ticketButton, option);
    }

    void Offer(GachaDrawButton button, GachaDisplayData option)
    {
        button.SetVisible(true);
        button.Button.OnClickHandler = ExecuteReDrawGacha;
        button.UpdateData(option); // which hides it when the last ticket is gone
        if (button.Object.Active)
            _backButton.Object.Offset = _backButton.Object.Offset with { X = BackBesideAgain };
    }

    public void AddBonusPart(GachaDisplayData option)
    {
        var part = _buttonContainer.AddChild<GachaBonusPart>();
        part.Object.Offset = new(0, BonusPlace);
        part.UpdateData(option.UserGacha.Bonuses!, null);
        part.CallNext();
        part.Button.OnClickHandler = () => ExecuteShowGachaResultBonusPopup(option);
    }

    // ---- the rows

    static List<GachaResultCellData> CreateRows(IGachaDrawResultData result)
    {
        var rows = new List<GachaResultCellData>
        {
            new() { cellType = CellType.GET_WEAPON, RewardList = result.Rewards },
        };
        if (result.Bonuses is { Count: > 0 })
            rows.Add(new() { cellType = CellType.GET_BONUS });
        rows.AddRange(
            from reward in result.Rewards
            where reward.CharacterReward is not null
            select new GachaResultCellData
            {
                cellType = CellType.GET_CHARA,
                RewardList = [reward],
                CharaReward = reward.CharacterReward!,
                WeaponReward = reward.WeaponReward!,
            }
        );
        return rows;
    }

    public void UpdateList(List<GachaResultCellData>? list)
    {
        if (list is not { Count: > 0 })
            return;
        _list.Clear();
        _list.AddRange(list);
        _tableView.RequestReloadData();
    }

    public int CellCount(TableView table) => _list.Count;

    public Vector2 CellSize(TableView table, int index) =>
        _list.GetSafeValue(index)?.cellType switch
        {
            CellType.GET_WEAPON => new(Width, WeaponsHeight),
            CellType.GET_CHARA => new(Width, CharacterHeight),
            CellType.GET_BONUS => new(Width, GachaGetBonusCell.HeightFor(Shown.drawResult.Bonuses.Count)),
            _ => default,
        };

    public TableCell? CellAt(TableView table, int index)
    {
        switch (_list.GetSafeValue(index))
        {
            case { cellType: CellType.GET_BONUS }:
                var bonuses = table.Reuse(_getBonusCellTemplate);
                bonuses.UpdateData(Shown.drawResult.Bonuses);
                return bonuses;
            case { cellType: CellType.GET_CHARA } row:
                var person = table.Reuse(_getCellTemplate);
                person.UpdateData(row, OnLongTapCharacter);
                return person;
            case { cellType: CellType.GET_WEAPON } row:
                var things = table.Reuse(_getWeaponCellTemplate);
                things.UpdateData(row, OnLongTapWeapon, OnLongTapItem);
                return things;
            default:
                return null;
        }
    }

    public void OnLongTapWeapon(IWeaponData weapon) => ExecuteShowGachaWeaponDetailPopup(weapon);

    public void OnLongTapItem(IItemData item) => ExecuteShowGachaItemDetailPopup(item);

    public void OnLongTapCharacter(ICharacterData character) => ExecuteShowGachaCharacterDetailPopup(character);
}
