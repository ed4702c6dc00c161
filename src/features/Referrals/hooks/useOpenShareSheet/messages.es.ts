const id = "features.Referrals.hooks.useOpenShareSheet";

export default {
	[`${id}.title`]: "Avanza con Brisko: regístrate y recibe una recompensa",
	[`${id}.shareReferralCode`]:
		"Con Brisko consigo más trabajo, planifico mejor y cobro antes. Regístrate con mi enlace y los dos recibiremos una recompensa.",
	[`${id}.iosShareSheetHeader`]: "Comparte tu código",
};
