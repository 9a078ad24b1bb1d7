/*
 * Read-only view of a buff: it has no setters, so code that holds only this type can read or copy
 * the state, while changes go through BuffStatus.
 */
namespace Velto;

/// <summary>A strengthening, weakening or ailment that a fighter carries.</summary>
public interface IBuffStatus
{
    string? Id { get; }
    SkillEffectType Effect { get; }
    BuffType Type { get; }
    double ValueX { get; }
    double ValueY { get; }
    int IntValueX { get; }
    int IntValueY { get; }
    long StartTime { get; }
    long EndTime { get; }
    bool Once { get; }
    long StopTime { get; }
    int Duration { get; }
    double BaseValueX { get; }
    double BaseValueY { get; }
    int BaseIntValueX { get; }
    int BaseIntValueY { get; }
    int EffectLevel { get; }
    int BlinkWaitMilliSec { get; }
}
