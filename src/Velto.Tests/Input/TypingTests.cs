/*
 * Checks the text field through simulated keys and taps: editing, limits, marks, focus and how
 * typing ends. Keys are queued in the order a person would press them, and a turn of the engine
 * follows before the result is read. Most scenarios start from Input, which hands back a field
 * that already has the focus, since typing into a field without it changes nothing.
 */
namespace Velto.Tests;

public class TypingTests : EngineTest
{
    /// <summary>
    /// The focus comes from a real tap, and the turn lets it arrive before the first key.
    /// </summary>
    TextInput Input()
    {
        var input = Engine.Root.AddChild<TextInput>();
        Pointer.Tap(input.Object);
        Engine.Turn();
        return input;
    }

    [Fact]
    public void SelectedTextIsCutAndPasted()
    {
        var input = Input();
        var changes = new List<string>();
        input.Changed += changes.Add;
        Keyboard.Type("Tide crown");
        // Selects back over the last word, so the cut takes "crown" and leaves "Tide " with its
        // space. Pasted at the start this gives "crownTide ", and Delete then takes the T behind
        // the caret. Each edit reports its own change, though all run in one turn.
        Keyboard.Press(EditKey.Left, select: true, word: true);
        Keyboard.Press(EditKey.Cut);
        Keyboard.Press(EditKey.Home);
        Keyboard.Press(EditKey.Paste);
        Keyboard.Press(EditKey.Delete);
        Engine.Turn();
        Assert.Equal(("crownide ", "crown"), (input.Text, Screen.Clipboard));
        Assert.Equal(["Tide crown", "Tide ", "crownTide ", "crownide "], changes);
    }

    /// <summary>
    /// With OffersText the present text gives way whole to the first typing, and a second tap into
    /// the field must not undo that.
    /// </summary>
    [Theory]
    [InlineData(1), InlineData(2)]
    public void WhatIsOfferedIsReplacedByWhoeverClicksAndTypes(int clicks)
    {
        var input = Engine.Root.AddChild<TextInput>();
        input.Text = "Clerk";
        input.OffersText = true;
        for (var i = 0; i < clicks; i++)
        {
            Pointer.Tap(input.Object);
            Engine.Turn();
        }
        Keyboard.Type("Wren");
        Engine.Turn();
        Assert.Equal("Wren", input.Text);
    }

    [Fact]
    public void OnlyWhatFitsIsTakenAndNoLetterIsHalved()
    {
        var input = Input();
        input.Limit = 4;
        // A filter answers with the letter to write, or with '\0' to drop it. The line break goes
        // as well, so "a\nxb" becomes "AB".
        input.Filter = static c => c == 'x' ? '\0' : char.ToUpperInvariant(c);
        Keyboard.Type("a\nxb");
        Keyboard.Type("cd👩‍👩‍👧‍👦");
        Engine.Turn();
        Assert.Equal("ABCD", input.Text);
        // The family is many chars but counts as one letter: at "ABCD" it has no room under a
        // limit of 4, fits whole under 5, and then leaves none for the next face. Backspace takes
        // it whole too.
        input.Limit = 5;
        Keyboard.Type("👩‍👩‍👧‍👦😀");
        Engine.Turn();
        Assert.Equal("ABCD👩‍👩‍👧‍👦", input.Text);
        Keyboard.Press(EditKey.Backspace);
        Engine.Turn();
        Assert.Equal("ABCD", input.Text);
        Keyboard.Press(EditKey.SelectAll);
        // A letter the filter drops does not clear the selection either.
        Keyboard.Type("x");
        Engine.Turn();
        Assert.Equal("ABCD", input.Text);
        // A book, and one in the accents of a letter.
        foreach (var book in (string[])["e" + new string('\u0301', 100_000), new('y', 100_000)])
        {
            // End gives up the selection, so the paste is added instead of replacing "ABCD". The
            // accented book leaves nothing behind, and of the other one only a single Y fits.
            Keyboard.Press(EditKey.End);
            Screen.Clipboard = book;
            Keyboard.Press(EditKey.Paste);
            Engine.Turn();
        }
        Assert.Equal("ABCDY", input.Text);
    }

    // A mark needs no room of its own, and the last one typed is the first to go.
    [Fact]
    public void LettersAreWrittenWithTheirMarks()
    {
        var input = Input();
        input.Limit = 2;
        // Sent one char at a time, so the marks arrive when both places are already taken and must
        // still join their letter. The last letter would be a third and is refused.
        foreach (var sign in "กกี่ก")
            Keyboard.Type(sign.ToString());
        Engine.Turn();
        Assert.Equal("กกี่", input.Text);
        Keyboard.Press(EditKey.Backspace);
        Engine.Turn();
        Assert.Equal("กกี", input.Text);
        Keyboard.Press(EditKey.Backspace, word: true);
        Engine.Turn();
        Assert.Equal("", input.Text);
    }

    [Fact]
    public void ItTellsHowItWasLeft()
    {
        var input = Input();
        var ends = new List<TypingEnd>();
        var backs = 0;
        // EndedBy is read inside the event, so it must be set before Ended is raised.
        input.Ended += _ => ends.Add(input.EndedBy);
        // Would count a back press that got past the field; the field keeps it for itself, so the
        // count stays 0.
        Pointer.Back += () => ++backs > 0;
        foreach (var leave in (Action[])[() => Keyboard.Press(EditKey.Return), Pointer.PressBack, () => Pointer.Press(new(500, 900))])
        {
            input.Focus();
            leave();
            Engine.TurnSeconds(0.1f);
        }
        Assert.Equal([TypingEnd.Return, TypingEnd.Escape, TypingEnd.Elsewhere], ends);
        Assert.Equal(0, backs);
    }

    [Fact]
    public void ATapElsewhereOrReturnEndsIt()
    {
        var input = Input();
        var ended = new List<string>();
        input.Ended += ended.Add;
        // The composed text is only provisional: what is typed next takes its place and is not
        // added to it.
        Keyboard.Compose("にほ");
        Keyboard.Type("日本");
        Engine.Turn();
        Pointer.Press(new(500, 900));
        Engine.Turn();
        Assert.Equal(("日本", false), (Assert.Single(ended), input.IsFocused));
        Keyboard.Type("late");
        Engine.Turn();
        Assert.Equal("日本", input.Text);
    }
}
