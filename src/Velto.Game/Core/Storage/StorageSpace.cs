namespace Velto;

/// <summary>Folders of the local storage: master data, the account's settings, and what outlives an account.</summary>
public enum StorageSpace
{
    MASTER,
    USER,
    USER_PERSISTENT,
}
