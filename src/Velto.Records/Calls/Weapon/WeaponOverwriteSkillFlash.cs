namespace Velto;

[ApiRecord]
public sealed partial class WeaponOverwriteSkillFlashResponseDto
{
    public bool success;
}
