namespace Velto.Tests;

public class LabelTests : EngineTest
{
    static Label Write(string text, float width = 0, bool wrap = false)
    {
        var label = Place<Label>();
        label.Object.Size = new(width, 60);
        label.Wrap = wrap;
        label.Text = text;
        label.Style = new() { Size = 40 };
        return label;
    }

    static Vector2 SizeOf(string text) => Write(text).TextSize;

    [Theory]
    [InlineData("one two three", 170, "one two|three")]
    [InlineData("one\ntwo", 500, "one|two")]
    [InlineData("one\n\ntwo", 500, "one||two")]
    [InlineData("incomprehensible", 120, "incom|prehe|nsible")] // a word that is too long is cut
    [InlineData("空の島へ行こう。風が", 200, "空の島へ行|こう。風が")]
    [InlineData("あいうえお。かき", 200, "あいうえ|お。かき")] // no full stop begins a line
    [InlineData("あいうえ「かき」", 200, "あいうえ|「かき」")] // no opening bracket ends one
    [InlineData("a สวัสดี", 40, "a|ส|วั|ส|ดี")] // a mark stays with its letter
    public void WrapsAtWordsAndBetweenJapaneseLetters(string text, float width, string lines)
    {
        var label = Write(text, width, wrap: true);
        var expected = SizeOf(lines.Replace('|', '\n'));
        Near(expected.X, label.TextSize.X);
        Near(expected.Y, label.TextSize.Y);
    }

    [Fact]
    public void WhatPlayersWroteIsShownAsWritten()
    {
        const string WORDS = "<size=99>W";
        var plain = Write(WORDS);
        Assert.True(plain.TextSize.Y > SizeOf("W").Y);
        plain.Plain = true;
        Near(SizeOf("<sizE=99>W").Y, plain.TextSize.Y);
        Assert.Equal(plain.TextSize, SizeOf($"<color=#FF0000>{Label.Escape(WORDS)}</color>"));
        Assert.Equal([WORDS, WORDS], Sight.Of(Engine).Texts.Where(static text => text.Contains("size")));
    }

    // Whatever fonts the machine has. Letter 0 of a font is the box.
    [Theory]
    [InlineData("😀✨❤️🫠🥹🍲🦊", 7)]
    [InlineData("👍🏽☝🏽1️⃣👩‍👩‍👧‍👦👩‍❤️‍👩🤷‍♀️🏴‍☠️🇩🇪", 8)]
    [InlineData("Ça va\u202F? 1\u00A0000\u2003€\t葛\U000E0100\u202Eabc\u0007", 19)]
    [InlineData("e\u0301か\u3099q\u0303", 3)]
    public void WhatIsPastedLeavesNoBox(string text, int seen)
    {
        var letters = Arrange(text);
        Assert.DoesNotContain(letters, static letter => letter.Glyph == 0);
        Assert.Equal(seen, letters.Count(static letter => letter.Advance > 0));
    }

    [Fact]
    public void ANarrowSpaceIsASpace() =>
        Assert.Equal(FontFace.Of(TextFace.Medium).Letter(' '), FontFace.Of(TextFace.Medium).Letter(0x202F));

    [Fact]
    public void NobodyHeapsMarksOnWhatOthersSay() =>
        Assert.All(Arrange("A" + new string('\u0323', 100)), static mark => Assert.InRange(mark.Shift.Y, -20, 20));

    static TextLayout.Letter[] Arrange(string text)
    {
        var layout = new TextLayout();
        layout.Arrange(text, isPlain: true, new() { Size = 40 });
        return layout.LineAt(0, 0, out _, out _).ToArray();
    }

    // As they stand from left to right; a bracket then shows its mirrored form. A letter without a font has a box, which is enough here.
    [Theory]
    [InlineData("אבג", "גבא")]
    [InlineData("אב (12.5)!", "!)12.5( בא")]
    [InlineData("to אב, גד and me", "to דג ,בא and me")]
    [InlineData("אב, Ben (12) B4! 3 4.", ".Ben (12) B4! 3 4 ,בא")]
    [InlineData("no brackets (here)", "no brackets (here)")]
    public void HebrewIsReadFromTheRight(string text, string seen)
    {
        Assert.Equal(seen, string.Concat(Arrange(text).OrderBy(static letter => letter.X).Select(static letter => (char)letter.Rune)));
    }

    [Fact]
    public void ALetterThatTheFontLacksIsBorrowed()
    {
        const int HEBREW_ALEF = 0x5D0;
        var own = FontFace.Of(TextFace.Medium);
        Assert.Equal(0, own.Letter(HEBREW_ALEF).Glyph);
        Assert.Same(own, own.For('a'));
        var lender = own.For(HEBREW_ALEF);
        var isBareMachine = OperatingSystem.IsLinux() && !Directory.Exists("/usr/share/fonts/truetype/dejavu");
        Assert.True(isBareMachine || lender.Letter(HEBREW_ALEF).Glyph != 0);
        Assert.Equal(SizeOf("[+]"), SizeOf("【＋】")); // no font of the machine is asked for them
        Assert.Equal(SizeOf("ab").X, SizeOf("ab\u200D\uFE0F").X);
    }

    [Theory]
    [InlineData("<b>x</b>", "x")]
    [InlineData("a<color=#FF0000>b</color>c", "abc")]
    [InlineData("<size=40>a</size>", "a")]
    [InlineData("a < b > c", "a < b > c")]
    [InlineData("<i>a</i>", "<i>a</i>")]
    [InlineData("<color=red>a", "<color=red>a")]
    [InlineData("a</b>", "a</b>")]
    public void KnowsThreeTags(string text, string shown)
    {
        var label = Write(text);
        label.Style = label.Style with { Face = TextFace.Black }; // <b> can't make it heavier
        var plain = Write(shown.Replace("<", "< ")); // a blank keeps it from being a tag
        var blank = Write(" ");
        plain.Style = blank.Style = label.Style;
        Assert.Equal(plain.TextSize.X - blank.TextSize.X * shown.Count(letter => letter == '<'), label.TextSize.X, 3f);
    }

    [Fact]
    public void TheSizeIsRightAtOnce()
    {
        var label = Write("12:34");
        var width = label.TextSize.X;
        label.Text = "98:76";
        Near(width, label.TextSize.X); // digits are equally wide
        label.Text = "98:76\n1";
        Near(width, label.TextSize.X);
        label.Style = label.Style with { Size = 80 };
        Near(width * 2, label.TextSize.X);
        label.Text = "<size=40>98:76</size>";
        Near(width, label.TextSize.X);
        label.Text = "";
        Assert.Equal(0, label.TextSize.X);
    }

    [Fact]
    public void AWrappedTextGrowsWithEachLine()
    {
        var label = Write("one two three four", 240, wrap: true);
        var two = label.TextSize.Y;
        label.Object.Size = new(1000, 60);
        Near(two / 2, label.TextSize.Y);
    }

    [Fact]
    public void PairsStandCloser()
    {
        Assert.True(SizeOf("To").X < SizeOf("T").X + SizeOf("o").X - 1);
    }

    [Fact]
    public void AnUnknownStyleNamesTheNearest()
    {
        Assert.Equal(42, TextStyle.Named("heavy42").Size);
        Assert.Contains("'popup'", Assert.Throws<ArgumentException>(() => TextStyle.Named("popop")).Message);
        Assert.Contains("'accent'", Assert.Throws<ArgumentException>(() => Color.Named("acent")).Message);
        Assert.Contains("'btn_orange'", Assert.Throws<ArgumentException>(() => Sprite.Named("btn_ornge")).Message);
    }
}
