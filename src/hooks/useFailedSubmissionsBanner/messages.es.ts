const id = "hooks.useFailedSubmissionsBanner";

export default {
	[`${id}.`]:
		"{count, plural, one {No se guardó # formulario} other {No se guardaron # formularios}}",
	[`${id}.failedSubmissionsContent`]: "Reinténtalo para sincronizar tus cambios",
	[`${id}.retry`]: "Reintentar",
};
