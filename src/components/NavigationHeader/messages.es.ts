export default {
	"components.CloseModalButton.modalClose": "Cerrar",
	"components.BackButton.back": "Atrás",
};
