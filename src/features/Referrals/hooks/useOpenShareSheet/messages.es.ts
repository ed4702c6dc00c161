const id = "features.Referrals.hooks.useOpenShareSheet";

export default {
	[`${id}.title`]: "Avance con Brisko: regístrese y reciba una recompensa",
	[`${id}.shareReferralCode`]:
		"Con Brisko consigo más trabajo, planifico mejor y cobro antes. Regístrese con mi enlace y los dos recibiremos una recompensa.",
	[`${id}.iosShareSheetHeader`]: "Comparta su código",
};
