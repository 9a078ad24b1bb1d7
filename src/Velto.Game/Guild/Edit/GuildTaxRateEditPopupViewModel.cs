namespace Velto;

/// <summary>Sets how much of the members' gold goes to the guild.</summary>
[Family(Loader = "Guild", Order = 12)]
public partial class GuildTaxRateEditPopupViewModel : GenericPopupViewModel
{
    public partial int TaxRate { get; set; }
}
