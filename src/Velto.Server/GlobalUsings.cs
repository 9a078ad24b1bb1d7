// Rows and records under the names that the game's data uses.
global using CharacterRow = Velto.CharacterMasterResponseData;
global using ItemRow = Velto.ItemMasterResponseData;
global using QuestRow = Velto.QuestMasterResponseData;
global using UserCharacter = Velto.UserGetCharacterListResponseData;
global using UserWeapon = Velto.UserGetWeaponListResponseData;
global using WeaponRow = Velto.WeaponMasterResponseData;
