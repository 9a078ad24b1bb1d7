@echo off
rem The one door to Velto on Windows; see the script "velto" beside this file for what each command does.
setlocal
cd /d "%~dp0"
set DOTNET_CLI_TELEMETRY_OPTOUT=1
set DOTNET_NOLOGO=1
if "%~1"=="" goto usage
if "%~1"=="--help" goto usage
where dotnet >nul 2>nul || (echo Velto needs the .NET SDK 10: https://dotnet.microsoft.com/download& exit /b 1)
if "%~1"=="test" goto test
if "%~1"=="format" goto format

set WORKSHOP=src\Velto.Workshop\bin\Release\net10.0\Velto.Workshop.dll
set DESKTOP=src\Velto.Desktop\bin\Release\net10.0\Velto.Desktop.dll
if not exist %WORKSHOP% echo Building the game; the first time that takes a minute or two.
dotnet build src\Velto.Workshop -c Release -v quiet --nologo || exit /b 1
if "%~1"=="play" goto play
if "%~1"=="serve" goto desktop
dotnet %WORKSHOP% %*
exit /b

:play
rem A player sees the whole world; a script makes do with what is there.
for %%A in (%*) do if "%%~A"=="--script" goto desktop
if "%~2"=="--help" goto desktop
dotnet %WORKSHOP% make || echo Some of the world is missing in this game; the next start tries again.
:desktop
dotnet %DESKTOP% %*
exit /b

:test
if "%~2"=="" (dotnet test src\Velto.Tests -c Release) else (dotnet test src\Velto.Tests -c Release --filter "%~2")
exit /b

:format
dotnet tool restore >nul || exit /b 1
if "%~2"=="--check" (dotnet csharpier check src) else (dotnet csharpier format src)
exit /b

:usage
echo velto play, serve, screen NAME, make, check, row TABLE, battle QUEST, journeys, test [FILTER], bench, format
