using Brassmoor.Tests.Persistence;

// Some tests need a second process: they start this one.
if (args is ["save", var folder])
    KilledWhileSavingTests.SaveForEver(folder);
