namespace Velto;

public class ApiConnectionManager : Component;
