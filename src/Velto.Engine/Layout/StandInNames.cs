namespace Velto;

/// <summary>Names of the style file until it is there.</summary>
static class StandInNames
{
    extension(Sprite)
    {
        public static Sprite? Named(string name) => null;
        public static Sprite? Known(string name) => null;
    }
}

static class StandInColors
{
    extension(Color)
    {
        public static Color Named(string name) => Color.White;
    }
}
