const id = "features.Visit.views.VisitCreate" as const;
const details = `${id}.components.NewVisitDetailsCard` as const;

export default {
	[`${id}.visitCreate`]: "Nueva visita",
	[`${id}.serverValidationError`]: "No se puede guardar el formulario.",
	[`${id}.instructionsSaveButtonLabel`]: "Guardar visita",
	[`${id}.onePrice`]: "Un precio único para todas las visitas de este trabajo",
	[`${id}.scheduleSectionLabel`]: "Horario",
	[`${details}.visitTitlePlaceholder`]: "Título de la visita",
	[`${details}.visitInstructionsPlaceholder`]: "Instrucciones",
};
