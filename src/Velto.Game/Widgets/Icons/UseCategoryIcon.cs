namespace Velto;

/// <summary>What an item is good for.</summary>
public class UseCategoryIcon : VeltoIconBase
{
    public enum Size
    {
        SCALE_100,
        SCALE_68,
    }

    public void UpdateIcon(ItemType useCategoryType) => Show(_iconReference.ResolveUseCategoryIcon(useCategoryType));

    public void SetSize(Size size) =>
        SetScale(
            size switch
            {
                Size.SCALE_68 => 0.68f,
                Size.SCALE_100 => 1,
                _ => Object.Scale.X,
            }
        );
}
