// Rows and records under the names that the game's data uses.
global using CharacterRow = Velto.CharacterMasterResponseData;
global using WeaponRow = Velto.WeaponMasterResponseData;
global using ItemRow = Velto.ItemMasterResponseData;
global using QuestRow = Velto.QuestMasterResponseData;
global using UserWeapon = Velto.UserGetWeaponListResponseData;
global using UserCharacter = Velto.UserGetCharacterListResponseData;
