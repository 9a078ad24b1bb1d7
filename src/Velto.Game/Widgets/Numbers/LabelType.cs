namespace Velto;

public enum LabelType
{
    NONE,
    GOLD,
    STONE,
    TICKET,
    AB,
}
