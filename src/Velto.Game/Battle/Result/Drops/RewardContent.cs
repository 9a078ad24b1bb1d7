namespace Velto;

/// <summary>The numbers of coins and of boxes of each colour, which count up to what was found.</summary>
public class RewardContent : Component
{
    const int MAX_BOX_COUNT = 99;
    internal static readonly RewardBoxType[] BoxTypes = [RewardBoxType.BRONZE, RewardBoxType.SILVER, RewardBoxType.GOLD];

    [Scene]
    Label _goldBoxCountText,
        _silverBoxCountText,
        _bronzeBoxCountText,
        _coinCountText;

    [Scene]
    SceneObject _goldBoxFxParent,
        _silverBoxFxParent,
        _bronzeBoxFxParent,
        _coinFxParent;
    Tally _coin = null!;
    Tally[] _boxes = [];

    protected override void OnWake()
    {
        _coin = new(_coinCountText, _coinFxParent, EffectDefine.EF_DROP_00);
        _boxes =
        [
            new(_bronzeBoxCountText, _bronzeBoxFxParent, EffectDefine.EF_DROP_00),
            new(_silverBoxCountText, _silverBoxFxParent, EffectDefine.EF_DROP_01),
            new(_goldBoxCountText, _goldBoxFxParent, EffectDefine.EF_DROP_02),
        ];
    }

    public void SetCoin(int count) => _coin.Target = count;

    public void SetRewardBox(RewardBoxType type, int count) => _boxes[(int)type].Target = Math.Min(count, MAX_BOX_COUNT);

    public void UpdateReward()
    {
        UpdateCoin();
        foreach (var type in BoxTypes)
            UpdateBox(type);
    }

    public void UpdateCoin() => _coin.CatchUp();

    public void UpdateBox(RewardBoxType type) => _boxes[(int)type].CatchUp();

    sealed class Tally
    {
        readonly Label _text;
        readonly SceneObject _fxParent;
        readonly string _effectId;
        int _shown;

        public Tally(Label text, SceneObject fxParent, string effectId)
        {
            _text = text;
            _fxParent = fxParent;
            _effectId = effectId;
            text.Write(0);
        }

        public int Target { get; set; }

        public void CatchUp()
        {
            Tween.Finish(_text);
            if (_shown == Target)
                return;
            if (_shown < Target)
                _fxParent.PlayHudEffect(_effectId, scale: 20);
            new Sequence().For(_text).Then(Tween.Count(_shown, Target, 0.5f, Show, Ease.Linear));
        }

        void Show(int count)
        {
            if (_shown == count)
                return;
            _shown = count;
            _text.Text = $"{_shown:#,##0}";
        }
    }
}
