namespace Velto;

/// <summary>Says how the materials of a stage are drawn and which of its meshes move.</summary>
public class StageProperty : DataAsset
{
    public string stageName = "";
    public List<StageMaterialProperty> stageMaterialParams = [];
}
