namespace Velto;

/// <summary>Error numbers that the game itself gives, for players who ask for help.</summary>
public static class ClientErrorCode
{
    public const string VSX_ERROR_UPDATE_DB = "901010001";
    public const string VSX_ERROR_PREDOWNLOAD = "901010002";
}
