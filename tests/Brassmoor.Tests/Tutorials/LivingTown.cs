using Brassmoor.Engine;
using Brassmoor.Game;
using Brassmoor.Model;
using Microsoft.Extensions.Time.Testing;

namespace Brassmoor.Tests;
