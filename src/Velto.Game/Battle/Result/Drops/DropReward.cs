namespace Velto;

/// <summary>Lets coins and boxes fall where an enemy died; the boxes lie there until the next wave.</summary>
public class DropReward : InGameViewModuleBase
{
    const float DROP_INTERVAL = 0.1f,
        PAIR_OFFSET = 0.42f,
        RING_RADIUS = 1.2f;
    readonly List<RewardBox> _rewards = [];

    // Built behind the loading screen, not when the first enemy falls.
    protected override void OnFirstFrame() => Run(Prepare());

    async Routine Prepare()
    {
        await Packaged.Fetch(nameof(RewardBox));
        InGamePoolObjectManager.Instance.Prepare<RewardBox>(Object, 2);
        InGamePoolObjectManager.Instance.Prepare<RewardCoin>(Object, 2);
    }

    public void ShowReward(Vector3 pos, IReward[]? rewards)
    {
        if (rewards is null or [])
            return;
        if (rewards.Any(static reward => reward.PointType == PointType.GOLD))
            ShowRewardCoin(pos, GameRandom.Range(0, 3));
        var boxes = rewards
            .Where(static reward => reward.RewardBoxType != RewardBoxType.NONE)
            .OrderByDescending(static reward => (int)reward.RewardBoxType)
            .Take(InGameDefine.MAX_DROP_REWARD_BOX_COUNT)
            .ToList();
        for (var index = 0; index < boxes.Count; index++)
            ShowRewardBox(pos, (int)boxes[index].RewardBoxType, index, boxes.Count, withOpen: false);
    }

    public void ShowRewardCoin(Vector3 pos, int lv) => InGamePoolObjectManager.Instance.GetPoolObject<RewardCoin>(Object).Show(pos, lv);

    public void ShowRewardBox(Vector3 pos, int lv, int index, int cnt, bool withOpen)
    {
        if (IsRunning)
            Run(Drop());

        async Routine Drop()
        {
            if (index > 0)
                await Wait.Seconds(index * DROP_INTERVAL);
            var box = InGamePoolObjectManager.Instance.GetPoolObject<RewardBox>(Object);
            box.Show(ResolvePosition(pos, index, cnt), lv, withOpen);
            _rewards.Add(box);
        }
    }

    /// <summary>The first two stand side by side, all others in a ring around them.</summary>
    public static Vector3 ResolvePosition(Vector3 pos, int i, int cnt)
    {
        if (cnt == 1)
            return pos;
        if (i < 2)
            return pos + new Vector3(i == 0 ? -PAIR_OFFSET : PAIR_OFFSET, 0, 0);
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / Math.Min(cnt, InGameDefine.MAX_DROP_REWARD_BOX_COUNT - 2));
        return pos + RING_RADIUS * new Vector3(cos, 0, sin);
    }

    public void Reset()
    {
        StopRoutines(); // boxes that have not fallen yet
        foreach (var box in _rewards)
            box.Hide();
        _rewards.Clear();
    }
}
