const id = "features.More.views.SwitchFranchise";

export default {
	[`${id}.switchFranchiseTitle`]: "Cuenta",
	[`${id}.selectFranchiseHeading`]: "Selecciona una franquicia",
	[`${id}.selectFranchiseText`]: "Estás en",
	[`${id}.switchTitle`]: "¿Cambiar a {name}?",
	[`${id}.switchButton`]: "Cambiar",
	[`${id}.visitRunsOn`]:
		"Tu cronómetro para {name} está en marcha desde las {time} y seguirá así. Si ya terminaste ahí, detenlo primero.",
	[`${id}.clockRunsOn`]:
		"Tu reloj está en marcha desde las {time} y seguirá así. Si ya terminaste, marca tu salida primero.",
	[`${id}.successToast`]: "Cambiaste de franquicia",
	[`${id}.nowInTitle`]: "Ahora estás en {name}",
	[`${id}.unknownPlace`]:
		"Otra franquicia tiene el mismo nombre. Mira los clientes antes de cambiar algo.",
	[`${id}.errorBanner`]: "No se pudo cambiar de franquicia. Inténtalo de nuevo.",
};
