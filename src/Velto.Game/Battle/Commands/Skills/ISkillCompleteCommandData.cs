/*
 * Gives read access to the notice that a skill has ended.
 */
namespace Velto;

/// <inheritdoc cref="SkillCompleteCommandData"/>
public interface ISkillCompleteCommandData : ICommandData
{
    string ExecuteCharacterId { get; }
    int ExecuteCommandType { get; }
}
