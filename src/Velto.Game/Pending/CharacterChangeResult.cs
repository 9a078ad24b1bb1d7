#nullable disable
namespace Velto;

public partial class CharacterChangeResult;
