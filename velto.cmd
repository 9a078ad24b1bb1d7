@echo off
rem The one door to Velto on Windows; see the script "velto" beside this file for what each command does.
setlocal
cd /d "%~dp0"
set DOTNET_CLI_TELEMETRY_OPTOUT=1
set DOTNET_NOLOGO=1
set PROJECT=Velto.Workshop
if "%1"=="" goto usage
if "%1"=="play" set PROJECT=Velto.Desktop
if "%1"=="serve" set PROJECT=Velto.Desktop
if "%1"=="test" ( dotnet test src\Velto.Tests -c Release & exit /b )
if "%1"=="format" ( dotnet tool restore && dotnet csharpier format src & exit /b )
dotnet build src\%PROJECT% -c Release -v quiet --nologo || exit /b 1
dotnet src\%PROJECT%\bin\Release\net10.0\%PROJECT%.dll %*
exit /b
:usage
echo velto play, serve, screen NAME, check, battle QUEST, missing, test, bench, format
