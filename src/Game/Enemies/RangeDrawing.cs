/*
 * Adds drawing of detect and attack ranges to GizmosHelper, by asking the range for its box around
 * the node and passing the corners on to Draw or Fill.
 */
namespace WildFive;

/// <summary>Shows how far somebody sees and reaches.</summary>
public static class RangeDrawing
{
    extension(GizmosHelper)
    {
        public static void DrawDetectRange(Node transform, DetectRange detectRange, Colour? color = null) => Draw(detectRange.GetAABB(transform), color);
        public static void FillDetectRange(Node transform, DetectRange detectRange, Colour? color = null) => Fill(detectRange.GetAABB(transform), color);
        public static void DrawAttackRange(Node transform, AttackRange attackRange, Colour? color = null) => Draw(attackRange.GetAABB(transform), color);
        public static void FillAttackRange(Node transform, AttackRange attackRange, Colour? color = null) => Fill(attackRange.GetAABB(transform), color);
    }

    /// <summary>
    /// The corners go on unsorted: for an attack range of somebody who looks left, X1 is the
    /// greater one.
    /// </summary>
    private static void Draw((float X1, float Y1, float X2, float Y2) box, Colour? color) => GizmosHelper.DrawRect(box.X1, box.Y1, box.X2, box.Y2, color);

    private static void Fill((float X1, float Y1, float X2, float Y2) box, Colour? color)
    {
        // The area comes first, so that the outline is drawn over it.
        GizmosHelper.FillRect(box.X1, box.Y1, box.X2, box.Y2, color);
        Draw(box, color);
    }
}
