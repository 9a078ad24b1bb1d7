namespace Velto;

public partial class OutGameChatWork
{
    public static void RemoveWhispeData() => throw new NotImplementedException();
}
