namespace Velto;

/// <summary>A title that is shown as it is written, tags and all: for names that players gave.</summary>
[Spare]
public class PopupTitleTemplateNormalText : PopupTitleTemplate;
