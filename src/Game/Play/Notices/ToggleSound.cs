/*
 * Turns a button into a switch for sound or music. The base class keeps the state and handles the
 * click, while the two subclasses say where the choice is saved, what it acts on and which picture
 * belongs to it.
 */
namespace WildFive;

/// <summary>Switches a part of the sound, and remembers it.</summary>
public abstract class Toggle(Image icon) : Component
{
    private bool _isOn;

    protected abstract bool Saved { get; set; }
    protected abstract bool Heard { set; }

    protected abstract Sprite Picture(bool isOn);

    protected override void Created()
    {
        Node.Get<Button>()!.Clicked += OnClick;
        // Only the picture follows the saved choice here; Heard is first set by a click.
        _isOn = Saved;
        icon.Sprite = Picture(_isOn);
    }

    private void OnClick()
    {
        // Assigned from right to left: the state flips, is saved, and then takes effect.
        Heard = Saved = _isOn = !_isOn;
        icon.Sprite = Picture(_isOn);
    }
}

public sealed class ToggleSound(Image icon) : Toggle(icon)
{
    protected override bool Saved { get => GamePrefs.SoundEnabled; set => GamePrefs.SoundEnabled = value; }
    protected override bool Heard { set => SoundManager.SoundEnabled = value; }

    protected override Sprite Picture(bool isOn) => SpriteFactory.Sound(isOn);
}

public sealed class ToggleMusic(Image icon) : Toggle(icon)
{
    protected override bool Saved { get => GamePrefs.MusicEnabled; set => GamePrefs.MusicEnabled = value; }
    protected override bool Heard { set => SoundManager.MusicEnabled = value; }

    protected override Sprite Picture(bool isOn) => SpriteFactory.Music(isOn);
}
