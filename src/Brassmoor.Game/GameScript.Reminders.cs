using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Calls for a player who has gone elsewhere on his desktop.</summary>
public sealed partial class GameScript
{
    /// <summary>Who leaves the window open and works beside it may only have a look at something: he is away after so many seconds.</summary>
    const double AbsenceBesideOpenWindow = 300;

    /// <summary>What is told later than this was slept through.</summary>
    const long LatestReminderMs = Constants.MillisecondsPerMinute;

    /// <summary>What is to come since he left, by the game's clock; null while he is here.</summary>
    Queue<(long DueMs, Notification Reminder)>? reminders;

    double lastSeen;

    void RemindWhoIsAway()
    {
        if (!Screen!.IsPaused && Screen.HasFocus)
        {
            (lastSeen, reminders) = (Screen.Time, null);
            return;
        }
        var now = Game.ZvTime.NowMs;
        reminders ??= WhatIsToCome(now);
        if (Screen.IsPaused || Screen.Time > lastSeen + AbsenceBesideOpenWindow)
            TellWhatIsDue(reminders, now);
    }

    Queue<(long, Notification)> WhatIsToCome(long now) =>
        new(Game.NotificationsManager.ScheduleNotifications().Select(next => (now + (next.DelayInSeconds * 1000), next)));

    /// <summary>A machine that wakes up tells only the last of all that came due while it slept.</summary>
    void TellWhatIsDue(Queue<(long DueMs, Notification Reminder)> waiting, long now)
    {
        while (waiting.TryPeek(out var next) && next.DueMs <= now)
        {
            waiting.Dequeue();
            var isOutdated = next.DueMs < now - LatestReminderMs && waiting.TryPeek(out var later) && later.DueMs <= now;
            if (!isOutdated)
                Screen!.Notify(next.Reminder.Title, next.Reminder.Body);
        }
    }
}
