const id = "features.More.views.DeleteAccount";

export default {
	[`${id}.deleteAccount`]: "Cerrar la cuenta",
	[`${id}.errorDeleteAccountMessage`]: "No se pudo enviar tu solicitud. Inténtalo de nuevo.",
	[`${id}.loseAccessWarningHeader`]: "Toda tu empresa perderá el acceso",
	[`${id}.loseAccessWarningBody`]:
		"Tu cuenta se cerrará al final del periodo que has pagado. Hasta entonces todo funcionará como siempre. Después nadie de tu equipo podrá iniciar sesión, y tus clientes no podrán abrir sus presupuestos y facturas ni pagar en línea.",
	[`${id}.informationRemovalWarningHeader`]: "Tu información se eliminará",
	[`${id}.informationRemovalWarningBody`]:
		"Cuando la cuenta se cierre, se eliminarán tus clientes, presupuestos, trabajos, facturas, horas, notas y fotos. No se podrán recuperar.",
	[`${id}.informationRemovalBackupReminderBody`]:
		"Antes de ese día, exporta lo que necesites para tus impuestos y tu archivo.",
	[`${id}.typeDeletePrompt`]: "Escribe CLOSE para confirmar",
	[`${id}.deleteAccountButton`]: "Cerrar la cuenta",
	[`${id}.deletionBlockedHeader`]: "Solo el propietario de la cuenta puede cerrarla",
	[`${id}.postAccountDeletionHeader`]: "Hemos recibido tu solicitud de cerrar esta cuenta",
	[`${id}.postAccountDeletionModalPrimaryMessage`]:
		"Puedes seguir trabajando hasta que la cuenta se cierre. Después nadie de tu empresa podrá iniciar sesión, y tu información se eliminará.",
	[`${id}.postAccountDeletionModalSecondaryMessage`]: "¿Cambiaste de opinión? Llámanos al ",
	[`${id}.postAccountDeletionModalExpiryMessage`]: "Tu cuenta se cerrará el {nextBillingDate}.",
	[`${id}.faqPrefix`]: "Lee más sobre ",
	[`${id}.faqLink`]: "cómo se cierra una cuenta",
	[`${id}.faqPostfix`]: ".",
};
