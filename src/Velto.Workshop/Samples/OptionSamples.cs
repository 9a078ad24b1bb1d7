namespace Velto.Workshop;

static class OptionPhrasePopupSamples
{
    [Sample]
    static void Six(OptionPhrasePopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("OPTION_PHRASES") };
        foreach (var text in (string[])["Fair tide!", "Wait for me.", "Well struck!", "Mind your head.", "Tea?", "Same time tomorrow."])
            popup.PhraseList.Add(new UserPhraseData { PhraseId = text, Text = text });
    }
}

static class NameInputPopupSamples
{
    [Sample]
    static void New(NameInputPopupViewModel popup) => popup.PopupData = new GenericPopupData();
}
