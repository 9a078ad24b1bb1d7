using System.Text;
using System.Text.RegularExpressions;

namespace Velto;

/// <summary>A guide explains something in a balloon: letter by letter, text by text, a tap for the next.</summary>
public partial class TutorialMessage : Component
{
    public enum Position
    {
        UP,
        MIDDLE,
        DOWN,
    }

    public enum Chara
    {
        VADIDEV,
        KELMORA,
    }

    const float TypingDelay = 0.07f;
    const string NAN = "chara_npc_001_L00_M00",
        TIBB = "chara_irvanthe_007_L00_M00";

    [GeneratedRegex("^<immediate>(.*)</immediate>$", RegexOptions.Singleline)]
    static partial Regex IMMEDIATE_PATTERN { get; }

    [Scene]
    Label _nameText,
        _messageText;

    [Scene]
    SceneObject _balloon,
        _tappableIconParent;

    [Scene]
    VeltoRawImage _alicia,
        _kelmora;

    [Scene]
    Image _veil;

    [Scene]
    VeltoButtonBase _button;
    SceneObject? _tappableIcon;
    Routine? _textAnimationRoutine;
    string[] _messages = [];
    Action? _onComplete;
    int _currentIndex;
    bool _isProcessingAnimation,
        _destroyOnComplete = true;

    /// <summary>The first text stands there at once.</summary>
    bool _isShowAllText;

    /// <summary>It takes no more taps, though it may stay.</summary>
    public bool IsClosed { get; private set; }

    public SceneObject TappableIcon =>
        _tappableIcon.Live ?? (_tappableIcon = CommonUIFactory.Instance.CreateTappableIcon(_tappableIconParent));

    public TutorialMessage SetChara(Chara chara)
    {
        var isFirst = chara == Chara.VADIDEV;
        _alicia.Object.Active = isFirst;
        _kelmora.Object.Active = !isFirst;
        (isFirst ? _alicia : _kelmora).UpdateImage(ABInfoResolver.GetCharaBustupThumbInfo(isFirst ? NAN : TIBB, 0), null);
        _nameText.Text = I18nHelper.Get(isFirst ? "ALICIA" : "KELMORA");
        return this;
    }

    public TutorialMessage SetPosition(Position pos)
    {
        _balloon.Offset = _balloon.Offset with
        {
            Y = pos switch
            {
                Position.UP => 630,
                Position.MIDDLE => 123,
                Position.DOWN => -720,
                _ => 0,
            },
        };
        return this;
    }

    /// <summary>For one that speaks of what is behind it.</summary>
    public void LiftVeil() => _veil.Enabled = false;

    public void ShowBalloonTexts(Action? onComplete, string[] messages, bool destroyOnComplete = true)
    {
        _currentIndex = 0;
        _onComplete = onComplete;
        _messages = messages;
        _destroyOnComplete = destroyOnComplete;
        IsClosed = false;
        _button.Object.Active = _tappableIconParent.Active = true;
        _button.OnClickHandler = OnButtonClick;
        _ShowBalloonText(messages[0]);
    }

    public async Routine WaitForClose() => await Wait.Until(() => IsClosed);

    public void _ShowBalloonText(string message)
    {
        TappableIcon.Active = false;
        _balloon.Active = true;
        _messageText.Text = "";
        _textAnimationRoutine?.Stop();
        _textAnimationRoutine = Run(ShowBodyText(message));
        if (_destroyOnComplete || _currentIndex < _messages.Length - 1)
            return;
        // One that stays takes no more taps once its last text is coming.
        InvokeOnComplete();
        _button.Object.Active = _tappableIconParent.Active = false;
    }

    public void InvokeOnComplete()
    {
        IsClosed = true;
        var callback = _onComplete;
        _onComplete = null;
        callback?.Invoke();
    }

    public void OnButtonClick()
    {
        if (_isProcessingAnimation)
        {
            _textAnimationRoutine?.Stop();
            Finish(_messages[_currentIndex]);
            return;
        }
        if (++_currentIndex < _messages.Length)
        {
            _ShowBalloonText(_messages[_currentIndex]);
            return;
        }
        InvokeOnComplete();
        if (_destroyOnComplete)
            Dispose();
    }

    void Finish(string text)
    {
        _isProcessingAnimation = _isShowAllText = false;
        _messageText.Text = text;
        TappableIcon.Active = true;
    }

    public void Dispose()
    {
        _onComplete = null;
        Object.Destroy();
    }

    public async Routine ShowBodyText(string text)
    {
        if (IMMEDIATE_PATTERN.IsMatch(text))
        {
            _messageText.Text = RemoveImmediateTag(text);
            return;
        }
        _isProcessingAnimation = true;
        var shown = new StringBuilder();
        var openTagList = new List<string>();
        foreach (var unit in CheckBodyText(text))
        {
            shown.Append(unit);
            if (CheckOpenTag(unit))
            {
                openTagList.Add(unit);
                continue;
            }
            if (CheckCloseTag(unit) && openTagList.Count > 0)
            {
                openTagList.RemoveAt(openTagList.Count - 1);
                continue;
            }
            // What is open is closed for the moment, or the tags would be read.
            _messageText.Text = shown + string.Concat(Enumerable.Reverse(openTagList).Select(GetCloseTag));
            if (!_isShowAllText)
                await Wait.Seconds(TypingDelay);
        }
        Finish(text);
    }

    /// <summary>Letters and whole tags; a "&lt;" without an end is a letter.</summary>
    static List<string> CheckBodyText(string text)
    {
        var units = new List<string>();
        for (var i = 0; i < text.Length; i++)
        {
            var end = text[i] == '<' ? text.IndexOf('>', i) : -1;
            units.Add(end < 0 ? text[i].ToString() : text[i..(end + 1)]);
            if (end >= 0)
                i = end;
        }
        return units;
    }

    static bool CheckOpenTag(string textGroup) => textGroup is ['<', not '/', ..];

    static bool CheckCloseTag(string textGroup) => textGroup is ['<', '/', ..];

    /// <summary>For "&lt;color=red>" as for "&lt;b>".</summary>
    static string GetCloseTag(string str) => $"</{str[1..str.IndexOfAny(['=', '>'])]}>";

    /// <summary>What lies between the tags of a text that is to be shown at once.</summary>
    static string RemoveImmediateTag(string text) => IMMEDIATE_PATTERN.Replace(text, "$1");
}
