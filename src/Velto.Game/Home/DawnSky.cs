namespace Velto;

/// <summary>The hour before the day's work: behind the greetings on the home screen, and behind the question for a new clerk's name.</summary>
public class DawnSky : Component;
