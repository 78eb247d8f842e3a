namespace Loc.View.Elements.Abstract;

public abstract class Bomb : Element;
