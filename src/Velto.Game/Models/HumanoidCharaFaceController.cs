namespace Velto;

/// <summary>Changes a person's expression, lets the eyes blink and the mouth move.</summary>
public class HumanoidCharaFaceController : Component
{
    const float BLINK_INTERVAL = 0.05f,
        BLINK_CLOSE_INTERVAL_MIN = 4,
        BLINK_CLOSE_INTERVAL_MAX = 8;
    const float LIP_CLOSE_LARGE_INTERVAL = 0.125f,
        LIP_CLOSE_SMALL_INTERVAL = 0.175f,
        LIP_CLOSE_INTERVAL = 0.09f;

    Routine? _eyeRoutine,
        _lipRoutine;
    Material? _faceChangeMaterial;

    /// <summary>Null for models without a face to change.</summary>
    public Material? FaceMaterial =>
        _faceChangeMaterial =
            _faceChangeMaterial.Live
            ?? Object
                .AllBelow<Model>()
                .SelectMany(static model => model.Materials)
                .LastOrDefault(static material => material.Name.Contains("_face_tex", StringComparison.Ordinal));

    /// <summary>How its last words end, or have ended.</summary>
    public CharacterDefine.Mouth EndMouth { get; private set; }

    public bool IsSyncingLip => _lipRoutine is not null;

    // Blinking ends when a character is switched off, though nobody has asked for that.
    protected override void OnEnabled()
    {
        if (_eyeRoutine is not null)
            BlinkEye();
    }

    /// <summary>Blinking ends with it; start it again when it is wanted.</summary>
    public void ChangeFace(CharacterDefine.Face faceType)
    {
        if (FaceMaterial is null || (uint)faceType >= FaceTextureDefine.UV_EYE.Length)
            return;
        StopBlinkEye();
        ChangeEye(faceType);
        ChangeMouth(faceType == CharacterDefine.Face.CLOSE_EYES ? CharacterDefine.Mouth.NORMAL : (CharacterDefine.Mouth)faceType);
    }

    public void ChangeFace(int faceIndex) => ChangeFace((CharacterDefine.Face)faceIndex);

    public void ChangeEye(CharacterDefine.Face face) => ChangeEye((int)face);

    public void ChangeEye(int faceIndex)
    {
        if (!TryChange("_UVOfstEye", FaceTextureDefine.UV_EYE, faceIndex))
            Log.Error($"change eye invalid param. FaceMaterial : {FaceMaterial?.Name} : {faceIndex}");
    }

    public void ChangeMouth(CharacterDefine.Mouth mouth) => ChangeMouth((int)mouth);

    public void ChangeMouth(int mouthIndex)
    {
        if (!TryChange("_UVOfstMouth", FaceTextureDefine.UV_MOUTH, mouthIndex))
            Log.Error($"change mouth invalid param. FaceMaterial: {FaceMaterial?.Name} : {mouthIndex}");
    }

    bool TryChange(string property, Vector4[] cells, int index)
    {
        if (FaceMaterial is not { } face || (uint)index >= cells.Length)
            return false;
        face.Set(property, cells[index]);
        return true;
    }

    public void BlinkEye()
    {
        if (FaceMaterial is null)
            return;
        StopBlinkEye();
        _eyeRoutine = Run(Blink());
    }

    public void StopBlinkEye()
    {
        _eyeRoutine?.Stop();
        _eyeRoutine = null;
        if (FaceMaterial is not null)
            ChangeEye(CharacterDefine.Face.NORMAL);
    }

    async Routine Blink()
    {
        while (true)
        {
            ChangeEye(CharacterDefine.Face.NORMAL);
            await Wait.Seconds(Chance.Between(BLINK_CLOSE_INTERVAL_MIN, BLINK_CLOSE_INTERVAL_MAX));
            ChangeEye(CharacterDefine.Face.CLOSE_EYES);
            await Wait.Seconds(BLINK_INTERVAL);
        }
    }

    /// <param name="syncCount">How often the mouth opens; below 0 until <see cref="StopSyncLip"/>.</param>
    /// <param name="mouth">How it ends.</param>
    public void SyncLip(int syncCount, SyncLipType syncLipType, CharacterDefine.Mouth mouth)
    {
        EndMouth = mouth;
        StopSyncLip(mouth);
        if (FaceMaterial is not null && Object.ActiveInTree)
            _lipRoutine = Run(Speak(syncCount, syncLipType == SyncLipType.RANDOM_CLOSE, mouth));
    }

    public void StopSyncLip(CharacterDefine.Mouth mouth)
    {
        _lipRoutine?.Stop();
        _lipRoutine = null;
        if (FaceMaterial is not null)
            ChangeMouth(mouth);
    }

    async Routine Speak(int count, bool closesOften, CharacterDefine.Mouth end)
    {
        for (; count != 0; count--)
        {
            ChangeMouth(CharacterDefine.Mouth.LIP2);
            await Wait.Seconds(LIP_CLOSE_SMALL_INTERVAL);
            if (closesOften && count % GameRandom.Range(1, 4) == 0)
            {
                ChangeMouth(CharacterDefine.Mouth.NORMAL);
                await Wait.Seconds(LIP_CLOSE_INTERVAL);
            }
            ChangeMouth(CharacterDefine.Mouth.LIP1);
            await Wait.Seconds(LIP_CLOSE_LARGE_INTERVAL);
        }
        ChangeMouth(end);
    }
}
