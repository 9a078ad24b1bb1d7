namespace Velto;

[ApiRecord]
public sealed partial class WeaponResetSkillTreeResponseDto
{
    public bool success;
}
