namespace Velto;

/// <summary>Holds the companion of a fighter, if it has one.</summary>
public class BioController : Component
{
    InGameBiometrics? _bio;

    public void AttachBio(InGameBiometrics bio)
    {
        RemoveBio();
        _bio = bio;
    }

    public bool HasBio() => _bio != null;

    public void RemoveBio()
    {
        _bio.Live?.Object.Destroy();
        _bio = null;
    }

    public void ShowBio()
    {
        if (_bio.Live is not { } bio)
            return;
        bio.ApplyPosition();
        bio.Object.Active = true;
    }

    /// <inheritdoc cref="InGameBiometrics.Land"/>
    public void LandBio() => _bio.Live?.Land();

    public void HideBio() => _bio.Live?.Object.Active = false;
}
