namespace Velto;

public sealed class ShopAndroidRegisterRequestDto(string product_id, string shop_item_id, int sequence)
    : UserDataRequestDto("shop.androidRegister", [product_id, shop_item_id], sequence);

public sealed class ShopCheckRequestDto(int price_jpy, int sequence) : UserDataRequestDto("shop.check", [price_jpy], sequence);

public sealed class ShopPurchaseRequestDto(
    string product_id,
    string receipt_data,
    string shop_item_id,
    string tid,
    string purchase_data,
    string signature,
    int sequence
) : UserDataRequestDto("shop.purchase", [product_id, receipt_data, shop_item_id, tid, purchase_data, signature], sequence);

public sealed class ShopRecoverStaminaRequestDto(int sequence) : UserDataRequestDto("shop.recoverStamina", [], sequence);
