const card = "components.TipCard";

export default {
	[`${card}.TipCardAccessibilityLabel`]: "Consejo",
	[`${card}.next`]: "Siguiente",
	[`${card}.gotIt`]: "Entendido",
	[`${card}.previous`]: "Anterior",
	[`${card}.dismissA11yLabel`]: "Cerrar el consejo",
};
