namespace Loc.View.Elements.Abstract;

public abstract class Blocker : Element;
