/*
 * Plays the opening story on the actors that StoryScene hands over. Created finds their animators,
 * hides the wolf and listens to the skip button and the back key; Started then lays out the whole
 * story on one timeline, with times counted from its beginning. The end of the timeline, the
 * button and the key all lead to Finish, which starts the first stage only once.
 */
using System.Numerics;

namespace WildFive;

/// <summary>How it all began: a professor, a dog, a machine, and what came out of it. Then the first stage begins.</summary>
public sealed class StoryScript(Node professorTransform, Node machineTransform, Node wolfTransform, Button btnSkip) : Component, IKeyEventListener
{
    /// <summary>
    /// Most steps are added up in Started, so a longer one pushes back what follows. The throw is
    /// an exception: the machine starts _throwDogDelay after it begins, while it is still going on.
    /// </summary>
    private const float _storyDelay = 0.5f, _walkInDuration = 2, _dogIdleDuration1 = 0.5f, _sayDogDuration = 1, _dogIdleDuration2 = 0.5f,
        _throwDogDelay = 0.5f, _throwDogDuration = 1, _dogTransformDuration = 1,
        _wolfStartScale = 0.2f, _wolfScaleDuration = 1, _wolfAppearDelay = 1.2f, _wolfStandDuration = 1, _wolfJumpDuration = 1,
        _wolfHowlDelay = 0.5f, _wolfHowlDuration = 1, _wolfDelayLeave = 0.5f, _wolfLeaveDuration = 1; // s

    private const float ProfessorStop = 2.5f, WalkSpeed = 2, JumpHeight = 3.7f; // right of the machine
    /// <summary>
    /// Both are measured from where the wolf first appears, not from one another: from x = 0.2 it
    /// lands at -4 and runs on to -14.8.
    /// </summary>
    private static readonly Vector3 JumpWay = new(-4.2f, -0.3f, 0), LeaveWay = new(-15, -0.3f, 0);

    private ClipPlayer _professorAnimator = null!, _machineAnimator = null!, _wolfAnimator = null!; // set when created
    private bool _isSkiped;

    /// <summary>
    /// Does not lock the button as OnSkip does; a click after it is stopped by the flag in Finish.
    /// </summary>
    public void OnUpdateKey()
    {
        if (KeyManager.BackPressed) Finish();
    }

    protected override void Created()
    {
        // Each actor must have a ClipPlayer somewhere below it, or the first Play on it fails.
        _professorAnimator = professorTransform.Below<ClipPlayer>()!;
        _machineAnimator = machineTransform.Below<ClipPlayer>()!;
        _wolfAnimator = wolfTransform.Below<ClipPlayer>()!;
        wolfTransform.Active = false;
        btnSkip.Clicked += OnSkip;
        KeyManager.AddListener(this);
    }

    protected override void Started()
    {
        // Kept before anything moves, since both ways start from here.
        var wolf = wolfTransform.Position;
        wolfTransform.Scale = new(_wolfStartScale);
        // In seconds: the dog is thrown at 4.5, the machine works from 5, the wolf appears at 6.2,
        // jumps at 8.2, howls at 9.7 and leaves at 11.2. Finish comes at 12.2.
        const float intoMachine = _storyDelay + _walkInDuration + _dogIdleDuration1 + _sayDogDuration + _dogIdleDuration2,
            transform = intoMachine + _throwDogDelay, appears = transform + _wolfAppearDelay,
            jumps = appears + _wolfScaleDuration + _wolfStandDuration, howls = jumps + _wolfJumpDuration + _wolfHowlDelay,
            leaves = howls + _wolfHowlDuration + _wolfDelayLeave;

        // Where a clip must fill a set time, its speed is its length divided by that time: one of
        // 2 s that has 1 s plays at speed 2. The wolf grows from 0.2 to a scale of (-1, 1), so it
        // also turns round on the way.
        new Timeline().OwnedBy(Node)
            .At(_storyDelay, () => Play(_professorAnimator, HashDictionary.WalkDog, WalkSpeed))
            .At(_storyDelay, professorTransform.MoveXTo(machineTransform.Position.X + ProfessorStop, _walkInDuration).Eased(Eases.Linear))
            .At(_storyDelay + _walkInDuration, () => Play(_professorAnimator, HashDictionary.NormalDog))
            .At(_storyDelay + _walkInDuration + _dogIdleDuration1, () => Play(_professorAnimator, HashDictionary.SayDog))
            .At(intoMachine - _dogIdleDuration2, () => Play(_professorAnimator, HashDictionary.NormalDog))
            .At(intoMachine, () => Play(_professorAnimator, HashDictionary.ThrowDog, _professorAnimator.LengthOf("ThrowDog") / _throwDogDuration))
            .At(transform, () => Play(_machineAnimator, HashDictionary.Action, _machineAnimator.LengthOf("Action") / _dogTransformDuration))
            .At(intoMachine + _throwDogDuration, () => Play(_professorAnimator, HashDictionary.Normal))
            .At(appears, () => wolfTransform.Active = true)
            .At(appears, wolfTransform.ScaleTo(new Vector2(-1, 1), _wolfScaleDuration).Eased(Eases.OutBack))
            .At(appears + _wolfScaleDuration, () => Play(_wolfAnimator, HashDictionary.Stand))
            .At(jumps, () => Play(_wolfAnimator, HashDictionary.Jump))
            .At(jumps, wolfTransform.JumpTo(wolf + JumpWay, JumpHeight, _wolfJumpDuration))
            .At(jumps + _wolfJumpDuration, () => Play(_wolfAnimator, HashDictionary.Stand))
            .At(howls, () =>
            {
                Play(_professorAnimator, HashDictionary.Smile);
                Play(_wolfAnimator, HashDictionary.Idle);
            })
            .At(leaves, () => Play(_wolfAnimator, HashDictionary.WalkAttack))
            .At(leaves, wolfTransform.MoveTo(wolf + LeaveWay, _wolfLeaveDuration).Eased(Eases.Linear))
            .At(leaves + _wolfLeaveDuration, Finish);
    }

    /// <summary>
    /// Undoes the AddListener of Created, so that the keys do not reach a script that is gone.
    /// </summary>
    protected override void Destroyed()
    {
        KeyManager.RemoveListener(this);
        Tween.KillAll();
    }

    private static void Play(ClipPlayer player, int state, float speed = 1)
    {
        // Set with every clip, or the walk's double speed would carry over to the next one.
        player.Speed = speed;
        player.Play(state);
    }

    private void OnSkip()
    {
        btnSkip.Interactable = false;
        Finish();
    }

    private void Finish()
    {
        // The flag is set before anything else happens, so a second call, such as a click after
        // the back key, cannot start the stage again.
        if (_isSkiped) return;
        _isSkiped = true;
        Tween.KillAll();
        StageMenu.PlayStage(1, 1);
    }
}
