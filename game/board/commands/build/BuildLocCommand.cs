namespace Loc.Commands.Builders;

/// <summary>Builds a level from its description, begins play, and queues what is shown first. It takes the place of the level before.</summary>
/// <param name="simulation">Builds the level for a test of its board: nothing is shown and nothing moves by itself.</param>
/// <param name="preload">Lays the ground and makes pieces and effects in advance, so that no picture comes late. Unseen play does without.</param>
public sealed class BuildLocCommand(LocationData location, bool simulation = false, bool preload = true) : ChainCommand
{
    const float PauseBeforeShow = .5f, PauseBeforeBomb = .3f;

    /// <summary>The level could not be built, and there is none now.</summary>
    public bool HasFailed { get; private set; }

    public override IEnumerator<Wait> Execute()
    {
        Location.Current?.Destroy();
        var level = new Location();
        AddSteps(level);
        foreach (var command in Commands)
        {
            using var steps = command.Execute();
            while (Move(steps, level)) yield return steps.Current;
            if (HasFailed) yield break;
        }
        level.Play();
        if (!simulation) Startup(level);
    }

    void AddSteps(Location level)
    {
        var config = location.LevelData.ConfigData;
        Add(new InitLocCommand(location));
        if (!simulation) Add(new CustomCommand(() => LevelFlow.Current.MeetPlayer(level.EventBus, location.Number)));
        if (preload)
        {
            Add(new PreloadElementsCommand(config));
            Add(new PreloadAnimationsCommand(config));
        }
        Add(new InitGridCommand(config));
        Add(new InitLocControllersCommand(config));
        Add(new InitGridNavigationCommand(config));
        Add(new InitGoalCommand(config));
        if (preload) Add(new CustomCommand(level.View.BackCellsGrid.Lay));
    }

    /// <summary>A level that breaks while it is built is given up whole, so that the player never stands before half a board.</summary>
    bool Move(IEnumerator<Wait> steps, Location level)
    {
        try
        {
            return steps.MoveNext();
        }
        catch (Exception exception)
        {
            Log.Error($"Level {location.Number} can't be built: {exception}");
            HasFailed = true;
            level.Destroy();
            return false;
        }
    }

    void Startup(Location level)
    {
        var queue = level.Queue;
        queue.Add(new HideLocationCommand(), StepQueuePriority.Automatch);
        queue.Add(new PauseCommand(PauseBeforeShow), StepQueuePriority.Automatch);
        queue.Add(new ShowGoalAnnounceCommand(), StepQueuePriority.Automatch);
        level.FillGaps();
        if (location.AddBoosterOnStart)
        {
            queue.Add(new PauseCommand(PauseBeforeBomb), StepQueuePriority.Automatch);
            queue.Add(new AddBombsCommand([new(null, ElementType.ColorBomb, -1)], skipFixed: true), StepQueuePriority.Late);
        }
        level.FillGaps();
        queue.Add(new FinalizeCommand(), StepQueuePriority.Finalize);
        queue.Add(new CheckShuffleCommand(), StepQueuePriority.Finalize);
    }
}
