namespace Velto;

/// <summary>What is kept whatever becomes of the account.</summary>
public enum VeltoUserPersistentDataStorageKey
{
    WHISPER_ROOM = 0,
    USER_TOKEN_EXPIRE_TIME = 2,
    CHAT_LAST_READ_MESSAGE_TIME = 3,
}
