const id = "features.Job.views.JobCreate.components.Scheduling" as const;

export default {
	[`${id}.scheduleLater`]: "Programar más tarde",
	[`${id}.WisetackLoanValidUntil`]:
		"La oferta de préstamo actual es válida hasta el {loanExpiryDate}",
	[`${id}.repeatingDisabledForWisetack`]:
		"Los trabajos con financiamiento de Wisetack no se pueden repetir",
};
