export default {
	"features.WorkList.views.Search.search": "Buscar",
	"features.WorkList.views.Search.recentlyActiveListLabel": "Actividad reciente",
};
