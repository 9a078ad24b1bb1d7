global using Velto;
