namespace Velto;

/// <summary>A row whose height depends on what it says.</summary>
public interface IChatCellContentLayout
{
    float GetContentHeight(ChatMessageData data);
}
