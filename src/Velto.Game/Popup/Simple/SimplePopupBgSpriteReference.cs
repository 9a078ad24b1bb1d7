namespace Velto;

/// <summary>The frames of simple popups: that of the menus and that of battles, with a title bar or without.</summary>
public class SimplePopupBgSpriteReference(bool hasTitle)
{
    readonly Sprite _outgamePopupBgSprite = Sprite.Named(hasTitle ? "popup" : "popup_untitled"),
        _ingamePopupBgSprite = Sprite.Named(hasTitle ? "popup_battle" : "popup_battle_untitled"),
        _nullSprite = Sprite.Named("inset");

    public Sprite GetSprite(SimplePopupBgType bgType) =>
        bgType switch
        {
            SimplePopupBgType.OUT_GAME => _outgamePopupBgSprite,
            SimplePopupBgType.IN_GAME => _ingamePopupBgSprite,
            _ => _nullSprite,
        };
}
