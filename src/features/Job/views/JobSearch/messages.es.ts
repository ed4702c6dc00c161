const id = "features.Job.views.JobSearch";

export default {
	[`${id}.selectJob`]: "Elegir trabajo",
	[`${id}.searchPlaceholder`]: "Buscar cliente, propiedad, título o #",
	[`${id}.listHeader`]: "Trabajos activos",
	[`${id}.noResults`]: "No se encontraron resultados",
	[`${id}.noActiveJobsTitle`]: "No hay trabajos activos",
	[`${id}.noActiveJobsDescription`]: "No hay trabajos para elegir",
	[`${id}.errorTitle`]: "Algo salió mal",
	[`${id}.errorDescription`]: "No se pudo cargar el contenido. Actualiza para intentarlo de nuevo.",
	[`${id}.refreshButtonLabel`]: "Actualizar",
};
