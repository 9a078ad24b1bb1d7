using Velto.Server;

namespace Velto.Workshop;

/// <summary>Whoever comes through the arch is announced by a picture much larger than the screen, which must be moved to his head.</summary>
sealed class ArrivalsShowTheirFace : ICheck
{
    public IEnumerable<Finding> Run(GameData data) =>
        from companion in data.All<CompanionRow>()
        let picture = data.Find<CharacterRow>(companion.character_id)?.asset_id
        where picture is not null && !GachaRewardCharacterController.ToTheHead.ContainsKey(picture)
        select new Finding(
            data.PlaceOf("companion", companion.character_id),
            $"GachaRewardCharacterController.ToTheHead doesn't say where the head is in the picture of '{picture}'"
        );
}
