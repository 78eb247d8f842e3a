using SkiaSharp;

/// <summary>Darkens its whole area, and leaves out the cells of the board whose bits are set, and squares around the spots.</summary>
sealed class TipsShadow(int[] masks, Func<List<Vector2>> spots) : Drawable
{
    const float SpotSize = 184;

    const float Round = 30, Margin = 3500, Darkness = .65f, RimWidth = 7;

    static readonly SKColor Rim = new(0xFFFFE39A);

    /// <summary>The outline of the bright cells, and everything around them.</summary>
    SKPath cells = new(), dusk = new();
    Matrix3x2 known;

    protected override void Draw(Brush brush)
    {
        if (App.Location?.View.GridPositioner.Object.WorldMatrix is not { } board) return;
        if (known != board) Trace(board);
        // What the goals were read in front of may still be going, and both together are to be as dark as one.
        var share = Math.Max(0, 1 - (1 - Darkness) / (1 - DialogManager.Dusk));
        brush.Tell(dusk.Bounds, (board, share));
        var (canvas, alpha) = (brush.Place(), brush.Paint.Color.Alpha);
        using var paint = new SKPaint { IsAntialias = true, Color = Shade.Dusk.WithAlpha((byte)(share * alpha)) };
        canvas.DrawPath(dusk, paint);
        (paint.Color, paint.IsStroke, paint.StrokeWidth) = (Rim.WithAlpha(alpha), true, RimWidth);
        canvas.DrawPath(cells, paint);
    }

    protected override void OnDestroyed() => Forget();

    /// <summary>Neighbouring cells have one outline, with round corners. All is drawn with y downward.</summary>
    void Trace(Matrix3x2 board)
    {
        Forget();
        known = board;
        cells = new();
        for (var row = 0; row < masks.Length; row++)
            for (var column = 0; column < masks.Length; column++)
                if ((masks[row] >> column & 1) != 0) AddCell(Place(column - 1.5f, row - 1.5f), Place(column - .5f, row - .5f));
        foreach (var spot in spots()) AddCell(Object.ToLocal(spot) - new Vector2(SpotSize / 2), Object.ToLocal(spot) + new Vector2(SpotSize / 2));
        using var corners = SKPathEffect.CreateCorner(Round);
        using var paint = new SKPaint { PathEffect = corners };
        var squares = cells;
        cells = paint.GetFillPath(squares) ?? new();
        squares.Dispose();

        var area = Object.Lay();
        var (min, max) = (area.Min, area.Min + area.Size);
        using var around = new SKPathBuilder();
        around.AddRect(SKRect.Inflate(new(min.X, -max.Y, max.X, -min.Y), Margin, Margin));
        using var all = around.Detach();
        dusk = all.Op(cells, SKPathOp.Difference);

        Vector2 Place(float x, float y) => Object.ToLocal(Vector2.Transform(new Vector2(x, y) * LocConfig.CellSize, board));
    }

    void AddCell(Vector2 from, Vector2 to)
    {
        using var square = new SKPathBuilder();
        square.AddRect(new(from.X, -to.Y, to.X, -from.Y));
        using var path = square.Detach();
        var before = cells;
        cells = before.Op(path, SKPathOp.Union);
        before.Dispose();
    }

    void Forget()
    {
        cells.Dispose();
        dusk.Dispose();
    }
}
