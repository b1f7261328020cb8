// Some tests need a second process: they start this one.
if (args is ["save", var folder])
    KilledWhileSavingTests.SaveForEver(folder);
else if (args is ["buy", var player, var began])
    KilledWhileBuyingTests.Buy(player, long.Parse(began));
