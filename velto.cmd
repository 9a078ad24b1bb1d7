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
set BUILT=src\Velto.Workshop\bin\Release\built
set MADE=src\Velto.Workshop\bin\Release\made
call :compare %BUILT% "src,Directory.*"
if not errorlevel 1 goto built
if not exist %BUILT% echo Building the game; the first time that takes a minute or two.
rem Windows keeps the files of a running program, and the services run for a minute after the last game.
dotnet build src\Velto.Workshop -c Release -v quiet --nologo -p:CopyRetryCount=70
if errorlevel 1 exit /b 1
echo.>%BUILT%
:built
if "%~1"=="play" goto play
if "%~1"=="serve" goto desktop
if "%~1%~2"=="make" goto make
dotnet %WORKSHOP% %*
exit /b

:play
rem A player sees the whole world; a script makes do with what is there.
for %%A in (%*) do if "%%~A"=="--script" goto desktop
if "%~2"=="--help" goto desktop
call :compare %MADE% "src,gamedata,content"
if not errorlevel 1 goto desktop
call :make
if errorlevel 1 echo Some of the world is missing in this game; the next start tries again.
:desktop
dotnet %DESKTOP% %*
exit /b

:make
dotnet %WORKSHOP% make
if errorlevel 1 exit /b 1
echo.>%MADE%
exit /b 0

rem Errorlevel 1 when the stamp is missing, or anything in those places has changed since.
:compare
set STAMP=%1
set PLACES=%~2
powershell -NoProfile -Command "$ErrorActionPreference = 'Stop'; $stamp = (Get-Item $env:STAMP).LastWriteTimeUtc; $level = Get-Item $env:PLACES.Split(','); while ($level) { $level = foreach ($it in $level) { if ($it.Name -in 'bin', 'obj') { continue }; if ($it.LastWriteTimeUtc -gt $stamp) { exit 1 }; if ($it -is [IO.DirectoryInfo]) { $it.GetFileSystemInfos() } } }" >nul 2>nul
exit /b %errorlevel%

:test
if "%~2"=="" (dotnet test src\Velto.Tests -c Release --results-directory src\Velto.Tests\bin\results) else (dotnet test src\Velto.Tests -c Release --results-directory src\Velto.Tests\bin\results --filter "%~2")
exit /b

:format
dotnet tool restore >nul || exit /b 1
if "%~2"=="--check" (dotnet csharpier check src) else (dotnet csharpier format src)
exit /b

:usage
echo velto play, serve, screen NAME, make, check, row TABLE, reach TYPE, battle QUEST, journeys, test [FILTER], bench, format
