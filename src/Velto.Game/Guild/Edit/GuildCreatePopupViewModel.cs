namespace Velto;

/// <summary>The form for a guild's name, words, emblem and rules, new or changed.</summary>
[Family(Loader = "Guild", Order = 7)]
public partial class GuildCreatePopupViewModel : GenericPopupViewModel
{
    public partial GuildEditData? EditData { get; set; }
}
