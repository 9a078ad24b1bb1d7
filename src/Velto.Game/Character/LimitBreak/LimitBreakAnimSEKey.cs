/*
 * Keys for the stages of a limit break animation, START to END.
 */
namespace Velto;

public enum LimitBreakAnimSEKey
{
    START,
    ABSORB,
    IMPACT,
    END,
}
