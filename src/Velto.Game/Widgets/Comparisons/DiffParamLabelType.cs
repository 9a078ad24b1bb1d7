namespace Velto;

public enum DiffParamLabelType
{
    NONE,
    GOLD,
    STONE,
    TICKET,
}
