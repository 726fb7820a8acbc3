/*
 * Draws developers' controls anew at every call of ShowPanel: choices at the top left, tabs at the
 * top right, and a hidden box in the lower left corner. The controls take their values by
 * reference or report them through a callback, so the fields of Controls hold the state from one
 * call to the next.
 */
using System.Globalization;

namespace WildFive.Look;

/// <summary>The controls of panels for developers. Digits type a number; two quick taps into the lower left corner show one more panel.</summary>
public sealed class PanelsSketch : Sketch
{
    public override void Build() => Add(new("Panels") { new Controls() });

    private sealed class Controls : Component
    {
        private readonly ComboBox _heroes = new("Hero", Enum.GetNames<PlayerType>());
        private readonly ComboBox _stages = new("Stage", "1-{0}", Configs.ZoneStages[0], column: 4, isHorizontal: true);
        /// <summary>
        /// Made in the constructor, because its callback writes to _number and a field initializer
        /// can't use the instance.
        /// </summary>
        private readonly NumberInput _digits;

        private int _hero, _stage, _tab, _number;
        private bool _isLoud = true, _isUnfolded = true, _isShown;
        private double _lastTap;

        public Controls() => _digits = new(number => _number = number);

        protected override void ShowPanel()
        {
            _digits.Update(Panel.Event);
            GUIHelper.LayoutTopLeft(ShowChoices);
            GUIHelper.LayoutTopRight(ShowTabs);
            // Worked out at each call, so the corner stays at the bottom when the window changes
            // its height.
            Engine.Area corner = new(0, Screen.Size.Y - 200, 400, 200);
            // The time of the last tap and the shown state live in fields; as locals they would be
            // lost before the second tap.
            GUIHelper.ToggleDebug(corner, ref _lastTap, ref _isShown, () => GUIHelper.Box(corner));
        }

        private void ShowChoices()
        {
            _heroes.OnGUI(ref _hero);
            _stages.OnGUI(ref _stage);
            // The two forms of Toggle: this one hands the new value to a callback, the next one
            // changes the field itself and has content to unfold.
            GUIHelper.Toggle("Loud", _isLoud, isLoud => _isLoud = isLoud);
            GUIHelper.Toggle("More", ref _isUnfolded, () => Panel.Label(string.Create(CultureInfo.InvariantCulture, $"Typed: {_number}")));
        }

        private void ShowTabs()
        {
            Panel.Row(() =>
            {
                GUIHelper.Tab("Skills", 0, ref _tab);
                GUIHelper.Tab("Costumes", 1, ref _tab);
            });
            GUIHelper.Line();
            Panel.Label(_tab == 0 ? "Here are skills" : "Here are costumes");
        }
    }
}
