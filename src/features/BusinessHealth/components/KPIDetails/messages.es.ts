export default {
	"features.BusinessHealth.components.KPIDetails.kpiErrorState.text":
		"No se pudieron cargar los datos",
};
