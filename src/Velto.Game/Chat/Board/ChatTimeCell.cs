using System.Globalization;

namespace Velto;

/// <summary>The line between two days.</summary>
public class ChatTimeCell : TableCell, IChatCellContentLayout
{
    const float HEIGHT = 200;

    [Scene]
    Label _timeText;

    public float GetContentHeight(ChatMessageData data) => HEIGHT;

    public ChatTimeCell UpdateData(ChatMessageData data)
    {
        _timeText.Text = DateUtils.ToLocal(data.Time).ToString("yyyy/M/d (ddd)", CultureInfo.InvariantCulture);
        return this;
    }
}
