/*
 * Puts widgets on one page and sets each of them going with sample values. OnCreated does the
 * wiring that is needed once: the picker, the number field, the pictures and the particles.
 * OnEnabled adds the rows and starts a caption, and OnStart fills the score table. The caption
 * keeps itself going, as its end calls ShowCaption again, and a choice in the picker starts it
 * afresh in the new colour.
 */
using SkiaSharp;

/// <summary>The page with the widgets that no view of the game has, all of them alive.</summary>
public sealed class WidgetsTab : BaseDebugTab
{
    static readonly OrderedDictionary<byte, SKColor> colors = new()
    {
        [0] = new(0xFFFFE39A), [1] = new(0xFFFF6FC4), [2] = new(0xFFFFA81E), [3] = new(0xFF8BE04E),
        [4] = new(0xFF25D0C4), [5] = new(0xFF6FA8FF), [6] = new(0xFFB57BFF),
    };

    [Bind] readonly TableItem[] rows = null!;
    [Bind] readonly Picker picker = null!;
    [Bind] readonly ItemsGenerator captions = null!;
    [Bind] readonly SceneObject particles = null!, number = null!, fading = null!, chain = null!, switcher = null!, loader = null!;
    [Bind] readonly NumField numfield = null!;
    [Bind] readonly ButtonIndicator indicator = null!;
    [Bind] readonly HightscoresPanel scores = null!;
    [Bind] readonly InviteFriendsPanel friends = null!;

    protected override void OnCreated()
    {
        // The options are set before ShowCaption is subscribed, so filling the picker cannot start
        // a caption from here.
        picker.SetOptions(colors);
        picker.SelectEvent += ShowCaption;
        ShowParticles();
        Binder.Attach<InputNumField>(number);
        numfield.automodeActive = true;
        fading.Add<ButtonContentFader>();
        indicator.Button.Clicked += () => indicator.IsActive = !indicator.IsActive;
        // Takes one picture for each colour of the configuration, numbered from 0: a count of 3
        // gives piece-0, piece-1 and piece-2.
        chain.Add(
            new ChainButton { sprites = [.. Enumerable.Range(0, ColorsConfigData.Count).Select(static color => Picture($"pieces/piece-{color}"))] });
        switcher.Add(new SpriteSwitcher { onSprite = Picture("interface/icon-sound"), offSprite = Picture("interface/icon-sound-off") });
        loader.Add(new ComponentLoader { componentName = "part-loading-circle" });
        // What they ask the player would lie below the console.
        foreach (var button in friends.Object.AllBelow<Button>(inactive: true)) button.Clicked += DebugTools.DebugUI.Hide;
    }

    protected override void OnEnabled()
    {
        // The rows are bound from the scene and not generated, so they are put into Items by hand
        // before the colours are updated.
        Items.AddRange(rows);
        UpdateItemsColor();
        ShowCaption();
    }

    /// <summary>
    /// The index starts at 0, so the three people get the ranks 1, 2 and 3 with 50000, 44000 and
    /// 38000 points. With fewer people the table is shorter.
    /// </summary>
    protected override void OnStart() => scores.Initialize(
    [
        .. Host.One<PracticePeople>().All.Take(3)
            .Select(static (person, index) => new UserScoreData(index + 1, person.Name, "content:" + person.Face, 50000 - 6000 * index)),
    ]);

    static Picture Picture(string path) => Host.One<Content>().Picture(path);

    /// <summary>In the chosen colour, and again whenever it is over.</summary>
    void ShowCaption()
    {
        // Reached from the picker, from OnEnabled and from the end of the last caption. Clearing
        // first keeps captions from lying over each other.
        captions.Clear();
        var caption = captions.Generate<TMPTextAnimation>();
        caption.Object.Get<Label>()!.Colour = picker.SelectedColor;
        (caption.localizationKey, caption.lineShowDuration) = (nameof(LocalizationFieldKey.awesome), 2.5f);
        (caption.symbolScaleCurve, caption.symbolScaleDuration, caption.symbolPauseDuration) = (Ease.OutBack, .35f, .08f);
        (caption.lineVertexCurve, caption.lineCurveScale) = (static place => MathF.Sin(place * MathF.PI), 30);
        // Subscribed on the new caption each time, since each call generates another one.
        caption.OnAnimatedOut += ShowCaption;
    }

    /// <summary>On any other screen those of the first one are seen.</summary>
    void ShowParticles()
    {
        // The names have to be those of the screens, because OnScreenChanged is given a screen's
        // name to choose by.
        SceneParticles[] scenes =
        [
            NewParticles(nameof(HomeScreen), "scenery/petal", 44),
            NewParticles(nameof(LevelMapScreen), "scenery/leaf", 44),
            NewParticles(nameof(LocationScreen), "scenery/sparkle", 36),
        ];
        var controller = particles.Add(new GameParticlesController { sceneParticles = scenes });
        // The order of the two calls matters. The first makes sure that something is seen, and the
        // second replaces it if the current screen has particles of its own. The other way round
        // the first scene would win on each screen.
        controller.OnScreenChanged(scenes[0].SceneName);
        controller.OnScreenChanged(UIManager.ScreenManager.CurrentScreenName);
    }

    /// <summary>
    /// Builds an endless effect on a new object below particles. The given size is the upper limit
    /// of a range that begins at half of it, so 44 gives 22 to 44.
    /// </summary>
    SceneParticles NewParticles(string screen, string picture, float size)
    {
        var effect = new SceneObject(screen, particles).Add<Emitter>();
        effect.Object.Lay().Fill();
        (effect.Picture, effect.Size, effect.SizeAtEnd, effect.AlphaAtEnd) = (Picture(picture), (size / 2, size), .6f, 0);
        (effect.Rate, effect.Loops, effect.IsRealTime) = (9, true, true);
        effect.Life = (1.5f, 3);
        effect.Speed = (5, 25);
        effect.Gravity = new(0, -12);
        effect.Spin = (-60, 60);
        // Started only after all values are set, so that no particle is born with the defaults.
        effect.Play();
        // The order is one above DebugTabs.Order, so it has to stay derived from that value if the
        // console's order changes.
        return new() { SceneName = screen, LayerName = Layers.UIEffects, LayerOrder = DebugTabs.Order + 1, particles = [effect] };
    }
}
