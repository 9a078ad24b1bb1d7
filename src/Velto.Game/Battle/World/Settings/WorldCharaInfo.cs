namespace Velto;

/// <summary>Where the players wait for a wave: side by side, far down the lane.</summary>
public class WorldCharaInfo
{
    const float FALLBACK_DEPTH = -50;

    public class WaveReadyInfo
    {
        public float intervalX = 2;
        public float[] zPosList = [];
    }

    public WaveReadyInfo _waveReady = new();

    public Vector3 GetWaveReadyInfo(int index) =>
        new((index - 1) * _waveReady.intervalX, 0, _waveReady.zPosList.GetSafeValue(index, FALLBACK_DEPTH));
}
