namespace Velto.Content;

/// <summary>As Nan tells it: somebody very like Aria, in a white cape.</summary>
sealed class Queen : Aria
{
    protected override Look Daily => base.Daily with { Main = 0xB8863A, Third = 0x8A5A28, Cape = 0xFBFAF4, CapeLining = 0xF2C562, Hair = 0xD8E0EE, HairTip = 0xB4C0DA };

    protected override void Finery(Finery finery, Tailor tailor, Figure figure)
    {
        tailor.Tiara();
        finery.Fur(0xFFFFFF);
    }
}
