namespace Velto;

/// <summary>Adds the effects and sounds of charge connects and strategies.</summary>
public class BattleLabyrinthAssetLoadHelper : BaseBattleAssetLoadHelper
{
    public override IBattleWork BattleWork => BattleLabyrinthWork.Instance!;

    public override string[] GetInitLoadEffectList() => [.. base.GetInitLoadEffectList(), .. InGameDefine.LABYRINTH_INIT_EFFECT_LIST];

    public override string[] GetDefaultSEList() => [.. base.GetDefaultSEList(), .. InGameDefine.LABYRINTH_REQUIRED_SE];
}
