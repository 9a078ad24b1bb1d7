namespace Velto;

/// <summary>A command that shows something and waits for the reader.</summary>
public interface IADV3dShowAndAutoWaitCommand
{
    bool IsShowComplete { get; }
    HideContentNeed HideContentNeed { get; }
    ShowContentType ShowContentType { get; }
    ADV3dCommandData Data { get; }

    void Complete();
}
