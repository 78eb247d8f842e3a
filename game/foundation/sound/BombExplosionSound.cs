namespace Core;

public enum BombExplosionSound
{
    Line = 0,
    Area = 1,
    Fly = 2,
    Color = 3,
}
