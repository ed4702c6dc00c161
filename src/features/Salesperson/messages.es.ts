export default {
	"features.Salesperson.salespersonLabel": "Vendedor",
	"features.Salesperson.noSalespersonText": "—",
	"features.Salesperson.defaultPlaceholderText": "Selecciona",
	"features.Salesperson.loadingPlaceholderText": "Cargando...",
	"features.Salesperson.errorPlaceholderText": "No se pudieron cargar las opciones",
	"features.Salesperson.nobody": "Nadie",
};
