namespace Velto;

/// <summary>A title that is shown as it is written, tags and all: for names that players gave.</summary>
public class PopupTitleTemplateNormalText : PopupTitleTemplate;
