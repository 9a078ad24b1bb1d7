namespace Velto;

/// <summary>What the loading screen shows while it waits.</summary>
public enum LoadingType
{
    DOWNLOAD,
}
