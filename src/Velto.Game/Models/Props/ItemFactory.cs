namespace Velto;

/// <summary>Puts the pictures of items, gold and tickets among models, facing the player.</summary>
public class ItemFactory : Singleton<ItemFactory>
{
    const float UnitsPerPixel = 0.004f;

    public ItemScaleRatio ScaleRatio { get; } = new();

    /// <param name="onComplete">Gets null when the picture is missing; the card that says so stays in its place.</param>
    public void Create(IItemData data, SceneObject? parent, Action<SceneObject?>? onComplete)
    {
        var board = CreateBillboard(parent);
        board.Object.Name = data.AssetId;
        board.UpdateWeaponItemImage(data.AssetId, (_, success) => onComplete?.Invoke(success ? board.Object : null));
    }

    public VeltoBillBoard CreateBillboard(SceneObject? parent)
    {
        var board = Template.For<VeltoBillBoard>().Create(parent);
        board.Scale = new(UnitsPerPixel);
        return board;
    }

    public VeltoBillBoard CreateGoldSprite(SceneObject? parent) => Showing(ItemContentsReference.Default.GetGoldTexture(), parent);

    public VeltoBillBoard CreateTicketSprite(SceneObject? parent) => Showing(ItemContentsReference.Default.GetTicketTexture(), parent);

    VeltoBillBoard Showing(Sprite sprite, SceneObject? parent)
    {
        var board = CreateBillboard(parent);
        board.Thumbnail.Sprite = sprite;
        board.Thumbnail.Enabled = true;
        return board;
    }
}
