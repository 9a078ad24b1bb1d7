namespace Velto;

public partial class OutGameChatWork
{
    public static void RemoveWhispeData() => Files.DeleteFolder(Path.Combine(VeltoUserDataStorageUtility.GetPersistentStorageDir(), MD5.Hash("private_chat")));
}
