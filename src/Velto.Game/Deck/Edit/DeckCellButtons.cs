namespace Velto;

/// <summary>How the cells of the deck's lists answer a tap.</summary>
static class DeckCellButtons
{
    /// <summary>A cell whose tap takes something out is grey and sounds like it.</summary>
    public static void OfferRemoval(this VeltoButtonBase button, bool isRemoval)
    {
        button.DisableView = isRemoval;
        button.SetSeType(isRemoval ? VeltoButtonBase.SeType.CANCEL : VeltoButtonBase.SeType.OK);
    }
}
