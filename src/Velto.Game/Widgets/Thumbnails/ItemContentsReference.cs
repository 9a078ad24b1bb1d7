namespace Velto;

/// <summary>The built-in pictures of gold, tickets and stamina.</summary>
public sealed class ItemContentsReference : DataAsset
{
    public static readonly ItemContentsReference Default = new();

    public Sprite GetGoldTexture() => Sprite.Named("item_gold");

    public Sprite GetTicketTexture() => Sprite.Named("item_ticket");

    public Sprite GetStaminaTexture() => Sprite.Named("item_stamina");
}
