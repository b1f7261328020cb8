using Brassmoor.Model;

namespace Brassmoor.Preview;

/// <summary>Whoever came by a short cut has much to be told. Here nobody does.</summary>
sealed class Nobody : IFlowTaskHost
{
    bool IFlowTaskHost.IsReadyFor(FlowTask task) => false;
}
