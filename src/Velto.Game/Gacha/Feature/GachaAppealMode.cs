namespace Velto;

/// <summary>What a tap on the toggle brings: the page's picture, or its people one by one.</summary>
public enum GachaAppealMode
{
    IMAGE,
    CHARACTER,
}
