/*
 * Gives read access to a special skill order and its seed.
 */
namespace Velto;

/// <inheritdoc cref="SpecialSkillCommandData"/>
public interface ISpecialSkillCommandData : ICommandData
{
    string ExecuteCharacterId { get; }
    int RandomSeed { get; }
}
