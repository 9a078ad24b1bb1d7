namespace Velto.Content;

/// <summary>How a surface takes the light.</summary>
/// <param name="Bias">Above 0 it is lit sooner, below 0 it stays in the shade longer.</param>
/// <param name="Line">Thickness of its outline; 0 has none.</param>
/// <param name="Gloss">0.2 cloth with a sheen, 0.5 to 0.9 small round metal.</param>
/// <param name="Rim">Light along its edges.</param>
readonly record struct Finish(float Bias = 0, float Line = 1, float Gloss = 0, float Rim = 1)
{
    public static readonly Finish Plain = new(0, 1, 0, 1);
}
