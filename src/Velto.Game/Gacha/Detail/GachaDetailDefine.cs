namespace Velto;

/// <summary>Effects that the draw screen loads first.</summary>
public static class GachaDetailDefine
{
    public static readonly string[] GACHA_DETAIL_EFFECTS = ["ef_ui_godlay_00", "ef_ui_godlay_01", "ef_un_charachange_00"];
}
