using static Velto.Workshop.Showing;

namespace Velto.Workshop;

// Many small classes, here and in the files beside it, because each is found by the name of its widget.

static class MainButtonSamples
{
    [Sample]
    static void Orange(MainButton button) => button.Setup(MainButton.ButtonType.ORANGE).SetLabel("Start").OnClickHandler = Nothing;

    [Sample]
    static void Gray(MainButton button) => button.Setup(MainButton.ButtonType.GRAY).SetLabel("Cancel").OnClickHandler = Nothing;

    [Sample]
    static void Red(MainButton button) => button.Setup(MainButton.ButtonType.RED).SetLabel("Delete").OnClickHandler = Nothing;

    [Sample]
    static void Pressed(MainButton button) => Press(button.Setup(MainButton.ButtonType.ORANGE).SetLabel("Start"));

    [Sample]
    static void Disabled(MainButton button) => button.Setup(MainButton.ButtonType.ORANGE).SetLabel("Start").DisableTap();

    [Sample]
    static void WithLongPress(MainButton button) =>
        button.Setup(MainButton.ButtonType.GRAY).SetLabel("Hold me").OnClickHandler = button.OnLongClickHandler = Nothing;
}

static class SubButtonSamples
{
    [Sample]
    static void Orange(SubButton button) => button.Setup(SubButton.ButtonType.ORANGE).SetLabel("Save").OnClickHandler = Nothing;

    [Sample]
    static void Blue(SubButton button) => button.Setup(SubButton.ButtonType.BLUE).SetLabel("Sort").OnClickHandler = Nothing;

    [Sample]
    static void Gray(SubButton button) => button.Setup(SubButton.ButtonType.GRAY).SetLabel("Edit").OnClickHandler = Nothing;

    [Sample]
    static void Pressed(SubButton button) =>
        Press(button.Setup(SubButton.ButtonType.BLUE).SetLabel("Sort").SetWidth(SubButton.ButtonWidth.WIDTH_222));

    [Sample]
    static void Disabled(SubButton button) =>
        button.Setup(SubButton.ButtonType.BLUE).SetLabel("Sort").SetWidth(SubButton.ButtonWidth.WIDTH_288).DisableTap();

    [Sample]
    static void GreyButTappable(SubButton button)
    {
        Orange(button);
        button.SetWidth(SubButton.ButtonWidth.WIDTH_444).DisableView = true;
    }
}

static class MiniSubButtonSamples
{
    [Sample]
    static void Orange(MiniSubButton button) =>
        button.Setup(MiniSubButton.ButtonType.ORANGE).SetLabel("Receive").SetWidth(MiniSubButton.ButtonWidth.WIDTH_288).OnClickHandler =
            Nothing;

    [Sample]
    static void Blue(MiniSubButton button) => button.Setup(MiniSubButton.ButtonType.BLUE).SetLabel("Details").OnClickHandler = Nothing;

    [Sample]
    static void Gray(MiniSubButton button) => button.Setup(MiniSubButton.ButtonType.GRAY).SetLabel("Max").OnClickHandler = Nothing;

    [Sample]
    static void Pressed(MiniSubButton button) => Press(button.Setup(MiniSubButton.ButtonType.GRAY).SetLabel("Max"));

    [Sample]
    static void Disabled(MiniSubButton button) => button.Setup(MiniSubButton.ButtonType.GRAY).SetLabel("Max").DisableTap();
}

static class HexaButtonSamples
{
    [Sample]
    static void Label(HexaButton button) => button.Setup("Filter").SetWidth(HexaButton.ButtonWidth.WIDTH_240).OnClickHandler = Nothing;

    [Sample]
    static void Icon(HexaButton button) => button.Setup("Rarity").SetIcon(Sprite.Named("glyph_sort")).OnClickHandler = Nothing;

    [Sample]
    static void Pressed(HexaButton button) => Press(button.Setup("Rarity").SetIcon(Sprite.Named("glyph_sort")));

    [Sample]
    static void Disabled(HexaButton button) => button.Setup("Lock").SetIcon(Sprite.Named("glyph_lock")).DisableTap();
}

static class ConfirmButtonSamples
{
    [Sample]
    static void LargeOrange(ConfirmButton button) => Fill(button, ConfirmButton.ButtonType.LARGE_OR, "Yes");

    [Sample]
    static void LargeGray(ConfirmButton button) => Fill(button, ConfirmButton.ButtonType.LARGE_GY, "No");

    [Sample]
    static void LargeYellow(ConfirmButton button) => Fill(button, ConfirmButton.ButtonType.LARGE_YL, "Go on");

    [Sample]
    static void SmallOrange(ConfirmButton button) => Fill(button, ConfirmButton.ButtonType.SMALL_OR, "Yes");

    [Sample]
    static void SmallGray(ConfirmButton button) => Fill(button, ConfirmButton.ButtonType.SMALL_GY, "No");

    [Sample]
    static void SmallYellow(ConfirmButton button) => Fill(button, ConfirmButton.ButtonType.SMALL_YL, "Go on");

    [Sample]
    static void Smallest(ConfirmButton button) => Fill(button, ConfirmButton.ButtonType.EXTRA_SMALL_YL, "Go on");

    [Sample]
    static void Pressed(ConfirmButton button) => Press(Fill(button, ConfirmButton.ButtonType.SMALL_YL, "Go on"));

    [Sample]
    static void Disabled(ConfirmButton button) => Fill(button, ConfirmButton.ButtonType.SMALL_YL, "Go on").DisableTap();

    static ConfirmButton Fill(ConfirmButton button, ConfirmButton.ButtonType type, string label)
    {
        button.OnClickHandler = Nothing;
        return button.Setup(type).SetLabel(label).SetWidth(320);
    }
}
