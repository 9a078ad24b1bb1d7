namespace Velto;

/// <summary>Base of those who build all rewards of one kind before a draw is shown, and keep them hidden until their moment.</summary>
public abstract class GachaRewardManager<T> : HallSingleton<T>
    where T : GachaRewardManager<T>
{
    /// <summary>Towards the player, for pictures that always face him.</summary>
    protected static readonly Vector3 GACHA_FRONT_POS = new(0, 0, -100000);

    /// <summary>Gives back what the last draw has brought.</summary>
    public abstract void Setup();

    /// <summary>The file behind a reward, if it is of this kind.</summary>
    protected abstract string? AssetIdOf(IGachaRewardData reward);

    protected abstract void LoadOne(IGachaRewardData reward, Action onLoadEnd, Action onLoadFailed);

    /// <summary>Builds each thing once, however often it was drawn.</summary>
    public async Routine Load(IGachaRewardData[] rewardData, Action? onLoadFailed)
    {
        var wanted = rewardData.Where(reward => AssetIdOf(reward) is not null).DistinctBy(AssetIdOf).ToArray();
        var loaded = 0;
        var hasFailed = false;
        foreach (var reward in wanted)
            LoadOne(reward, () => loaded++, Fail);
        await Wait.Until(() => hasFailed || loaded == wanted.Length);
        foreach (var model in Object.AllBelow<Model>(inactive: true))
            model.MakeReady();

        void Fail()
        {
            if (hasFailed)
                return;
            hasFailed = true;
            onLoadFailed?.Invoke();
        }
    }
}
