export default {
	"features.Salesperson.salespersonLabel": "Vendedor",
	"features.Salesperson.noSalespersonText": "—",
};
