namespace Loc.Controllers;

public sealed class HintController : LocController;
