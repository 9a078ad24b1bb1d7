namespace Velto;

/// <summary>A page of stamps.</summary>
public class StampSelectPanel : SelectPanel<StampSelectButton, string>
{
    public const int STAMP_MAX_LENGTH = 8;

    protected override void Fill(StampSelectButton button, string item)
    {
        button.Setup(_action);
        button.UpdateStamp(item);
    }
}
