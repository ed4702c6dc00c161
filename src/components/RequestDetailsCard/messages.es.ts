/**
 * Spanish texts for the request card, under the ids from `messages.ts`.
 */
export default {
	"components.RequestDetailsCard.requestDetailsA11YLabel": "Información de la solicitud",
	"components.RequestDetailsCard.requestDetailsTitle": "Detalles de la solicitud",
};
