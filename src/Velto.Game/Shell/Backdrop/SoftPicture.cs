namespace Velto;

/// <summary>Pictures out of focus, for what lies behind everything: made once, and not in each frame.</summary>
static class SoftPicture
{
    const string SheetLayer = "Soft picture";
    const int Edge = 512; // what is soft needs no more

    /// <param name="host">Has the sheet for a moment.</param>
    /// <returns>Belongs to the caller.</returns>
    public static async Routine<Texture> Make(Sprite? picture, SceneObject host, int radius, int times = 1)
    {
        var sheet = new SceneObject(SheetLayer, host) { Layer = SheetLayer, Size = Screen.Size };
        sheet.Add<Image>().Sprite = picture;
        var camera = sheet.Add<Camera>();
        camera.Enabled = false; // for one picture, never for the screen
        camera.Layers.Add(SheetLayer);
        await Wait.EndOfFrame;
        var soft = Texture.Canvas(Edge, Edge);
        camera.DrawInto(soft);
        TextureUtils.ApplyBlur(soft, radius, times);
        sheet.Destroy();
        return soft;
    }
}
