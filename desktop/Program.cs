using Desktop;

using var session = new Session(args);
session.Run();
