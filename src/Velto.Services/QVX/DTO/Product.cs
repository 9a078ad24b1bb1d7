namespace QVX.DTO;

/// <summary>A product of the store.</summary>
public class Product
{
    public string? productId;
    public int paidAmount;
    public int earnedAmount;
    public int additionalAmount;
    public int priceJPY;
    public string? title;
    public int price;
    public string? priceString;
    public string? description;
}
