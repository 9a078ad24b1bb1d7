namespace Velto;

/// <summary>Downloads tables of the game's content. The server leaves out those that are held here already.</summary>
public sealed class VeltoMasterDataApiManager
{
    public void AllDataLoad(Action<IVeltoApiRequestOp<MasterResponseDto>>? onComplete) =>
        GetData([.. Enum.GetValues<MasterKeyName>()], onComplete);

    public void GetData(List<MasterKeyName> apiKeys, Action<IVeltoApiRequestOp<MasterResponseDto>>? onComplete) =>
        VeltoApiClient.ExecuteMaster(
            CreateRequest(GetKeyName(apiKeys)),
            operation =>
            {
                if (operation.IsSuccess)
                    ServiceContainer.VeltoMasterDataManager.SaveMasterData(operation.Response);
                onComplete?.Invoke(operation);
            }
        );

    public List<string> GetKeyName(List<MasterKeyName> apiKeys) => apiKeys.ConvertAll(MasterKeyAttribute.GetLabel);

    public Dictionary<string, MasterRequestDto> CreateRequest(List<string> keys) =>
        keys.ToDictionary(
            key => key,
            key => new MasterRequestDto
            {
                method = "master.get",
                data = new() { key = key, hash = ServiceContainer.VeltoMasterDataManager.GetHashCode(key) },
            }
        );
}
