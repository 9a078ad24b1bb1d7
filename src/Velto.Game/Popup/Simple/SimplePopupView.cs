namespace Velto;

/// <summary>A message as high as its text.</summary>
public class SimplePopupView : SimplePopupViewBase
{
    const float CONTENT_TOP_PADDING = 200,
        CONTENT_BOTTOM_PADDING = 240;

    [Scene]
    Label _bodyText;

    bool _followsText;
    float _textHeight;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (data is SimplePopupData message)
        {
            SetupContentByType(message);
            SetupBgImage(message);
            _closeButton?.Object.Active = !message.DisableCloseButton;
            // Only its buttons close it. Or it comes unasked: a tap that was meant for the screen must not take it away unread.
            if (message.DisableCloseButton || Popup!.IsAlert)
                _closeButtonTemplate?.Object.Active = false;
        }
        return base.CreatePopup(data);
    }

    void SetupBgImage(SimplePopupData data) =>
        _bg.Sprite = new SimplePopupBgSpriteReference(hasTitle: data.SimplePopupType != SimplePopupType.SIMPLE_NO_TITLE).GetSprite(
            data.BGType
        );

    void SetupContentByType(SimplePopupData data)
    {
        if (!string.IsNullOrEmpty(data.BodyText))
            _bodyText.Text = data.BodyText;
        _followsText = !data.IsPopupSizeSpecified;
        if (_followsText)
            OnBodyTextSizeChanged();
        else
            SetSize(data.PopupSize);
        switch (data.SimplePopupType)
        {
            case SimplePopupType.SIMPLE_TITLE:
                _titleTemplate?.SetTitle(data.Title);
                break;
            case SimplePopupType.SIMPLE_CAUTION:
                _titleTemplate?.SetCautionTitle(string.IsNullOrEmpty(data.Title) ? I18nHelper.Get("CAUTION") : data.Title);
                break;
            case SimplePopupType.SIMPLE_NO_TITLE:
                _titleTemplate?.HideTitle();
                _gem?.Active = false;
                _bodyText.Object.Offset = new(0, -140);
                break;
        }
    }

    protected override void OnLateFrame()
    {
        if (_followsText && _bodyText.TextSize.Y != _textHeight)
            OnBodyTextSizeChanged();
    }

    void OnBodyTextSizeChanged()
    {
        _textHeight = _bodyText.TextSize.Y;
        SetSize(_bg.Object.Size with { Y = _textHeight + CONTENT_TOP_PADDING + CONTENT_BOTTOM_PADDING });
    }
}
