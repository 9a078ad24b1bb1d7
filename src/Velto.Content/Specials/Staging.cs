namespace Velto.Content;

/// <summary>The setting of a special skill in the making.</summary>
sealed class Staging(SpecialSkillSetting setting)
{
    /// <summary>Seconds that a blow takes to reach the enemy.</summary>
    public const float FLIGHT = 0.36f;

    public SpecialSkillSetting Setting => setting;

    /// <summary>Players have one.</summary>
    public Film? Film { get; set; }

    /// <summary>An effect on the performer; a name without its number takes the colour of the attribute.</summary>
    public Staging Show(float time, string id, Vector3 at = default, float scale = 1, Vector3 turn = default, string? follows = null)
    {
        setting.settings.Add(new() { id = id, isApplyAttributeColor = !char.IsDigit(id[^1]), delay = time, position = at, scale = scale, _rotation = turn, isSkl = follows is not null, followTargetTFName = follows, isMute = true });
        return this;
    }

    public Staging Hear(float time, params string[] sounds)
    {
        setting.motionSeDataList.AddRange(sounds.Select(sound => new CoreSEData { seId = sound, delay = time }));
        return this;
    }

    public Staging Shout(float time, SpecialSkillVoice voice)
    {
        setting.motionVoiceDataList.Add(new() { voice = voice, delay = time, lipCount = 2 });
        return this;
    }

    /// <summary>Some small blows, anywhere on the target.</summary>
    public Staging Hits(float time, int count, float gap = 0.11f)
    {
        for (var i = 0; i < count; i++) Hit(time + i * gap, new() { assetId = EffectDefine.EF_HIT, isApplyAttributeColor = true, efLv = EffectDefine.EffectLv.LV_3, isRandomPosition = true }, 1);
        return this;
    }

    /// <summary>The last blow, and after a breath the end.</summary>
    public Staging Finish(float time, string effect, float motionLength, bool isColored = true)
    {
        Hit(time, new() { assetId = effect, isApplyAttributeColor = isColored }, 3);
        setting.duration = setting.camDuration = MathF.Max(motionLength, time + 1.05f);
        return Hear(time, "se_shockwave_00");
    }

    void Hit(float time, MotionHitEffectData hit, int shake)
    {
        hit.delay = time;
        setting.hitEffectList.Add(hit);
        Film?.Shake(time, shake);
    }

    public byte[] Bundle(string name, float pivot)
    {
        var bundle = new BundleWriter();
        if (Film is not null)
        {
            setting.camAnimClip = new() { Name = "camera" };
            setting.isMayaCamera = true;
            setting.startPlayerAura = Film.FaceUntil;               // it would cross the face
            bundle.Motion(setting.camAnimClip.Name, Film.Bake(setting.camDuration, pivot), inner: true);
        }
        return bundle.Data(name, setting).ToArray();
    }
}
