namespace Loc.Controllers;

public sealed class RestrictionsController : LocController;
