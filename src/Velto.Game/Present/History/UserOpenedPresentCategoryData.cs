namespace Velto;

/// <inheritdoc cref="IUserOpenedPresentCategoryData"/>
public class UserOpenedPresentCategoryData : IUserOpenedPresentCategoryData
{
    public int Quantity { get; set; }
    public bool IsUpperLimit { get; set; }

    public override string ToString() => $"[UserOpenedPresentCategoryData: Quantity={Quantity}, IsUpperLimit={IsUpperLimit}]";
}
