export default {
	"components.TitledDetail.iconAccessibilityLabel": "Icono",
};
