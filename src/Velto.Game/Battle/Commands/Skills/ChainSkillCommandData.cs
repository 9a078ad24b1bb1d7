/*
 * Holds the values of one chain skill order, which readers see through the getters of
 * IChainSkillCommandData. ChainSkillCommandFactory fills it in, random seed included, so the seed
 * is part of the order and isn't drawn again by whoever works from it.
 */
#nullable disable
namespace Velto;

/// <summary>A chain skill of a player's character.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ChainSkillCommandData : IChainSkillCommandData
{
    /// <summary>
    /// Static, so it belongs to the type and not to the values of an order; GetCommandType hands it
    /// out through the interface.
    /// </summary>
    public static readonly CommandType COMMAND_TYPE = CommandType.CHAIN_SKILL;

    public string ExecuteCharacterId { get; set; }
    public int ExecuterCurrentKp { get; set; }
    public int Gear { get; set; }
    public string Id { get; set; }
    public bool IsPlayerAi { get; set; }
    public bool IsQuick { get; set; }
    public int RandomSeed { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ChainSkillCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, Gear={Gear}, IsQuick={IsQuick}, ExecuterCurrentKp={ExecuterCurrentKp}, RandomSeed={RandomSeed}, IsPlayerAi={IsPlayerAi}]";
}
