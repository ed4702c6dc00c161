const list = "features.Experiment.POS.components.Clients.ClientsList";

export default { [`${list}.clients`]: "Clientes", [`${list}.newClient`]: "Nuevo cliente" };
