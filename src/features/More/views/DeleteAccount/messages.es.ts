const id = "features.More.views.DeleteAccount";

export default {
	[`${id}.deleteAccount`]: "Cerrar la cuenta",
	[`${id}.errorDeleteAccountMessage`]: "No se pudo enviar su solicitud. Inténtelo de nuevo.",
	[`${id}.loseAccessWarningHeader`]: "Toda su empresa perderá el acceso",
	[`${id}.loseAccessWarningBody`]:
		"Su cuenta se cerrará al final del periodo que ha pagado. Hasta entonces todo funcionará como siempre. Después nadie de su equipo podrá iniciar sesión, y sus clientes no podrán abrir sus presupuestos y facturas ni pagar en línea.",
	[`${id}.informationRemovalWarningHeader`]: "Su información se eliminará",
	[`${id}.informationRemovalWarningBody`]:
		"Cuando la cuenta se cierre, se eliminarán sus clientes, presupuestos, trabajos, facturas, horas, notas y fotos. No se podrán recuperar.",
	[`${id}.informationRemovalBackupReminderBody`]:
		"Antes de ese día, exporte lo que necesite para sus impuestos y su archivo.",
	[`${id}.typeDeletePrompt`]: "Escriba CLOSE para confirmar",
	[`${id}.deleteAccountButton`]: "Cerrar la cuenta",
	[`${id}.deletionBlockedHeader`]: "Solo el propietario de la cuenta puede cerrarla",
	[`${id}.postAccountDeletionHeader`]: "Hemos recibido su solicitud de cerrar esta cuenta",
	[`${id}.postAccountDeletionModalPrimaryMessage`]:
		"Puede seguir trabajando hasta que la cuenta se cierre. Después nadie de su empresa podrá iniciar sesión, y su información se eliminará.",
	[`${id}.postAccountDeletionModalSecondaryMessage`]: "¿Ha cambiado de opinión? Llámenos al ",
	[`${id}.postAccountDeletionModalExpiryMessage`]: "Su cuenta se cerrará el {nextBillingDate}.",
	[`${id}.faqPrefix`]: "Lea más sobre ",
	[`${id}.faqLink`]: "cómo se cierra una cuenta",
	[`${id}.faqPostfix`]: ".",
};
