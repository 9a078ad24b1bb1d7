namespace Velto;

/// <summary>Prints the labels of a draw for logs.</summary>
static class GachaLabels
{
    public static string ToText(GachaLabelType[]? labels) =>
        labels is { Length: > 0 } ? $"[{string.Concat(labels.Select(label => label + ", "))}]" : "";
}
