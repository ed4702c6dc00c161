export default {
	"components.FilesTab.loadMore": "Cargar más",
	"components.FilesTab.noFiles":
		"Aquí aparecen las fotos y los archivos de las notas y del trabajo.",
};
