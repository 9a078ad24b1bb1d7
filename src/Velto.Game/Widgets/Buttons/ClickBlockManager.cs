namespace Velto;

/// <summary>Lets only one button answer a touch: after the first click, press, release or long press others of that kind are ignored for a moment.</summary>
public class ClickBlockManager : Singleton<ClickBlockManager>
{
    Block[] _blocks = [];

    protected override bool IsDontDestroyOnLoad => true;

    public Block ClickBlock { get; private set; } = new("Click");
    public Block PointerDownBlock { get; private set; } = new("PointerDown");
    public Block PointerUpBlock { get; private set; } = new("PointerUp");
    public Block LongClickBlock { get; private set; } = new("LongClick");

    /// <summary>The one manager; the first button that needs it makes it.</summary>
    public static ClickBlockManager Ready =>
        Instance.Live ?? new SceneObject(nameof(ClickBlockManager), Engine.Current.Root).Add<ClickBlockManager>();

    protected override void AfterAwake() => _blocks = [ClickBlock, PointerDownBlock, PointerUpBlock, LongClickBlock];

    protected override void OnFrame()
    {
        foreach (var block in _blocks)
            block.Advance();
    }

    public sealed class Block(string name)
    {
        public const int WAIT_FRAME = 2;
        int _frame;

        /// <summary>Events of this kind must be ignored.</summary>
        public bool IsOn { get; private set; }

        public void BlockSameFrame()
        {
            if (IsOn)
                throw new InvalidOperationException(
                    ToString() + ", クリックしたらIsOnがTrueになるので、この状態が起きないよう先にIsOnをチェックして下さい"
                );
            _frame = 0;
            IsOn = true;
        }

        internal void Advance()
        {
            if (IsOn && ++_frame >= WAIT_FRAME)
            {
                _frame = 0;
                IsOn = false;
            }
        }

        public override string ToString() => $"{name}, IsOn: {IsOn}";
    }
}
