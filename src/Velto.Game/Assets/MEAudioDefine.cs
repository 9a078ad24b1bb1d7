namespace Velto;

/// <summary>The names of all music stings that code plays.</summary>
/// <remarks>Not static, so that it can be handed to <see cref="AssetDataManager.GetEmbededAssets{T}"/>.</remarks>
public abstract class MEAudioDefine
{
    public const string BATTLE_WIN = "me_battle_002";
    public const string BATTLE_LOSE = "me_battle_003";
    public const string BATTLE_CONTINUE = "me_battle_004";
    public const string BATTLE_BOSS_APPEAR = "me_battle_005";
    public const string BATTLE_RANK_UP = "me_battle_006";
}
