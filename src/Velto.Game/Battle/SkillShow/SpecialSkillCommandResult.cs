/*
 * Carries what a special skill command brought about; both arrays start empty instead of null.
 */
namespace Velto;

/// <inheritdoc cref="ISpecialSkillCommandResult"/>
public class SpecialSkillCommandResult : ISpecialSkillCommandResult
{
    public ISkillResult[] SkillResults { get; set; } = [];
    public string[] crossWaitCharaIds { get; set; } = [];
    public bool IsContainsMyCharacter { get; set; }
}
