using static Velto.GameState;

namespace Velto;

/// <summary>Makes a tip of the server's record.</summary>
public class TipsDtoConverter
{
    public ITipsData ConvertTipMasterResponse(TipMasterResponseData response) =>
        new TipsData
        {
            TipsId = response.tip_id,
            Category =
            [
                .. (response.categories ?? []).Where(category => !string.IsNullOrEmpty(category)).Select(Utility.TipsCategoryStringToEnum),
            ],
            Title = response.title,
            Text = response.text,
            AssetId = response.asset_id,
            ConditionSet = Works.ConditionDataManager.GetData(response.condition_set_id),
            CharacterData = string.IsNullOrEmpty(response.character_id) ? null : Works.CharacterDataManager.GetData(response.character_id),
            Type =
                !string.IsNullOrEmpty(response.character_id) ? TipsType.CHARACTER
                : !string.IsNullOrEmpty(response.asset_id) ? TipsType.IMAGE_AND_TEXT
                : TipsType.TEXT,
        };
}
