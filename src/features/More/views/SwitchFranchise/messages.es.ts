const id = "features.More.views.SwitchFranchise";

export default {
	[`${id}.switchFranchiseTitle`]: "Cuenta",
	[`${id}.selectFranchiseHeading`]: "Selecciona una franquicia",
	[`${id}.selectFranchiseText`]: "Estás en",
	[`${id}.switchTitle`]: "¿Cambiar a {name}?",
	[`${id}.switchButton`]: "Cambiar",
	[`${id}.visitRunsOn`]:
		"Tu cronómetro para {name} está en marcha (inicio: {time}) y seguirá contando. Si ya terminaste ahí, detenlo antes.",
	[`${id}.clockRunsOn`]:
		"Tus horas están contando (entrada: {time}) y seguirán contando. Si ya terminaste, marca antes tu salida.",
	[`${id}.successToast`]: "Cambiaste de franquicia",
	[`${id}.nowInTitle`]: "Ahora estás en {name}",
	[`${id}.unknownPlace`]:
		"Otra franquicia tiene el mismo nombre. Mira los clientes antes de cambiar algo.",
	[`${id}.errorBanner`]: "No se pudo cambiar de franquicia. Inténtalo de nuevo.",
};
