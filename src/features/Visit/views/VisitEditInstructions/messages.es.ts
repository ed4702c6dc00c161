const id = "features.Visit.views.VisitEditInstructions" as const;

export default {
	[`${id}.addInstructions`]: "Agregar instrucciones",
	[`${id}.editInstructions`]: "Editar las instrucciones",
	[`${id}.instructions`]: "Instrucciones",
	[`${id}.thisVisitOnly`]: "Los cambios solo actualizarán las instrucciones de esta visita",
	[`${id}.serverValidationError`]:
		"No se puede guardar la visita. Hay que hacer los siguientes cambios:",
};
