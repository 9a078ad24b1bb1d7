namespace Velto;

/// <summary>Stands for the common scene among the kernel's services; it answers no events yet.</summary>
public class CommonService : SystemService;
