export default {
	"components.SendState.waiting": "Aún sin enviar",
	"components.SendState.failed": "No aceptado",
};
