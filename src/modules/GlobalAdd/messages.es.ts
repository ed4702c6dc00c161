const id = "modules.GlobalAdd";

export default {
	[`${id}.addButtonContainerAccessibilityLabel`]: "Contenedor del botón de agregar",
	[`${id}.overlayAccessibilityLabel`]: "Cerrar el menú de creación rápida",
	[`${id}.modalContentAccessibilityLabel`]: "Contenido del menú",
	[`${id}.components.QuickCreate.quickCreateButtonAccessibilityLabel`]: "Crear {title}",
	[`${id}.components.AddButton.revealQuickCreateMenuButtonAccessibilityLabel`]:
		"Mostrar el menú de creación rápida",
	[`${id}.components.AddButton.hideQuickCreateMenuButtonAccessibilityLabel`]:
		"Ocultar el menú de creación rápida",
	[`${id}.expense`]: "Gasto",
	[`${id}.task`]: "Tarea",
	[`${id}.invoice`]: "Factura",
	[`${id}.quote`]: "Presupuesto",
	[`${id}.request`]: "Solicitud",
	[`${id}.client`]: "Cliente",
	[`${id}.job`]: "Trabajo",
};
