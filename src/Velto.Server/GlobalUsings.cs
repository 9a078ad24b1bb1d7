// Rows of the master tables under the names that the game's data uses.
global using WeaponRow = Velto.WeaponMasterResponseData;
