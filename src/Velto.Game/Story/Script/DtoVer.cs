namespace Velto;

/// <summary>Version 0 names its commands, version 1 numbers them.</summary>
public enum DtoVer
{
    VER_0,
    VER_1_0,
}
