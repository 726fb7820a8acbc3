/*
 * Tries out the drawing helpers from a single component. Started asks once for the shapes that
 * last for a given duration, while ShowShapes draws the others again at each call. Lines, Areas
 * and Curves each get a starting point and measure everything from it, so a group can be moved as
 * a whole.
 */
using System.Numerics;

namespace WildFive.Look;

/// <summary>What developers can draw into the world; needs --inside.</summary>
public sealed class ShapesSketch : Sketch
{
    public override void Build() => Add(new("Shapes") { new Drawer() });

    private sealed class Drawer : Component
    {
        protected override void Started()
        {
            // These two carry their own duration, so one call is enough; in ShowShapes they would
            // pile up.
            DebugHelper.FillCircle(new(7.5f, 3.5f, 0), 0.7f, 20, MyColor.DarkOrange, duration: 60);
            DebugHelper.DrawParabola(new(5, -1, 0), height: 1.5f, speedX: 2, speedY: 1.5f, MyColor.Navy, duration: 60);
        }

        protected override void ShowShapes()
        {
            Lines(new(-9, 4.5f, 0));
            Areas(new(-9, 0.5f, 0));
            Curves(new(-9, -4, 0));
            // The numbers fill the placeholders in order: "Letters: 40 + 2%". The line break, the
            // brackets and the question mark try out more than letters and digits.
            TextGizmo.DrawText(new(0, 4.6f, 0), "Letters: {0} + {1}%\nand a second line (with a ?)", 40, 2);
        }

        /// <summary>
        /// Four level lines, 0.4 apart, thin and thick by turns: from 4.5 they lie at 4.5, 4.1, 3.7
        /// and 3.3. The slanting one starts at 1.9.
        /// </summary>
        private static void Lines(Vector3 at)
        {
            GizmosHelper.DrawHLine(at.Y, at.X, at.X + 6, MyColor.Red);
            GizmosHelper.DrawHLine(at.Y - 0.4f, at.X, at.X + 6, thickness: 0.15f, MyColor.Red);
            GizmosHelper.DrawHDashLine(at.Y - 0.8f, at.X, at.X + 6, MyColor.Blue);
            GizmosHelper.DrawHDashLine(at.Y - 1.2f, at.X, at.X + 6, thickness: 0.15f, MyColor.Blue);
            GizmosHelper.DrawDashLine(at + new Vector3(0, -2.6f, 0), angle: 10, length: 6, thickness: 0.1f, color: MyColor.Purple);
            GizmosHelper.DrawCross(at + new Vector3(7, 0, 0), MyColor.Black);
            GizmosHelper.DrawPoint(at + new Vector3(7.7f, 0, 0), MyColor.Black);
        }

        /// <summary>
        /// Goes from left to right with gaps of 0.5. The grid begins at 11 and is 6 times 0.5 wide,
        /// so the row ends 14 to the right of the start.
        /// </summary>
        private static void Areas(Vector3 at)
        {
            GizmosHelper.DrawRect(at.X, at.Y, at.X + 2, at.Y + 1, MyColor.Green);
            GizmosHelper.DrawRect(at.X + 2.5f, at.Y, at.X + 4.5f, at.Y + 1, MyColor.Green, thickness: 0.2f);
            GizmosHelper.DrawDashRect(at.X + 5, at.Y, at.X + 7, at.Y + 1, color: MyColor.Green);
            GizmosHelper.FillRect(at.X + 7.5f, at.Y, at.X + 9.5f, at.Y + 1, MyColor.SecretArea);
            GizmosHelper.FillRect(at.X + 10, at.Y, at.X + 10.5f, at.Y + 1, MyColor.Tomato);
            GizmosHelper.DrawGrid(at + new Vector3(11, 0, 0), rows: 3, columns: 6, cellWidth: 0.5f, cellHeight: 0.4f, MyColor.Gray);
        }

        /// <summary>
        /// Not static like the other two, because it moves the component's own node.
        /// </summary>
        private void Curves(Vector3 at)
        {
            GizmosHelper.DrawCircle(at + new Vector3(1, 1, 0), 1, color: MyColor.Brown);
            GizmosHelper.DrawQuadBezier(at + new Vector3(3, 0, 0), at + new Vector3(4, 4, 0), at + new Vector3(7, 1, 0), color: MyColor.Black);
            // The parabola is drawn from the node, so the node has to be moved before each of the
            // two calls. Both places are counted from the given point and not from the last place,
            // so the node doesn't drift from one drawing to the next.
            Node.Position = at + new Vector3(8, 0, 0);
            GizmosHelper.DrawParabola(Node, new(3, 2, 3), color: MyColor.DarkRed);
            Node.Position = at + new Vector3(14, 2, 0);
            GizmosHelper.DrawParabola(Node, new(3, 2, 3), isDown: true, color: MyColor.DarkRed);
        }
    }
}
