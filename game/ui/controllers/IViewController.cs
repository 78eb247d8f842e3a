namespace Core.UI;

/// <summary>A small helper of a view: it listens while the view is fully shown, and is stepped as long as the view is active.</summary>
public interface IViewController
{
    void Subscribe();

    void Unsubscribe();

    void Update();
}
