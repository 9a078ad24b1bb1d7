namespace Velto;

[Spare]
public enum DiffParamLabelType
{
    NONE,
    GOLD,
    STONE,
    TICKET,
}
