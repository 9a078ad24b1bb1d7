namespace Velto;

public enum RewardThumbSize
{
    SIZE_90 = 90,
    SIZE_130 = 130,
    SIZE_180 = 180,
    SIZE_210 = 210,
    SIZE_240 = 240,
}
