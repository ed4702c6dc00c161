/**
 * Spanish texts, found by the same ids as in `messages`.
 */
export default {
	"features.Quote.utils.editConfirmButton": "Confirmar",
	"features.Quote.utils.editCancelButton": "Cancelar",
};
