namespace WildFive.Engine;

/// <summary>How a tween runs and whom it tells, written behind the call that makes it:
/// <c>door.TurnTo(90, 0.5f).Eased(Eases.OutBounce).OnDone(Enter)</c>. Several calls of a kind come in the order added.</summary>
public static class TweenSettings
{
    extension<T>(T tween) where T : Tween
    {
        /// <summary>Without it: <see cref="Eases.OutQuad"/>. A timeline as a whole always runs evenly.</summary>
        public T Eased(Ease ease)
        {
            tween.Ease = ease;
            return tween;
        }

        /// <summary>Begins that much later, in a timeline too.</summary>
        public T Delayed(float seconds)
        {
            tween.Delay = Tween.Micros(seconds);
            return tween;
        }

        /// <summary>Runs so many times, or <see cref="Tween.Endless"/>.</summary>
        public T Looped(int times, Loop kind = Loop.Again)
        {
            (tween.Loops, tween.LoopKind) = (times, kind);
            return tween;
        }

        /// <summary>Also while the game stands still.</summary>
        public T InRealTime()
        {
            tween.IsInRealTime = true;
            return tween;
        }

        /// <summary>Does not go when it is done: it can be played again, back and forth.</summary>
        public T Kept()
        {
            tween.IsKept = true;
            return tween;
        }

        /// <summary>Waits until it is told to play.</summary>
        public T Paused()
        {
            tween.Pause();
            return tween;
        }

        /// <summary>Counts its end from where it starts: a way or a turn instead of a place.</summary>
        public T Relative()
        {
            tween.IsRelative = true;
            return tween;
        }

        /// <summary>Ends with that node, and with its <see cref="NodeTweens.KillTweens"/>.</summary>
        public T OwnedBy(Node owner)
        {
            tween.Owner = owner;
            return tween;
        }

        /// <summary>Belongs to the program, not to the game: <see cref="Tween.KillAll"/> leaves it alone.</summary>
        public T Spared()
        {
            tween.IsSpared = true;
            return tween;
        }

        /// <summary>Each time it leaves its start.</summary>
        public T OnBegun(Action call)
        {
            tween.WhenBegun += call;
            return tween;
        }

        /// <summary>At every update, once its value is set.</summary>
        public T OnUpdated(Action call)
        {
            tween.WhenUpdated += call;
            return tween;
        }

        /// <summary>After each time through.</summary>
        public T OnLooped(Action call)
        {
            tween.WhenLooped += call;
            return tween;
        }

        /// <summary>At its end.</summary>
        public T OnDone(Action call)
        {
            tween.WhenDone += call;
            return tween;
        }

        /// <summary>Back at its start, when it was played back.</summary>
        public T OnRewound(Action call)
        {
            tween.WhenRewound += call;
            return tween;
        }

        /// <summary>Once, when it is over for good: done and not kept, or killed.</summary>
        public T OnEnded(Action call)
        {
            tween.WhenEnded += call;
            return tween;
        }
    }
}
