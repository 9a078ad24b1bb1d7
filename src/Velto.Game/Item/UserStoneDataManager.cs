/*
 * Reads the stone counts straight from the current user data at each call, so there is no cache to
 * clear. Before that data has arrived, GetCurrentStone answers 0 and GetUserStone returns a fresh
 * object with nothing filled in.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>The player's stones, bought and earned.</summary>
public class UserStoneDataManager : AbsDataManager
{
    public UserStoneData GetUserStone() =>
        User.userGetStone is { } stone
            ? new()
            {
                Current = stone.current,
                Earned = stone.earned,
                Paid = stone.paid,
            }
            : new();

    public int GetCurrentStone(StonePointType type) =>
        type switch
        {
            StonePointType.ALL => User.userGetStone?.current ?? 0,
            StonePointType.EARNED => User.userGetStone?.earned ?? 0,
            StonePointType.PAID => User.userGetStone?.paid ?? 0,
            _ => 0,
        };
}
