namespace Velto;

/// <summary>The name, the picture and the colour of one of the labyrinth's three strategies.</summary>
sealed record StrategyLook(string NameKey, Sprite Sprite, Color Color)
{
    static readonly StrategyLook Speed = new("INGAME_LABYRINTH_STRATEGY_SPEED", Sprite.Named("strategy_speed"), Color.Bytes(51, 187, 136)),
        Attack = new("INGAME_LABYRINTH_STRATEGY_ATTACK", Sprite.Named("strategy_attack"), Color.Bytes(187, 51, 51)),
        Defense = new("INGAME_LABYRINTH_STRATEGY_DEFENSE", Sprite.Named("strategy_defense"), Color.Bytes(51, 119, 187));

    public static StrategyLook? Of(BattleAiType type) =>
        type switch
        {
            BattleAiType.SPEED => Speed,
            BattleAiType.ATTACK => Attack,
            BattleAiType.DEFENSE => Defense,
            _ => null,
        };
}
