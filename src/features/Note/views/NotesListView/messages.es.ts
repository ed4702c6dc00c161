export default {
	"features.Note.views.NotesListView.viewHeader": "Todas las notas",
};
