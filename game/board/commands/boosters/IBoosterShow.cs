namespace Loc.Commands.Boosters;

/// <summary>The view that stands over the board while a booster is used, and plays the characters' part of it.</summary>
public interface IBoosterShow
{
    /// <summary>Strikes toward a cell, and calls back when the blow lands.</summary>
    void PlayPetPunch(Point point, Action onComplete);

    void PlayUseBoosterAtPoint(Point point);

    void PlayAreaBlow() { }

    void PlayMusicPlay();

    void PlayMusicComplete() { }

    /// <summary>The booster has done its work on the board.</summary>
    void FinishUseBooster() { }
}
