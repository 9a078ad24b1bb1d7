using Velto.OutGame.Shop;

namespace Velto;

/// <summary>Stones, products and the legal notices, one below the other. Built once the store has answered.</summary>
public class ShopPopupView : ShopPopupViewBase
{
    /// <summary>The notices that a shop must show. Each member's name is the key of its button's text.</summary>
    public enum ShopUrlCells
    {
        DECLARE_OF_FUND_SETTLEMENT,
        DECLARE_OF_SPECIFIED_COMMERCIAL_TRANSACTIONS_LAW,
        TERM_OF_APP_CURRENCY_SERVICE,
    }

    const int UrlFontSize = 32;

    [Scene]
    ScrollArea _scrollRect;

    [Scene]
    SceneObject _scrollContents;

    [Scene]
    Column _verticalLayoutGroup;

    [Scene]
    Label _description;

    [Scene]
    Template<ShopCell> _shopCellTemplate;

    [Scene]
    Template<ShopStoneDetailCell> _shopDetailCellTemplate;

    protected override void Bind()
    {
        base.Bind();
        _scrollRect.Vertical = false;
    }

    protected override void AfterBind()
    {
        base.AfterBind();
        ExecuteShopPopupCreated();
    }

    protected override void ShopProductsLoadedChanged(bool value)
    {
        if (value)
            Run(SetData());
    }

    async Routine SetData()
    {
        SetShopStoneDetailData(ShopPopup!.CurrentUserStone);
        SetProductsData([.. ShopPopup.ProductCells]);
        foreach (var url in Enum.GetValues<ShopUrlCells>())
            CreateUrlCell(url);
        _description.Object.Active = true;
        _description.Object.Index = _scrollContents.Children.Count - 1;
        await Wait.EndOfFrame;
        // Only now are all heights known.
        _verticalLayoutGroup.Arrange();
        _scrollRect.Content.Size = _scrollContents.Size;
        _scrollRect.Vertical = true;
    }

    void SetShopStoneDetailData(IUserStoneData? stoneData)
    {
        if (stoneData is not null)
            _shopDetailCellTemplate.Create(_scrollContents).UpdateData(stoneData.Earned, stoneData.Paid);
    }

    void SetProductsData(List<ShopProductCellData> products)
    {
        foreach (var product in products)
            _shopCellTemplate
                .Create(_scrollContents)
                .UpdateData(
                    product,
                    () => ExecutePurchaseProduct(product),
                    () => ExecuteOpenHappyBoxHelp(product.ShopData?.HappyBoxId ?? "")
                );
    }

    void CreateUrlCell(ShopUrlCells url)
    {
        var button = CommonUIFactory.Instance.CreateSubButton(
            SubButton.ButtonType.BLUE,
            _scrollContents,
            SubButton.ButtonWidth.WIDTH_444,
            I18nHelper.Get($"{url}")
        );
        button.SetFontSize(UrlFontSize);
        button.OnClickHandler = () => ExecuteOpenShopHelp(url);
    }
}
