const id = "features.Job.views.JobCreate.components.CreationOptionsMenu" as const;

export default {
	[`${id}.overlayTitle`]: "Tu primer trabajo",
	[`${id}.seeAnExample`]: "Ver un ejemplo",
	[`${id}.seeAnExampleParagraph`]:
		"Crea un trabajo de ejemplo y descubre cómo ordena Brisko los detalles de tu trabajo",
	[`${id}.tryItYourself`]: "Probarlo por tu cuenta",
	[`${id}.tryItYourselfParagraph`]: "Crea un trabajo para un cliente y agrégalo a tu agenda",
	[`${id}.components.MenuLoader.activityIndicatorMessage`]: "Creando un trabajo",
	[`${id}.jobTitle`]: "Trabajo de ejemplo para {name}",
	[`${id}.jobInstructions`]:
		"Confirma los detalles del trabajo con el cliente en el lugar antes de empezar.",
};
