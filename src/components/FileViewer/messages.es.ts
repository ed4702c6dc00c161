const id = "components.FileViewer";

export default {
	[`${id}.title`]: "Vista previa",
	[`${id}.close`]: "Cerrar",
	[`${id}.unreadable`]: "Este archivo no se puede mostrar aquí.",
};
